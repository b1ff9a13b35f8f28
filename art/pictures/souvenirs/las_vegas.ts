/** Las Vegas: star glasses, a horseshoe of neon and a golden microphone. */

import { at, circle, type Drawing, mirrored, polar, stroke, turned } from '../../lib/svg';
import { neon } from '../../motifs/places/high_rises';
import { microphone, starGlasses } from '../../motifs/places/las_vegas';
import { edgedIn, glint, raised } from '../../motifs/souvenirs';
import type { Souvenirs } from './index';

const pink = edgedIn('#5a0a5c', '#6a0a6a');
const golden = edgedIn('#6a2c04', '#7a1c00');
const night = edgedIn('#1c0a50', '#2a0a5a');

function glasses(): Drawing {
  const { frame, lenses } = starGlasses();
  const temple = stroke('M-196 -34C-214 -120 -170 -196 -116 -214Q-92 -218 -84 -200', '#c81a9a', 24);
  return at(0, 76, 1.06, [
    pink(temple),
    pink(mirrored(temple)),
    pink(frame),
    lenses,
    glint(-178, -70, 24),
    glint(58, 74, 18),
  ]);
}

function horseshoe(): Drawing {
  const bow = 'M-98 158C-186 30 -176 -156 0 -156C176 -156 186 30 98 158';
  const bulbs = [-214, -184, -154, -122, -90, -58, -26, 4, 34].map((angle) => polar(angle, 112, 0, -10));
  return [
    night(stroke(bow, '#5a32c8', 116), stroke('M-150 184H-58M58 184H150', '#5a32c8', 62)),
    raised(stroke(bow, '#7f56f0', 84)),
    neon('M-126 160C-222 20 -200 -186 0 -186C200 -186 222 20 126 160', '#ff3aa8', 13),
    neon('M-72 152C-142 30 -146 -124 0 -124C146 -124 142 30 72 152', '#3ae0ff', 13),
    bulbs.map(([x, y]) => [
      circle(x * 1.27, y * 1.27, 11, '#ffb02e'),
      circle(x * 1.27, y * 1.27 - 1, 7.5, '#fff6b8'),
    ]),
    glint(-118, -112, 22),
  ];
}

const singer = (): Drawing => [
  at(-14, 12, 1.04, turned(38, golden(microphone()))),
  glint(64, -172, 24),
  glint(-92, 96, 17),
];

export default [glasses, horseshoe, singer] satisfies Souvenirs;
