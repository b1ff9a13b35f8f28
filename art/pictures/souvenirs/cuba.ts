/** Cuba: an old car with a full roof rack, a guitar and a pair of maracas. */
import { at, circle, clipped, type Drawing, down, ellipse, path, rect, stroke, turned } from '../../lib/svg';
import { guitar, oldCar } from '../../motifs/places/cuba';
import { edgedIn, glint, gold, raised } from '../../motifs/souvenirs';
import type { Souvenirs } from './index';

const painted = edgedIn('#6a1040', '#5a0a4a');
const wood = edgedIn('#5a1a10', '#6a0a1a');

const luggage = (): Drawing => [
  wood(rect(-92, -92, 98, 84, down('#ffb46a', '#d8703a'), 12)),
  wood(rect(16, -70, 78, 62, down('#5fe0d4', '#2a9ab4'), 10)),
  stroke('M-68 -88V-12M-18 -88V-12', '#ffe9b0', 9),
  stroke('M16 -40H94', '#d4fffa', 7),
  wood(
    path(
      'M-70 -116Q-66 -124 -44 -124Q-42 -154 -20 -154Q2 -154 4 -124Q24 -124 28 -114Q-20 -98 -70 -116Z',
      down(...gold),
    ),
  ),
];

const toyCar = (): Drawing =>
  at(0, 210, 0.99, [
    at(-28, -180, 1.4, luggage()),
    painted(rect(-146, -196, 232, 17, '#fff0dc', 7)),
    oldCar({ colour: '#ff4f8a', second: '#fff4e8', mould: painted }),
    glint(150, -80, 19),
  ]);

const smallGuitar = (): Drawing => [
  turned(26, at(0, 0, 0.98, guitar(wood))),
  glint(-108, 96, 22),
  glint(52, -92, 17),
];

function maracas(): Drawing {
  const one = (colours: readonly [string, string, string], band: string): Drawing => {
    const egg =
      'M0 -216C70 -216 96 -150 92 -92C88 -34 52 0 0 0C-52 0 -88 -34 -92 -92C-96 -150 -70 -216 0 -216Z';
    return [
      wood(path('M-15 -10H15L19 178Q20 204 0 204Q-20 204 -19 178Z', down('#ffd08a', '#d8863a', '#a8562c'))),
      wood(rect(-28, -14, 56, 26, down(...gold), 11)),
      wood(path(egg, down(...colours))),
      clipped(
        egg,
        path('M-110 -136Q0 -108 110 -136V-84Q0 -54 -110 -84Z', band),
        path('M-96 -100L-72 -124L-48 -94L-24 -116L0 -88L24 -116L48 -94L72 -124L96 -100', 'none', {
          stroke: '#ffffff',
          strokeWidth: 11,
          strokeLinejoin: 'round',
        }),
        stroke('M-60 -40Q0 -20 60 -40M-70 -166Q0 -146 70 -166', '#ffffff', 8, { opacity: 0.8 }),
      ),
      [-34, 0, 34].map((x) => raised(circle(x, -182 + Math.abs(x) * 0.1, 9, '#ffe27a'))),
      ellipse(-44, -148, 13, 25, '#ffffff', { opacity: 0.6 }),
    ];
  };
  return [
    at(40, 30, 1.03, turned(34, one(['#7ff0e0', '#2fbcc8', '#1a7ab0'], '#ff6a4a'))),
    at(-40, 30, 1.03, turned(-34, one(['#ff9a7a', '#f0443c', '#b81c3c'], '#ffb82e'))),
    glint(152, -104, 20),
  ];
}

export default [toyCar, smallGuitar, maracas] satisfies Souvenirs;
