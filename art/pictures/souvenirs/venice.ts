/** Venice: a carnival mask, a small gondola and a coloured glass bird. */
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
  stretched,
  stroke,
  turned,
} from '../../lib/svg';
import { gondola, mask, maskFeathers, pole } from '../../motifs/places/venice';
import { edgedIn, glint, gold, raised } from '../../motifs/souvenirs';
import type { Souvenirs } from './index';

const silk = edgedIn('#5a0a4a', '#5a0a5a');
const lacquer = edgedIn('#14143c', '#14143c');
const glass = edgedIn('#0f3a7a', '#1a1a8a');
const wood = edgedIn('#4a1c14', '#5a0a1a');

const carnivalMask = (): Drawing => [
  at(0, 34, 1.3, maskFeathers(silk)),
  silk(
    path(
      'M-190 60Q-216 130 -176 204L-152 186L-140 212Q-176 130 -160 66ZM190 60Q216 130 176 204L152 186L140 212Q176 130 160 66Z',
      down('#ff7ab8', '#d82a80'),
    ),
  ),
  at(0, 62, 1.04, mask(silk)),
  silk(circle(0, 14, 25, down(...gold))),
  raised(circle(0, 14, 13, '#3fc8e8')),
  glint(-120, 22, 20),
];

const smallGondola = (): Drawing => [
  at(96, 0, 1, lacquer(pole(-30, 176, 330, '#e8384a', 34), pole(38, 176, 260, '#3f7ae0', 34))),
  at(-4, 172, 1, stretched(0.94, 1.62, gondola(lacquer))),
  wood(
    path(
      'M-210 168Q-150 152 -90 168T30 168T150 168T214 168V212Q214 220 204 220H-204Q-212 220 -210 212Z',
      down('#7ff0e4', '#2fb8c0', '#1f8aa8'),
    ),
  ),
  stroke('M-180 192q20 -11 40 0t40 0M20 196q20 -11 40 0t40 0', '#ffffff', 8, { opacity: 0.85 }),
  glint(70, 122, 18),
];

function glassBird(): Drawing {
  const body =
    'M-150 -74C-148 -130 -84 -150 -44 -116C-10 -86 30 -60 84 -62C146 -64 190 -116 216 -176C232 -60 180 92 40 112C-70 124 -120 56 -116 -14C-120 -40 -140 -46 -150 -74Z';
  return [
    glass(path('M-30 100Q-16 150 -24 182H54Q42 150 56 98Z', down('#ffd27a', '#f08a2a'))),
    glass(ellipse(14, 194, 110, 27, down('#ffe9a8', '#ffb84a', '#e07a1a'))),
    glass(path('M-136 -100L-218 -70L-140 -54Z', down('#ffe27a', '#f09a1a'))),
    glass(path(body, down('#7ff4ff', '#3fa8f4', '#5a5ae8'))),
    clipped(body, [
      path('M230 -200Q160 -20 20 10Q-60 20 -130 -20V130H240Z', '#c86af4', { opacity: 0.5 }),
      stroke('M-100 40Q20 90 130 10T236 -130', '#ff9ad8', 17, { opacity: 0.8 }),
      spots('-60 -40 11, -20 -6 9, 40 30 12, 90 -10 9, 130 -50 11, -40 50 8, 20 74 8').map(([x, y, r]) =>
        circle(x, y, r, '#ffffff', { opacity: 0.55 }),
      ),
    ]),
    glass(path('M-46 -28C10 -70 96 -50 128 24C60 66 -26 56 -46 -28Z', down('#ffb0e0', '#f45aa8', '#c83a98'))),
    stroke('M-20 -22Q40 -40 92 8M-14 4Q36 0 72 26', '#ffe4f4', 8, { opacity: 0.9 }),
    circle(-98, -88, 15, '#14205c'),
    circle(-103, -93, 5.4, '#ffffff'),
    [-22, 4, 30].map((angle, i) =>
      at(
        -76,
        -128,
        1,
        turned(angle, glass(path('M-8 0Q-14 -50 0 -74Q14 -50 8 0Z', ['#ff6a9a', '#ffd23c', '#5fe0c0'][i]))),
      ),
    ),
    stroke('M-130 -92Q-118 -124 -84 -124', '#ffffff', 11, { opacity: 0.85 }),
    rect(-6, 110, 10, 54, '#ffffff', 5, { opacity: 0.7 }),
    glint(176, -70, 21),
    glint(-52, 78, 17),
  ];
}

export default [carnivalMask, smallGondola, glassBird] satisfies Souvenirs;
