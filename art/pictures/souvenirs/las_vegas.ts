/** Las Vegas: star glasses, a neon horseshoe and a golden microphone. */
import {
  at,
  circle,
  clipped,
  type Drawing,
  down,
  mirrored,
  path,
  polar,
  rect,
  starPath,
  stroke,
  turned,
} from '../../lib/svg';
import { neon } from '../../motifs/places/high_rises';
import { starGlasses } from '../../motifs/places/las_vegas';
import { edgedIn, glint, gold, raised } from '../../motifs/souvenirs';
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

/** A stage microphone from the fifties. */
function microphone(): Drawing {
  const head =
    'M-108 -112C-108 -182 -64 -224 0 -224C64 -224 108 -182 108 -112V-34C108 32 64 70 0 70C-64 70 -108 32 -108 -34Z';
  const slots = [-72, -36, 0, 36, 72];
  return [
    golden(
      path('M-104 222Q-104 182 -34 172L-22 60H22L34 172Q104 182 104 222Q0 232 -104 222Z', down(...gold)),
    ),
    at(0, 60, 1, [
      turned(9, [
        at(0, -60, 1, [
          golden(path(head, down('#fff6b8', '#ffd24a', '#ee9a18'))),
          clipped(
            head,
            slots.map((x) => {
              const short = Math.abs(x) * 0.42;
              return stroke(`M${x} ${short - 186}V-112M${x} -32V${32 - short}`, '#4a1478', 19);
            }),
          ),
          raised(rect(-116, -98, 232, 52, down('#ff8ad0', '#e8288e', '#b0107a'), 12)),
          path(starPath(5, 30, 13, 0, -71), '#fff2a0'),
          stroke('M-90 -122C-90 -166 -66 -196 -34 -206', '#ffffff', 11, { opacity: 0.9 }),
        ]),
      ]),
    ]),
    glint(112, -160, 24),
    glint(-66, 196, 16),
  ];
}

export default [glasses, horseshoe, microphone] satisfies Souvenirs;
