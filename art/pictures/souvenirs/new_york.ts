/** New York: a yellow taxi, the statue's torch and a saxophone. */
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
  stroke,
  turned,
} from '../../lib/svg';
import { torchFlame } from '../../motifs/places/new_york';
import { edgedIn, glint, gold, raised } from '../../motifs/souvenirs';
import type { Souvenirs } from './index';

const golden = edgedIn('#6a2c04', '#7a1c00');

function taxi(): Drawing {
  const paint = edgedIn('#6a3404', '#8a2c00');
  const dark = edgedIn('#1a1a3a', '#1a1a4a');
  const cab = 'M-112 -30C-100 -104 -82 -128 -44 -130H52C92 -128 116 -96 134 -30Z';
  const body =
    'M-214 66C-226 8 -196 -28 -128 -38H130C192 -34 222 0 216 66Q214 96 188 98H-190Q-212 96 -214 66Z';
  const wheel = (x: number): Drawing => [
    dark(circle(x, 98, 48, '#4a4468')),
    raised(circle(x, 98, 27, down('#ffffff', '#b4c2e0'))),
    circle(x, 98, 9, '#5f6a8c'),
  ];
  const checks = Array.from({ length: 22 }, (_, i) =>
    rect(-220 + i * 20, i % 2 ? 22 : 42, 20, 20, '#2a2448'),
  );
  return at(0, 62, 1, [
    golden(rect(-46, -172, 92, 42, down('#fffbe0', '#ffe27a'), 10)),
    rect(-28, -158, 56, 11, '#d8202e', 5),
    paint(path(cab, down('#fff07a', '#ffc820', '#f09a10'))),
    path('M-88 -38C-80 -88 -66 -106 -42 -108H-4V-38Z', down('#d4f6ff', '#6fc0f4')),
    path('M16 -38V-108H50C80 -106 96 -82 108 -38Z', down('#d4f6ff', '#6fc0f4')),
    stroke('M-66 -56Q-58 -88 -40 -96M34 -56V-96', '#ffffff', 9, { opacity: 0.8 }),
    paint(path(body, down('#fff07a', '#ffc820', '#f09a10'))),
    clipped(body, checks),
    stroke('M6 -34V18M-44 -2H-20M62 -2H38', '#a85a04', 7, { opacity: 0.7 }),
    raised(ellipse(204, 8, 15, 20, '#fffbd0')),
    raised(rect(-218, -6, 18, 26, '#ee3a44', 6)),
    dark(rect(-226, 76, 452, 22, down('#eef2fc', '#9fb0d4'), 10)),
    wheel(-122),
    wheel(124),
    glint(-156, -8, 18),
    glint(96, -92, 18),
  ]);
}

function torch(): Drawing {
  const copper = edgedIn('#0c4a4a', '#044a5a');
  const tone = ['#d4ffec', '#66d0b0', '#2f9488'] as const;
  return turned(
    9,
    at(2, -64, 1.95, golden(torchFlame())),
    copper(path('M-36 0H36L26 196Q0 214 -26 196Z', down(...tone))),
    stroke('M-14 16L-9 186M14 16L9 186', '#1f7a74', 7, { opacity: 0.5 }),
    copper(path('M-96 -62Q-84 6 -38 18H38Q84 6 96 -62Q0 -40 -96 -62Z', down(...tone))),
    copper(path('M-108 -84Q0 -58 108 -84V-60Q0 -30 -108 -60Z', down(...tone))),
    spots('-76 -54 8, -40 -47 8, 0 -44 8, 40 -47 8, 76 -54 8').map(([x, y, r]) => circle(x, y, r, '#ffd34a')),
    copper(rect(-42, 18, 84, 24, down(...tone), 10), rect(-36, 176, 72, 30, down(...tone), 12)),
    stroke('M-66 -24Q-52 -4 -32 2', '#ffffff', 9, { opacity: 0.7 }),
    glint(64, -20, 18),
    glint(-52, -136, 20),
  );
}

function saxophone(): Drawing {
  const brass = golden;
  const tube = 'M-150 -196C-104 -206 -84 -188 -80 -150L-62 112C-56 176 30 184 48 120L64 14';
  return [
    edgedIn(
      '#1a1a3a',
      '#1a1a4a',
    )(path('M-196 -206L-146 -214L-142 -182L-192 -176Q-204 -190 -196 -206Z', '#3a3458')),
    brass(
      stroke(tube, gold[1], 54),
      path(
        'M24 40L28 -40C14 -70 8 -96 2 -116Q88 -156 176 -112C154 -84 124 -60 108 -18L92 52Z',
        down(...gold),
      ),
    ),
    stroke('M-146 -202C-112 -208 -98 -190 -94 -152L-76 116C-68 180 20 184 36 122', '#fff6b0', 12, {
      opacity: 0.85,
    }),
    brass(path('M-8 -118Q86 -162 188 -112Q92 -78 -8 -118Z', down('#a85a10', '#e8901c'))),
    spots('-84 -104, -78 -54, -73 -4, -68 46, -62 96').map(([x, y], i) => [
      brass(circle(x + 12, y, i % 2 ? 21 : 24, down('#fffbe0', '#ffe27a', '#f0a020'))),
      circle(x + 12, y, 9, '#b4640c'),
    ]),
    stroke('M-24 -110L-10 92M-44 -60L-22 -66M-36 40L-14 34', '#8a4204', 9),
    raised(circle(54, 62, 15, '#ffffff'), circle(44, 106, 13, '#ffffff')),
    glint(74, -54, 20),
    glint(-22, 150, 18),
  ];
}

export default [taxi, torch, saxophone] satisfies Souvenirs;
