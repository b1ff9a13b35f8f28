/** Covers that hide a piece, the puddle's moving water and the growing cobweb. */
import type { DrawFrame, Frames } from '../lib/sources';
import type { Drawing } from '../lib/svg';
import { cobweb, leaves, puddle } from '../motifs/board/covers';
import { ground, suitcase } from '../motifs/board/obstacles';

const moments = 15;

const film = (name: string, draw: (i: number) => Drawing): Frames =>
  Object.fromEntries(
    Array.from({ length: moments }, (_, i): [string, DrawFrame] => [
      `${name}_${String(i).padStart(4, '0')}.png`,
      () => draw(i),
    ]),
  );

export default {
  'suitcase.png': () => suitcase(1),
  'suitcase_2.png': () => suitcase(2),
  'suitcase_3.png': () => suitcase(3),
  'suitcase_4.png': () => suitcase(4),
  'suitcase_5.png': () => suitcase(5),
  'dirt.png': () => puddle(),
  'leaf.png': leaves,
  // It grows over earth, which stays hidden from then on.
  'web.png': () => [ground(), cobweb()],
  ...film('water/water', (i) => puddle(i / moments)),
  ...film('web/web', (i) => cobweb((i + 1) / moments)),
} satisfies Frames;
