/** Abu Dhabi: a falcon on its perch, a wooden ship and a box of dates. */
import {
  at,
  circle,
  clipped,
  type Drawing,
  down,
  ellipse,
  path,
  rect,
  spots,
  starPath,
  stroke,
} from '../../lib/svg';
import { dhow, falcon, perch } from '../../motifs/places/abu_dhabi';
import { edgedIn, glint, gold, raised } from '../../motifs/souvenirs';
import type { Souvenirs } from './index';

const feathers = edgedIn('#3a1c30', '#3a1450');
const wood = edgedIn('#4a1c14', '#5a0a1a');
const lacquer = edgedIn('#0a3a5a', '#0a2a5a');

const perchedFalcon = (): Drawing => [
  at(12, -26, 0.92, falcon(feathers)),
  at(0, 108, 1, perch(wood)),
  glint(48, 4, 19),
  glint(-84, -60, 15),
];

const woodenShip = (): Drawing => [
  at(-2, 164, 0.96, dhow(wood)),
  wood(path('M-96 162H96L120 220H-120Z', down('#e8a460', '#a85a34'))),
  raised(rect(-46, 178, 92, 26, down(...gold), 8)),
  glint(-42, -96, 22),
  glint(112, -24, 17),
];

function datesBox(): Drawing {
  const date = (x: number, y: number, lean: number): Drawing =>
    at(x, y, 1, [
      wood(ellipse(0, 0, 41, 27, down('#e08a4a', '#a04a24', '#6a2818'), { transform: `rotate(${lean})` })),
      ellipse(-11, -10, 14, 6, '#ffd8a8', { opacity: 0.85, transform: `rotate(${lean})` }),
    ]);
  const front = 'M-196 48H196L176 204Q174 216 160 216H-160Q-174 216 -176 204Z';
  return [
    // The open lid.
    lacquer(
      path(
        'M-176 -36L-200 -190Q-202 -206 -184 -206H184Q202 -206 200 -190L176 -36Z',
        down('#2fb8b8', '#1f8aa0'),
      ),
    ),
    path('M-156 -50L-174 -182H174L156 -50Z', '#d4fff4'),
    raised(path(starPath(8, 54, 38, 0, -120), down(...gold))),
    circle(0, -120, 20, '#1f8aa0'),
    [-104, 104].map((x) => raised(path(starPath(4, 27, 10, x, -118), down(...gold)))),
    lacquer(path('M-198 -34H198L200 60H-200Z', '#7a3424')),
    spots(
      '-136 -20 -20, -56 -34 14, 28 -32 -12, 112 -26 22, -164 16 24, -92 8 -14, -10 4 16, 70 6 -18, 148 14 12, -50 34 -8, 34 36 10, 112 40 -10, -128 40 6',
    ).map(([x, y, lean]) => date(x, y, lean)),
    lacquer(path(front, down('#4fe0d4', '#2fb8b8', '#1a7a98'))),
    clipped(front, [
      stroke('M-200 72H200M-200 192H200', '#ffcb38', 10),
      [-132, -66, 0, 66, 132].map((x) => [
        path(starPath(8, 31, 21, x, 132), '#ffcb38'),
        circle(x, 132, 11, '#1f8aa0'),
      ]),
    ]),
    glint(-150, 92, 18),
    glint(64, -176, 15),
  ];
}

export default [perchedFalcon, woodenShip, datesBox] satisfies Souvenirs;
