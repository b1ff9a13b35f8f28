/** The Caribbean: a spyglass, a ship's wheel and a shell with a pearl. */
import {
  at,
  circle,
  clipped,
  type Drawing,
  down,
  ellipse,
  path,
  polar,
  radial,
  rect,
  stroke,
  turned,
} from '../../lib/svg';
import { edgedIn, glint, gold, raised } from '../../motifs/souvenirs';
import type { Souvenirs } from './index';

const brass = edgedIn('#6a2c04', '#7a1c00');
const mother = edgedIn('#8a1a4a', '#8a1a6a');
const leather = ['#e8705a', '#b83240', '#7a1a34'] as const;
const wood = ['#f4b070', '#c8743a', '#94481e'] as const;

const spyglass = (): Drawing =>
  at(
    6,
    -2,
    0.92,
    turned(-40, [
      brass(rect(-236, -36, 130, 72, down(...gold), 10)),
      brass(rect(-140, -54, 150, 108, down(...leather), 10)),
      brass(rect(-154, -62, 32, 124, down(...gold), 12)),
      brass(rect(-10, -76, 178, 152, down(...leather), 10)),
      brass(rect(-24, -84, 36, 168, down(...gold), 14)),
      brass(rect(146, -94, 70, 188, down(...gold), 16)),
      brass(ellipse(214, 0, 32, 92, down('#ffe27a', '#d8820f'))),
      ellipse(217, 0, 20, 72, down('#e4fbff', '#5fc8f4', '#2f7ad8')),
      ellipse(214, -30, 8, 24, '#ffffff', { opacity: 0.9 }),
      brass(rect(-252, -46, 28, 92, down(...gold), 12)),
      stroke('M30 -44H130M-108 -30H-40', '#ffb4a0', 13, { opacity: 0.8 }),
      stroke('M30 44H130', '#ffcb38', 7),
    ]),
    glint(86, -166, 22),
    glint(-108, 62, 18),
  );

function wheel(): Drawing {
  const spokes = Array.from({ length: 8 }, (_, i) =>
    turned(i * 45, [
      brass(path('M-13 -40L-11 -176H11L13 -40Z', down(...wood))),
      brass(path('M-12 -160Q-26 -186 -15 -212Q0 -232 15 -212Q26 -186 12 -160Z', down(...wood))),
    ]),
  );
  const ring = (r: number, colour: string, width: number): Drawing =>
    circle(0, 0, r, 'none', { stroke: colour, strokeWidth: width });
  return [
    spokes,
    brass(ring(128, down(...wood), 50)),
    ring(128, '#ffcb38', 10),
    Array.from({ length: 8 }, (_, i) => circle(...polar(i * 45 + 22.5, 128), 9, '#fff3a0')),
    brass(circle(0, 0, 54, down(...gold))),
    raised(circle(0, 0, 27, down('#ff8a6a', '#e8303c', '#a8142e'))),
    ellipse(-8, -10, 9, 6, '#ffffff', { opacity: 0.8 }),
    stroke('M-104 -94Q-70 -130 -22 -139', '#fff0d0', 9, { opacity: 0.9 }),
    glint(98, -98, 20),
  ];
}

function pearlShell(): Drawing {
  const fan =
    'M-58 40C-150 20 -226 -50 -214 -112Q-196 -146 -164 -134Q-150 -184 -104 -174Q-82 -216 -40 -200Q0 -232 40 -200Q82 -216 104 -174Q150 -184 164 -134Q196 -146 214 -112C226 -50 150 20 58 40Z';
  const bowl =
    'M-208 66Q-216 30 -176 34Q0 84 176 34Q216 30 208 66C190 150 96 206 0 206C-96 206 -190 150 -208 66Z';
  const ribs = [-186, -134, -72, 0, 72, 134, 186].map(
    (x, i) => `M${x * 0.16} 40Q${x * 0.7} -40 ${x} ${[-124, -154, -188, -208, -188, -154, -124][i]}`,
  );
  return [
    mother(path(fan, down('#ffd8e6', '#ff9cc0', '#f0609a'))),
    clipped(
      fan,
      stroke(ribs.join(''), '#e0407e', 9, { opacity: 0.6 }),
      path('M-150 40Q-110 -70 0 -80Q110 -70 150 40Z', '#fff0f6', { opacity: 0.75 }),
    ),
    mother(path(bowl, down('#ffb4d0', '#f0689c', '#c83a7c'))),
    clipped(
      bowl,
      stroke(
        'M-130 40Q-110 130 -50 210M-64 50Q-54 140 -22 210M64 50Q54 140 22 210M130 40Q110 130 50 210',
        '#ffd0e2',
        8,
        { opacity: 0.8 },
      ),
    ),
    mother(ellipse(0, 52, 150, 30, down('#ffe8f2', '#ffc4dc'))),
    edgedIn('#5a4a9a', '#5a3a9a')(circle(0, 4, 66, radial('#ffffff', '#f4f0ff', '#c4c8f4'))),
    ellipse(-22, -22, 19, 13, '#ffffff'),
    stroke('M-30 44Q0 58 32 40', '#ffc4e4', 9, { opacity: 0.9 }),
    glint(46, -32, 22),
    glint(-150, -80, 19),
  ];
}

export default [spyglass, wheel, pearlShell] satisfies Souvenirs;
