/** Spain: castanets, a folding fan and a pan of paella. */
import { at, type Drawing, down, path, stroke } from '../../lib/svg';
import { castanets, fan, ricePan } from '../../motifs/places/spain';
import { edgedIn, glint } from '../../motifs/souvenirs';
import type { Souvenirs } from './index';

const wooden = edgedIn('#4a1414', '#5a0a1a');
const silk = edgedIn('#6a0a2a', '#6a0a2a');
const iron = edgedIn('#20284a', '#1a1a4a');

const pair = (): Drawing => [castanets(wooden), glint(140, 10, 20), glint(-30, 120, 15)];

const openFan = (): Drawing => [
  silk(path('M-8 110Q-26 150 -14 176H-26L-18 222H18L26 176H14Q26 150 8 110Z', down('#ffd84a', '#f09a1e'))),
  stroke('M-8 184V214M8 184V214', '#b4640e', 5),
  at(0, 104, 1, fan(234, ['#ff5a6e', '#e02a4c'], silk)),
  glint(-120, -44, 22),
  glint(70, -80, 17),
];

const pan = (): Drawing => [at(0, 16, 0.96, ricePan(iron, 0.82)), glint(-150, 96, 18), glint(120, -100, 16)];

export default [pair, openFan, pan] satisfies Souvenirs;
