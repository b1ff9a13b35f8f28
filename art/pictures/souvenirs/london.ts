/** London: a telephone box, a toy bus and a cup of tea. */
import { at, circle, clipped, type Drawing, down, ellipse, path, rect, stroke } from '../../lib/svg';
import { bus, phoneBox } from '../../motifs/places/london';
import { edgedIn, glint, gold, raised } from '../../motifs/souvenirs';
import type { Souvenirs } from './index';

const red = edgedIn('#5a0a1c', '#6a0a2a');
const china = edgedIn('#1f3a7a', '#2a3a8a');

const box = (): Drawing => [at(0, 212, 1.02, phoneBox(red)), glint(-58, -148, 20), glint(64, 120, 17)];

const toyBus = (): Drawing => [
  // The wind-up key.
  at(-196, 70, 0.94, [
    edgedIn('#6a2c04', '#7a1c00')(
      rect(-10, -10, 40, 20, gold[1], 6),
      path('M-8 0C-30 -44 -44 -40 -40 0C-44 40 -30 44 -8 0Z', down(...gold)),
    ),
  ]),
  at(18, 212, 0.88, bus(red)),
  glint(-140, -48, 20),
  glint(190, 64, 17),
];

function tea(): Drawing {
  const cup = 'M-136 -60C-134 60 -96 126 -40 134H40C96 126 134 60 136 -60Z';
  const rose = (x: number, y: number, r: number): Drawing => [
    [-1, 1].map((side) =>
      path(
        `M${x} ${y}q${side * r * 1.9} ${-r * 0.9} ${side * r * 2} ${r * 0.7}q${side * -r} ${r * 0.7} ${side * -r * 2} ${-r * 0.7}z`,
        '#3fae6a',
      ),
    ),
    circle(x, y, r, '#ff5a8a'),
    stroke(`M${x - r * 0.5} ${y}a${r * 0.5} ${r * 0.5} 0 1 1 ${r * 0.6} ${r * 0.45}`, '#ffd0e0', r * 0.22),
  ];
  return [
    [-52, 0, 52].map((x, i) =>
      stroke(`M${x} -76v-40q-22 -26 0 -${48 + (i % 2) * 12}t0 -${42 + (i % 2) * 10}`, '#c4dcf8', 17, {
        opacity: 0.9,
      }),
    ),
    china(stroke('M120 -20C206 -56 218 56 104 66', '#ffffff', 26)),
    china(ellipse(0, 162, 212, 50, down('#ffffff', '#d4e2fa', '#8fb0e8'))),
    ellipse(0, 154, 168, 32, 'none', { stroke: '#ffc23c', strokeWidth: 7 }),
    china(path(cup, down('#ffffff', '#e8f0ff', '#a8c0ee'))),
    clipped(
      cup,
      path('M-140 -36Q0 6 140 -36V-20Q0 24 -140 -20Z', '#ffc23c'),
      path('M-60 118H60V140H-60Z', '#6a9cf0'),
    ),
    rose(0, 58, 29),
    rose(-78, 40, 17),
    rose(78, 40, 17),
    china(ellipse(0, -62, 138, 38, '#ffffff')),
    ellipse(0, -58, 116, 27, down('#b8602a', '#e89a4a')),
    ellipse(-30, -62, 44, 8, '#ffffff', { opacity: 0.35 }),
    // A biscuit waits on the saucer.
    raised(ellipse(-138, 138, 44, 27, down('#ffdc9a', '#d8914a'))),
    [-156, -138, -120].map((x, i) => circle(x, 134 + (i % 2) * 9, 5, '#8a4a24')),
    glint(-96, 0, 20),
  ];
}

export default [box, toyBus, tea] satisfies Souvenirs;
