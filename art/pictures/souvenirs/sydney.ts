/** Sydney: a boomerang, a toy koala and a surfboard. */
import {
  at,
  circle,
  clipped,
  type Drawing,
  down,
  ellipse,
  mirrored,
  path,
  polar,
  stretched,
  stroke,
  turned,
} from '../../lib/svg';
import { koala, surfboard } from '../../motifs/places/sydney';
import { edgedIn, glint, raised } from '../../motifs/souvenirs';
import type { Souvenirs } from './index';

const wood = edgedIn('#5a1a10', '#6a0a1a');
const plush = edgedIn('#2c2c58', '#2a1a5a');
const painted = edgedIn('#0c3a5c', '#0a2a6a');

function boomerang(): Drawing {
  const outline = `M0 -176C44 -176 66 -138 88 -92L206 130C224 170 196 206 160 198C140 192 128 176 116 154L22 -22
    Q0 -54 -22 -22L-116 154C-128 176 -140 192 -160 198C-196 206 -224 170 -206 130L-88 -92C-66 -138 -44 -176 0 -176Z`;
  const half = [
    stroke('M54 -104L196 162M30 -84L146 140', '#fff0c8', 6),
    path('M62 -60L120 -88L150 -30L92 0Z', '#ffc23c'),
    path('M120 60L180 30L236 150L170 210Z', '#e8402c'),
    stroke('M112 64L188 26M128 96L204 58', '#fff0c8', 9),
    Array.from({ length: 5 }, (_, i) => circle(82 + i * 9.4, -58 + i * 18, 8, '#fffaf0')),
    [0, 1, 2].map((i) => circle(158 + i * 11, 112 + i * 21, 9, '#ffd84a')),
  ];
  return at(22, 0, 0.94, [
    turned(14, [
      wood(path(outline, down('#d8783c', '#a84a24', '#7a2c18'))),
      clipped(
        outline,
        half,
        mirrored(half),
        circle(0, -112, 36, '#ffc23c'),
        circle(0, -112, 24, '#e8402c'),
        circle(0, -112, 11, '#fffaf0'),
        Array.from({ length: 12 }, (_, i) => circle(...polar(i * 30, 48, 0, -112), 5, '#fffaf0')),
      ),
      stroke('M-34 -152Q-62 -132 -84 -84', '#ffd8a8', 10, { opacity: 0.8 }),
      glint(-58, -66, 20),
      glint(64, 30, 16),
    ]),
  ]);
}

const toyKoala = (): Drawing => [
  at(0, 8, 1.02, koala(plush)),
  // It has brought its lunch.
  at(
    64,
    96,
    1,
    turned(
      24,
      edgedIn('#0f4a2c', '#0a3a3a')(
        stroke('M-40 40L46 -50', '#4a9a54', 9),
        path('M40 -44C50 -90 92 -104 110 -96C106 -68 78 -42 40 -44Z', down('#c4f07a', '#4aae58')),
        path('M8 -10C-8 -56 14 -90 32 -98C46 -70 38 -30 8 -10Z', down('#c4f07a', '#4aae58')),
        path('M14 -14C58 -22 88 -2 96 16C66 28 32 20 14 -14Z', down('#a4e46a', '#3a9a50')),
      ),
    ),
  ),
  plushPaw(),
  glint(-84, -140, 22),
];

const plushPaw = (): Drawing => raised(ellipse(54, 112, 27, 21, down('#dfe4f4', '#aab4d4')));

const board = (): Drawing => [
  turned(17, [stretched(1.24, 1.1, stretchedBoard())]),
  glint(44, -132, 20),
  glint(-56, 120, 17),
];

const stretchedBoard = (): Drawing => surfboard(['#35c8dc', '#ffd23c', '#ffffff'], painted);

export default [boomerang, toyKoala, board] satisfies Souvenirs;
