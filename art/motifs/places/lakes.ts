/** Small lakes and ponds for places that have no river there, or a second water. */
import { darker, lighter } from '../../lib/colours';
import { randomFrom } from '../../lib/random';
import { at, type Drawing, down, ellipse, stroke } from '../../lib/svg';
import { type Landmark, landmark } from './landmark';

export interface LakeLook {
  water?: string;
  /** Sand, stone, grass or snow round it. */
  bank?: string;
  width?: number;
  isFrozen?: boolean;
  /** Swans, lilies or skaters: 0, 0 is the middle of the water. */
  on?: Drawing;
}

export const lake = ({
  water = '#4cc0f0',
  bank = '#fff0cc',
  width = 420,
  isFrozen = false,
  on,
}: LakeLook = {}): Landmark => {
  const [rx, ry] = [width / 2, width * 0.19];
  return landmark(
    width,
    ry * 2 + 8,
    () => {
      const random = randomFrom(width);
      const marks = Array.from({ length: Math.round(width / 26) }, () => {
        const [angle, share] = [random() * Math.PI * 2, Math.sqrt(random()) * 0.74];
        const [x, y] = [Math.cos(angle) * rx * share, -ry + Math.sin(angle) * ry * share];
        const line = isFrozen ? `M${x - 20} ${y}q20 -10 40 3` : `M${x - 18} ${y}q9 -5 18 0t18 0`;
        return stroke(line, isFrozen && random() < 0.5 ? darker(water, 0.16) : '#ffffff', 3.6, {
          opacity: 0.7,
        });
      });
      return [
        ellipse(0, -ry + 6, rx, ry, darker(bank, 0.28)),
        ellipse(0, -ry, rx, ry, bank),
        ellipse(0, -ry + 2, rx * 0.92, ry * 0.87, darker(water, 0.22)),
        ellipse(0, -ry + 6, rx * 0.905, ry * 0.83, down(water, lighter(water, isFrozen ? 0.5 : 0.3))),
        marks,
        on && at(0, -ry, 1, on),
      ];
    },
    { bare: true },
  );
};
