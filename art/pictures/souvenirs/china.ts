/** China: a jade dragon, a painted teapot and a paper kite. */
import {
  at,
  circle,
  clipped,
  type Drawing,
  down,
  ellipse,
  mirrored,
  path,
  spots,
  stroke,
  turned,
} from '../../lib/svg';
import { kiteSail } from '../../motifs/places/china';
import { edgedIn, glint, gold, raised } from '../../motifs/souvenirs';
import type { Souvenirs } from './index';

const jade = ['#d2ffdc', '#5fd8a0', '#1f9c74'] as const;
const carved = edgedIn('#0c4a40', '#044a5a');
const golden = edgedIn('#6a2c04', '#7a1c00');
const wooden = edgedIn('#3a1408', '#3a0a10');

function jadeDragon(): Drawing {
  const coil =
    'M-104 118C-190 96 -176 10 -84 22C0 34 10 116 92 104C176 90 176 -6 104 -30C60 -44 18 -50 2 -84';
  const mane = spots('-104 -118 33, -110 -62 31, -80 -20 29, 104 -118 33, 110 -62 31, 80 -20 29');
  const half = [
    carved(path('M38 -164Q42 -212 84 -224Q80 -200 102 -188Q74 -182 68 -152Z', down(...gold))),
    circle(32, -104, 17, '#ffffff', { stroke: '#0c4a40', strokeWidth: 4 }),
    circle(30, -101, 9, '#0c2a3a'),
    circle(27, -105, 3.4, '#ffffff'),
    stroke('M14 -132Q34 -142 54 -126', '#0c5a4c', 9),
    stroke('M44 -62Q92 -66 104 -30', '#ffcf3a', 10),
    circle(14, -72, 5.4, '#0c5a4c'),
  ];
  return [
    wooden(path('M-190 168H190L172 218H-172Z', down('#e09a5a', '#a85c2c', '#7a3a18'))),
    carved(
      path(
        'M-96 132C-170 150 -216 116 -218 62Q-196 84 -176 78Q-188 54 -166 36Q-150 80 -94 88Z',
        down(...jade),
      ),
    ),
    carved(stroke(coil, jade[1], 66)),
    stroke('M-126 60C-112 44 -76 44 -50 62C-10 96 30 134 92 124C150 116 176 66 160 24', '#d2ffdc', 13, {
      opacity: 0.75,
    }),
    carved(ellipse(-44, 152, 44, 24, down(...jade)), ellipse(96, 152, 44, 24, down(...jade))),
    carved(mane.map(([x, y, r]) => circle(x, y, r, down('#7af0d0', '#2fb8a4', '#0f8480')))),
    carved(
      path(
        'M-84 -108C-84 -176 84 -176 84 -108C84 -84 74 -70 66 -60C66 -18 -66 -18 -66 -60C-74 -70 -84 -84 -84 -108Z',
        down(...jade),
      ),
    ),
    raised(ellipse(0, -58, 48, 27, down('#e6ffe8', '#8fe8bc'))),
    half,
    mirrored(half),
    stroke('M-24 -48Q0 -34 24 -48', '#0c5a4c', 6),
    glint(-56, -142, 17),
    glint(134, 34, 20),
  ];
}

function teapot(): Drawing {
  const porcelain = edgedIn('#12306e', '#1a2a7a');
  const white = ['#ffffff', '#f2f8ff', '#b4cdf4'] as const;
  const body = 'M-118 -62C-172 -20 -170 96 -96 142Q0 172 96 142C170 96 172 -20 118 -62Q0 -96 -118 -62Z';
  const cobalt = '#2f64e0';
  const petal = (x: number, y: number, size: number): Drawing =>
    at(
      x,
      y,
      size,
      [0, 72, 144, 216, 288].map((angle) =>
        turned(angle, ellipse(0, -27, 17, 23, cobalt), ellipse(0, -30, 7, 12, '#a8c8ff')),
      ),
      circle(0, 0, 12, '#ffcf3a'),
    );
  return at(0, 24, 1.06, [
    porcelain(stroke('M118 -20C214 -60 226 74 128 92', white[1], 30)),
    porcelain(path('M-120 72C-176 62 -176 -4 -222 -52L-186 -74C-150 -40 -142 -14 -112 -8Z', down(...white))),
    porcelain(path(body, down(...white))),
    clipped(
      body,
      stroke('M-170 112Q0 164 170 112', cobalt, 12),
      stroke('M-146 -36Q0 -72 146 -36', cobalt, 10),
      stroke('M-112 76Q-40 20 10 48T124 6', cobalt, 9),
      spots('-78 34 -40, -30 62 40, 62 56 30, 104 -2 -40').map(([x, y, angle]) =>
        at(x, y, 1, turned(angle, ellipse(0, 0, 26, 11, '#5f94f4'))),
      ),
    ),
    petal(-8, 26, 1.05),
    petal(76, 18, 0.62),
    petal(-86, 60, 0.55),
    porcelain(path('M-92 -76C-84 -120 84 -120 92 -76Q0 -52 -92 -76Z', down(...white))),
    stroke('M-66 -84Q0 -72 66 -84', cobalt, 7),
    golden(circle(0, -130, 24, down(...gold))),
    porcelain(path('M-84 148H84L74 176H-74Z', down('#5f94f4', cobalt, '#1a40a4'))),
    stroke('M-124 12Q-124 -24 -100 -40', '#ffffff', 13, { opacity: 0.9 }),
    glint(112, 74, 19),
    glint(-140, -34, 13),
  ]);
}

function paperKite(): Drawing {
  const paper = edgedIn('#6a0a1a', '#6a0a2a');
  const bow = (x: number, y: number, angle: number, colour: string): Drawing =>
    at(
      x,
      y,
      1,
      turned(angle, paper(path('M0 0L-36 -22V22ZM0 0L36 -22V22Z', colour), circle(0, 0, 8, '#ffe27a'))),
    );
  const sail = 'M0 -170L150 -40L0 170L-150 -40Z';
  const cloud = 'M-46 0q-22 -2 -18 -22q6 -18 24 -12q6 -24 30 -18q20 -14 34 6q24 -2 22 22q-2 20 -26 22z';
  return [
    paper(
      stroke('M-66 118C-30 150 -60 186 -10 196C50 208 60 158 116 176C150 188 166 172 190 178', '#ffcf3a', 12),
    ),
    bow(-34, 176, 36, '#2fb8e0'),
    bow(56, 182, -14, '#ff8a3a'),
    bow(146, 182, 14, '#2fb88a'),
    at(
      18,
      -44,
      1.14,
      turned(
        22,
        paper(kiteSail({ light: '#ffcf3a', dark: '#ee3a3a', cross: '#fff6da' })),
        clipped(
          sail,
          at(-52, -60, 0.86, path(cloud, '#ffffff', { opacity: 0.85 })),
          at(56, 26, 0.8, path(cloud, '#ffe27a', { opacity: 0.95 })),
          stroke('M-112 -40L-6 108M30 -128L118 -52', '#ffffff', 8, { opacity: 0.35 }),
        ),
        raised(circle(0, -40, 40, down('#ffffff', '#ffe9a8'))),
        raised(circle(0, -40, 25, down('#ff8a6e', '#e2382e'))),
      ),
    ),
    glint(-62, -108, 21),
    glint(104, -12, 17),
  ];
}

export default [jadeDragon, teapot, paperKite] satisfies Souvenirs;
