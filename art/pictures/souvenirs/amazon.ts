/** The Amazon: a carved parrot, an orchid and a drum. */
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
import { carvedParrot } from '../../motifs/places/amazon';
import { edgedIn, glint, raised } from '../../motifs/souvenirs';
import type { Souvenirs } from './index';

const wood = edgedIn('#5a1a1c', '#6a0a2a');
const petal = edgedIn('#6a0a5a', '#7a0a6a');
const leafy = edgedIn('#0f4a2c', '#0a3a3a');
const clayey = edgedIn('#5a240c', '#6a1a0a');

const parrot = (): Drawing => [at(6, 4, 1, carvedParrot(wood)), glint(78, -160, 18), glint(88, 20, 17)];

function orchid(): Drawing {
  const side = petal(
    path('M10 -20C60 -120 190 -130 204 -50C210 20 110 60 14 16Z', down('#ffb4e8', '#ff6ac8', '#d83aa8')),
  );
  const veins = stroke('M30 -16Q100 -66 170 -60M30 -4Q100 -20 176 -24M30 6Q90 18 140 12', '#c82a9a', 6, {
    opacity: 0.5,
  });
  const outer = (angle: number): Drawing =>
    turned(
      angle,
      petal(path('M0 0C-66 -60 -52 -170 0 -184C52 -170 66 -60 0 0Z', down('#ffd6f4', '#ff94dc'))),
      stroke('M0 -30V-140', '#e85ab8', 6, { opacity: 0.5 }),
    );
  return [
    leafy(stroke('M10 40Q34 130 -6 214', '#5fb84a', 17)),
    leafy(path('M0 206C-40 120 -130 120 -196 160C-150 214 -60 226 0 206Z', down('#a8ec6a', '#2f9a4c'))),
    leafy(path('M0 206C50 140 130 140 190 184C140 224 60 226 0 206Z', down('#8fdc5a', '#1f8548'))),
    at(0, -34, 1, [
      outer(0),
      outer(128),
      outer(-128),
      side,
      veins,
      mirrored(side, veins),
      petal(
        path(
          'M-44 4C-70 50 -40 96 0 112C40 96 70 50 44 4Q0 -30 -44 4Z',
          down('#ffe27a', '#ff9a3a', '#e83a6a'),
        ),
      ),
      spots('-16 40, 14 46, 0 66, -8 84').map(([x, y]) => circle(x, y, 6, '#a81a5a')),
      raised(ellipse(0, 0, 25, 21, down('#ffffff', '#ffd0f0'))),
      glint(-130, -70, 20),
      glint(110, 8, 17),
    ]),
  ];
}

function drum(): Drawing {
  const body = 'M-150 -130C-140 -30 -96 20 -76 70L-104 200Q0 226 104 200L76 70C96 20 140 -30 150 -130Z';
  const ropes = Array.from(
    { length: 8 },
    (_, i) => `M${i * 40 - 140} -100L${i * 27 - 84} 40L${(i + 1) * 40 - 140} -100`,
  ).join('');
  return [
    clayey(path(body, down('#f0a860', '#c8703a', '#96482a'))),
    clipped(
      body,
      stroke(ropes, '#fff0c8', 9),
      path('M-120 52Q0 84 120 52V100Q0 130 -120 100Z', '#e8304a'),
      stroke('M-92 84l16 -16l16 20l16 -16l16 18l16 -16l16 16l16 -18l16 16l16 -20l16 16l16 -16', '#ffd84a', 8),
      spots('-74 166, -26 176, 26 176, 74 166').map(([x, y], i) =>
        circle(x, y, 13, i % 2 ? '#2fb8a8' : '#ffd84a'),
      ),
    ),
    clayey(path('M-164 -152Q0 -86 164 -152V-122Q0 -52 -164 -122Z', down('#2fd0b4', '#148a84'))),
    clayey(ellipse(0, -154, 164, 54, down('#fffaf0', '#ffe6bc'))),
    ellipse(0, -150, 118, 35, '#f8d49c', { opacity: 0.7 }),
    stroke('M-108 -170Q-60 -190 10 -190', '#ffffff', 10, { opacity: 0.9 }),
    glint(108, -40, 18),
  ];
}

export default [parrot, orchid, drum] satisfies Souvenirs;
