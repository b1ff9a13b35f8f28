/** The Maldives: a conch, a snorkel and a coconut drink. */
import { at, clipped, type Drawing, down, path, rect, stroke } from '../../lib/svg';
import { coconutDrink, divingMask } from '../../motifs/places/maldives';
import { edgedIn, glint, raised } from '../../motifs/souvenirs';
import type { Souvenirs } from './index';

const shelly = edgedIn('#7a2c1a', '#8a1c3a');
const rubber = edgedIn('#14306a', '#1a1a6a');
const husk = edgedIn('#4a1e0a', '#4a1010');

function conch(): Drawing {
  const shell = `M-206 -120Q-166 -152 -126 -132Q-118 -176 -66 -166Q-52 -222 10 -206L34 -224Q64 -214 70 -196Q104 -214 128 -194
    Q146 -178 148 -160Q212 -110 210 -30Q204 90 120 164Q76 204 34 218Q24 216 24 196Q8 120 -40 66Q-92 16 -142 -8Q-172 -24 -164 -56
    Q-208 -74 -206 -120Z`;
  const mouth = 'M76 -118Q186 -112 180 -16Q170 84 48 190Q54 120 38 54Q16 -50 76 -118Z';
  return [
    shelly(path(shell, down('#fff0d4', '#ffcf9a', '#f2a06a'))),
    clipped(
      shell,
      stroke('M-176 -140Q-130 -96 -162 -30M-122 -150Q-70 -80 -106 10M-60 -176Q10 -80 -32 74', '#e0844a', 13, {
        opacity: 0.75,
      }),
      stroke('M-130 -40Q-60 20 -6 110M-60 -90Q10 -20 24 60M0 -180Q-10 -130 40 -90', '#ffffff', 10, {
        opacity: 0.55,
      }),
    ),
    raised(path(mouth, down('#ffb0c4', '#ff7a9c', '#e0507c'))),
    path('M96 -84Q150 -76 146 -14Q136 60 70 132Q80 60 66 10Q60 -50 96 -84Z', '#c83a68', { opacity: 0.5 }),
    stroke('M160 -70Q178 -20 150 50', '#ffffff', 11, { opacity: 0.8 }),
    glint(-40, -130, 22),
    glint(-104, -56, 15),
  ];
}

const diving = (): Drawing => [
  rubber(
    path('M-20 128H96Q150 128 150 70V-140H196V76Q196 174 100 174H-20Z', down('#ff8a7a', '#f0485e')),
    rect(150, -216, 46, 84, '#ffd23c', 12),
  ),
  rubber(rect(-66, 112, 78, 78, '#2f6fd8', 24)),
  at(-34, -34, 1, divingMask(rubber)),
  stroke('M172 -120V60', '#ffffff', 8, { opacity: 0.6 }),
  glint(86, -96, 20),
];

const coconut = (): Drawing => [coconutDrink(husk), glint(-112, 60, 20), glint(40, 160, 15)];

export default [conch, diving, coconut] satisfies Souvenirs;
