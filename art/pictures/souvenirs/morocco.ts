/** Morocco: a brass lantern, a pair of slippers and a painted clay pot. */
import { at, circle, clipped, type Drawing, down, path, rect, spots, stroke, turned } from '../../lib/svg';
import { lantern, slipper } from '../../motifs/places/bazaar';
import { edgedIn, glint, gold } from '../../motifs/souvenirs';
import type { Souvenirs } from './index';

const brass = edgedIn('#6a2c04', '#7a1c00');
const leather = edgedIn('#5a0a2c', '#6a0a2a');
const fired = edgedIn('#5a1a10', '#6a1a0a');

const lamp = (): Drawing => [at(0, -4, 1.1, brass(lantern())), glint(-66, -30, 22), glint(58, 66, 17)];

const slippers = (): Drawing => [
  at(24, -56, 1.04, turned(9, slipper(['#ffe27a', '#ffb42a', '#e07a14'], leather))),
  at(-8, 118, 1.06, turned(-4, slipper(['#ff8aa0', '#f0304f', '#b8143c'], leather))),
  glint(60, 44, 20),
  glint(150, -84, 18),
];

/** Its lid is a cone, so that the steam runs back into the stew. */
function pot(): Drawing {
  const lid = 'M-28 -166C-44 -70 -110 0 -164 60Q0 106 164 60C110 0 44 -70 28 -166Z';
  const zigzag = (y: number, half: number, count: number): string => {
    const step = (half * 2) / count;
    return `M${-half} ${y}${Array.from({ length: count }, () => `l${step / 2} ${-step * 0.42}l${step / 2} ${step * 0.42}`).join('')}`;
  };
  return [
    fired(path('M-214 82H214Q206 186 120 206H-120Q-206 186 -214 82Z', down('#f08a4a', '#c8542a', '#963a1e'))),
    stroke(zigzag(162, 150, 12), '#ffe0a8', 9),
    spots('-168 128, -112 134, -56 138, 0 140, 56 138, 112 134, 168 128').map(([x, y], i) =>
      circle(x, y - 6, 9, i % 2 ? '#3fb8d8' : '#ffc93a'),
    ),
    fired(rect(-222, 58, 444, 38, '#ffb074', 18)),
    fired(path(lid, down('#ffab6a', '#ee6e38', '#c24a26'))),
    clipped(
      lid,
      path('M-200 -2Q0 46 200 -2V34Q0 82 -200 34Z', '#2f7ae0'),
      stroke('M-180 20Q0 66 180 20', '#ffffff', 9, { strokeDasharray: '2 24' }),
      path('M-100 -92Q0 -64 100 -92V-66Q0 -36 -100 -66Z', '#ffc93a'),
      stroke(zigzag(-24, 110, 9), '#ffe0a8', 8),
    ),
    stroke('M-36 -110Q-50 -60 -84 -18', '#ffffff', 11, { opacity: 0.55 }),
    fired(circle(0, -188, 34, down(...gold))),
    glint(88, 6, 20),
    glint(-150, 116, 17),
  ];
}

export default [lamp, slippers, pot] satisfies Souvenirs;
