/** New Year: a snow globe, a nutcracker and a pair of mittens. */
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
  starPath,
  stroke,
  turned,
} from '../../lib/svg';
import { gingerbreadHouse, litFir, mitten, nutcracker } from '../../motifs/places/new_year';
import { edgedIn, glint, gold, raised } from '../../motifs/souvenirs';
import type { Souvenirs } from './index';

const glass = edgedIn('#1a3a7a', '#2a2a8a');
const wooden = edgedIn('#5a0a1c', '#5a0a2a');
const wool = edgedIn('#6a0a2a', '#6a0a2a');

function snowGlobe(): Drawing {
  const ball = 'M-168 -54A168 168 0 1 1 168 -54A168 168 0 0 1 -168 -54Z';
  return [
    glass(circle(0, -54, 168, down('#3f7ae0', '#8fc8ff', '#dff4ff'))),
    clipped(
      ball,
      ellipse(0, 100, 190, 76, down('#ffffff', '#c8dcff')),
      at(-52, 58, 1.16, litFir.draw()),
      at(58, 64, 0.86, gingerbreadHouse().draw()),
      spots(
        '-110 -110 9, -70 -160 7, -10 -150 10, 40 -180 8, 92 -130 9, 120 -70 7, -130 -40 8, 6 -90 7, 70 -190 6',
      ).map(([x, y, r]) => circle(x, y, r, '#ffffff')),
    ),
    stroke('M-136 -86Q-124 -156 -66 -186', '#ffffff', 17, { opacity: 0.85 }),
    circle(-142, -44, 9, '#ffffff', { opacity: 0.85 }),
    wooden(
      path(
        'M-130 78Q0 122 130 78L168 190Q172 216 146 218H-146Q-172 216 -168 190Z',
        down('#ff8a7a', '#e0304a', '#a81a3a'),
      ),
    ),
    raised(path('M-146 124Q0 162 146 124L152 142Q0 182 -152 142Z', down(...gold))),
    raised(path(starPath(5, 27, 12, 0, 184), '#ffe27a')),
    glint(112, -128, 20),
  ];
}

const soldier = (): Drawing => [nutcracker(wooden), glint(40, -196, 16), glint(-56, 4, 14)];

const pair = (): Drawing => [
  wool(path('M-96 156Q-60 214 0 196Q60 180 96 156L108 170Q70 212 6 214Q-76 232 -112 170Z', '#ffffff')),
  at(104, -8, 1.06, turned(13, mirrored(mitten(wool)))),
  at(-104, 2, 1.06, turned(-13, mitten(wool))),
  glint(-150, -110, 20),
  glint(64, -110, 16),
];

export default [snowGlobe, soldier, pair] satisfies Souvenirs;
