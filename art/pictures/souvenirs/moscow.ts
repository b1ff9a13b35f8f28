/** Moscow: a nesting doll, a samovar and a pair of felt boots. */
import { at, circle, type Drawing, down, ellipse, path, spots, stroke, turned } from '../../lib/svg';
import { nestingDoll, paintedFace, samovar } from '../../motifs/places/moscow';
import { edgedIn, glint, raised } from '../../motifs/souvenirs';
import type { Souvenirs } from './index';

const lacquer = edgedIn('#6a0a2a', '#6a0a2a');
const brass = edgedIn('#6a2c04', '#7a1c00');
const felt = edgedIn('#3a2a5a', '#3a1a5a');

const doll = (): Drawing => [
  nestingDoll(paintedFace(), ['#ff4f5e', '#ffae2e'], lacquer),
  stroke('M-128 84Q-140 44 -110 14', '#ffffff', 12, { opacity: 0.7 }),
  glint(76, -156, 22),
  glint(122, 128, 17),
];

const kettle = (): Drawing => [brass(at(0, 216, 1.92, samovar())), glint(60, -70, 24), glint(-48, 176, 17)];

function boots(): Drawing {
  const boot = (colours: readonly string[]): Drawing => [
    felt(
      path(
        'M-64 -190Q0 -214 66 -190L70 40Q76 74 122 92Q176 112 176 164Q176 200 146 200H-44Q-74 200 -72 164Z',
        down(...colours),
      ),
    ),
    raised(path('M-76 178Q50 206 178 170Q182 212 148 212H-46Q-78 212 -76 178Z', down('#8a5ae0', '#5a32b0'))),
    raised(path('M-72 -204Q0 -226 74 -204V-150Q0 -172 -72 -150Z', down('#ff7a8a', '#e0304a'))),
    stroke('M-62 -176l16 -10l16 10l16 -13l16 12l16 -12l16 13l16 -8l16 8', '#fff0b8', 7),
    [0, 72, 144, 216, 288].map((angle) => turnedPetal(angle)),
    circle(0, -40, 14, '#ffd23c'),
    spots('-30 20, 30 26, 0 60').map(([x, y]) => circle(x, y, 8, '#3fae6a')),
  ];
  return [
    at(74, -10, 0.94, boot(['#e4e0f4', '#b8b0dc', '#8f86c0'])),
    at(-78, 8, 0.96, boot(['#ffffff', '#d8d2f0', '#a8a0d4'])),
    glint(-128, 60, 22),
  ];
}

const turnedPetal = (angle: number): Drawing =>
  at(0, -40, 1, turned(angle, ellipse(0, -24, 14, 18, '#ff4a6a')));

export default [doll, kettle, boots] satisfies Souvenirs;
