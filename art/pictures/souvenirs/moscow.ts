/** Moscow: a nesting doll, a samovar and a jewelled egg. */
import { at, circle, clipped, type Drawing, down, ellipse, path, rect, stroke } from '../../lib/svg';
import { nestingDoll, paintedFace, samovar } from '../../motifs/places/moscow';
import { edgedIn, glint, gold, raised } from '../../motifs/souvenirs';
import type { Souvenirs } from './index';

const lacquer = edgedIn('#6a0a2a', '#6a0a2a');
const brass = edgedIn('#6a2c04', '#7a1c00');
const enamel = edgedIn('#10245c', '#1a1a6a');

const doll = (): Drawing => [
  nestingDoll(paintedFace(), ['#ff4f5e', '#ffae2e'], lacquer),
  stroke('M-128 84Q-140 44 -110 14', '#ffffff', 12, { opacity: 0.7 }),
  glint(76, -156, 22),
  glint(122, 128, 17),
];

const kettle = (): Drawing => [brass(at(0, 216, 1.92, samovar())), glint(60, -70, 24), glint(-48, 176, 17)];

/** A jewelled egg on a golden stand. */
function egg(): Drawing {
  const shell =
    'M0 -206C82 -206 142 -92 142 -6C142 82 82 138 0 138C-82 138 -142 82 -142 -6C-142 -92 -82 -206 0 -206Z';
  const net = [-3, -2, -1, 0, 1, 2, 3].map(
    (i) => `M${i * 76 - 200} -220L${i * 76 + 200} 150M${i * 76 + 200} -220L${i * 76 - 200} 150`,
  );
  return [
    brass(
      path(
        'M-112 222Q-108 196 -34 186Q-22 160 -70 112H70Q22 160 34 186Q108 196 112 222Q0 232 -112 222Z',
        down(...gold),
      ),
    ),
    enamel(path(shell, down('#7ae4f4', '#2a9ae0', '#1c4cb4'))),
    clipped(
      shell,
      stroke(net.join(''), '#ffdc6a', 8),
      rect(-160, -46, 320, 74, '#ffcb38'),
      rect(-160, -34, 320, 50, '#d81e5a'),
    ),
    [-104, -52, 52, 104].map((x) => raised(circle(x, -9, 14, '#ffffff'))),
    raised(ellipse(0, -9, 30, 40, down(...gold))),
    raised(path('M0 -38L19 -9L0 20L-19 -9Z', down('#ff9ac8', '#e81a4a'))),
    brass(path('M-98 92Q0 150 98 92Q92 142 48 152H-48Q-92 142 -98 92Z', down(...gold))),
    brass(path('M-44 -184L-52 -226L-22 -206L0 -236L22 -206L52 -226L44 -184Q0 -172 -44 -184Z', down(...gold))),
    stroke('M-106 -66Q-86 -130 -48 -160', '#ffffff', 14, { opacity: 0.85 }),
    glint(84, -106, 24),
    glint(-66, 64, 17),
  ];
}

export default [doll, kettle, egg] satisfies Souvenirs;
