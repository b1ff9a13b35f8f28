/** Columns, gable and steps: temples, theatres, museums and capitols. */
import { darker, lighter } from '../../lib/colours';
import { small, solid } from '../../lib/light';
import { circle, type Drawing, down, path, rect } from '../../lib/svg';
import { face } from './common';
import { dome } from './domes';
import { type Landmark, landmark } from './landmark';

export interface TempleLook {
  stone?: string;
  /** Of the wall behind the columns. */
  wall?: string;
  /** In the gable. */
  gable?: string;
  columns?: number;
  width?: number;
  height?: number;
  steps?: number;
  /** The colour of a dome behind the gable. */
  dome?: string;
  isRuin?: boolean;
}

export function temple({
  stone = '#fff0d2',
  wall = '#c98a5a',
  gable = '#5f9ad8',
  columns = 6,
  width = 340,
  height = 150,
  steps = 3,
  dome: domeColour,
  isRuin = false,
}: TempleLook = {}): Landmark {
  const rise = width * 0.17;
  const foot = -steps * 11;
  const top = foot - height;
  const drum = width * 0.15;
  const full = steps * 11 + height + 24 + rise + (domeColour ? drum * 2.4 : 8);
  return landmark(width + steps * 16 + 12, full, () => {
    const column = (i: number): Drawing => {
      const x = ((i + 0.5) / columns) * (width - 20) - (width - 20) / 2;
      const w = Math.min(24, (width / columns) * 0.46);
      const broken = isRuin && i % 4 === 3;
      const h = broken ? height * 0.55 : height;
      return [
        small(
          rect(x - w / 2, foot - h + 6, w, h - 10, face(stone), 2),
          !broken && rect(x - w * 0.78, foot - h - 2, w * 1.56, 12, lighter(stone, 0.4), 3),
          rect(x - w * 0.74, foot - 9, w * 1.48, 10, lighter(stone, 0.4), 3),
        ),
        [-0.22, 0.08, 0.34].map((share) =>
          rect(x + w * share - 1, foot - h + 16, 2, h - 28, darker(stone, 0.16), 1, { opacity: 0.5 }),
        ),
      ];
    };
    return [
      domeColour && [
        solid(rect(-drum, top - rise - 34, drum * 2, 60, face(stone), 3)),
        [-0.6, -0.2, 0.2, 0.6].map((share) =>
          rect(drum * share - 5, top - rise - 22, 10, 32, darker(stone, 0.3), 4, { opacity: 0.6 }),
        ),
        dome(0, top - rise - 32, drum, { colour: domeColour, bulge: 0.15 }),
      ],
      Array.from({ length: steps }, (_, i) => {
        const half = width / 2 + (steps - i) * 8;
        return small(rect(-half, -(i + 1) * 11, half * 2, 13, lighter(stone, 0.25), 3));
      }),
      !isRuin && rect(-width / 2 + 14, top, width - 28, height, down(darker(wall, 0.2), wall)),
      !isRuin && rect(-15, foot - height * 0.62, 30, height * 0.62, darker(wall, 0.5), 3),
      Array.from({ length: columns }, (_, i) => column(i)),
      solid(rect(-width / 2, top - 20, width * (isRuin ? 0.76 : 1), 22, face(stone), 4)),
      !isRuin && [
        solid(
          path(
            `M${-width / 2 - 10} ${top - 18}L0 ${top - 22 - rise}L${width / 2 + 10} ${top - 18}Z`,
            face(stone),
          ),
        ),
        path(
          `M${-width / 2 + 34} ${top - 25}L0 ${top - 14 - rise + 4}L${width / 2 - 34} ${top - 25}Z`,
          down(gable, darker(gable, 0.15)),
        ),
        [-0.2, 0, 0.2].map((share) =>
          circle(width * share, top - 36 - (share ? 0 : 8), share ? 7 : 11, lighter(stone, 0.4)),
        ),
      ],
    ];
  });
}
