/**
 * The treasure chest, 1350 wide. Its origin is its lower left corner. The lid opens backwards: from the front it
 * shrinks to a line, from which the inside of the open lid grows.
 */
import type { Skeleton } from '../lib/skeleton';
import { shake } from '../lib/skeleton';
import { at, type Drawing } from '../lib/svg';
import {
  chestBody,
  chestGlimmer,
  chestGold,
  chestLid,
  chestLidInside,
  chestLight,
} from '../motifs/ui/prizes/chest';

/** The drawings are 450 wide; they are never shown at more than half their size. */
const large = 3;
const part = (width: number, height: number, draw: () => Drawing) => ({
  size: [width * large, height * large] as const,
  draw: () => at(0, 0, large, draw()),
  scale: 0.4,
});

export default {
  bounds: { x: 0, y: 0, width: 1350, height: 1010 },
  bones: [
    { name: 'chest', x: 675 },
    { name: 'hinge', parent: 'chest', y: 510 },
    { name: 'gold', parent: 'chest', y: 560 },
  ],
  slots: [
    { name: 'inside', bone: 'hinge', frame: 'lid_inside', y: 240, opacity: 0 },
    { name: 'light', bone: 'hinge', frame: 'light', y: 400, opacity: 0 },
    { name: 'gold', bone: 'gold', frame: 'gold', opacity: 0 },
    { name: 'body', bone: 'chest', frame: 'body', y: 270 },
    { name: 'glimmer', bone: 'hinge', frame: 'glimmer', y: 4, opacity: 0 },
    { name: 'lid', bone: 'hinge', frame: 'lid', y: 240 },
  ],
  animations: {
    ready: {
      duration: 1.6,
      bones: {
        chest: {
          move: [
            [0.12, 0, 0, 'out'],
            [0.34, 0, 150, 'in'],
            [0.56, 0, 0],
          ],
          scale: [
            [0, 1, 1, 'out'],
            [0.12, 1.06, 0.9, 'out'],
            [0.28, 0.97, 1.06],
            [0.52, 1, 1, 'out'],
            [0.62, 1.05, 0.93, 'out'],
            [0.78, 1, 1],
          ],
          rotate: shake(0.8, 1.15, 0.06, 2.5),
        },
        hinge: {
          move: [
            [0.3, 0, 0, 'out'],
            [0.42, 0, 46, 'in'],
            [0.58, 0, 0],
            [0.86, 0, 0, 'out'],
            [0.96, 0, 26, 'in'],
            [1.08, 0, 0],
          ],
        },
      },
      slots: {
        glimmer: {
          opacity: [
            [0.28, 0],
            [0.4, 255],
            [0.6, 0],
            [0.84, 0],
            [0.94, 220],
            [1.12, 0],
          ],
        },
      },
    },
    opening: {
      duration: 1,
      bones: {
        chest: {
          scale: [
            [0, 1, 1, 'out'],
            [0.22, 1.07, 0.88, 'out'],
            [0.42, 0.97, 1.07, 'inOut'],
            [0.62, 1.02, 0.97],
            [0.78, 1, 1],
          ],
        },
        hinge: {
          scale: [
            [0.26, 1, 1, 'in'],
            [0.42, 1.03, 0.04, 'out'],
            [0.66, 1, 1.05, 'inOut'],
            [0.8, 1, 1],
          ],
        },
        gold: {
          move: [
            [0.4, 0, -150, 'back'],
            [0.7, 0, 0],
          ],
        },
      },
      slots: {
        lid: {
          opacity: [
            [0, 255, 'step'],
            [0.42, 0],
          ],
        },
        inside: {
          opacity: [
            [0, 0, 'step'],
            [0.42, 255],
          ],
        },
        gold: {
          opacity: [
            [0, 0, 'step'],
            [0.42, 255],
          ],
        },
        light: {
          opacity: [
            [0.42, 0],
            [0.6, 255],
            [1, 210],
          ],
        },
      },
    },
  },
  parts: {
    body: part(450, 190, chestBody),
    lid: part(450, 190, chestLid),
    lid_inside: part(450, 190, chestLidInside),
    gold: part(400, 130, chestGold),
    light: part(530, 300, chestLight),
    glimmer: part(430, 54, chestGlimmer),
  },
} satisfies Skeleton;
