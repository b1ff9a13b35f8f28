/** China: the long wall over jade mountains in the morning mist, with lanterns, kites and pandas on the way. */
import { meadow } from '../../motifs/maps/marks';
import type { MapPlace } from '../../motifs/maps/place';
import { farHills, farThings, mist, together } from '../../motifs/maps/scenery';
import { pagoda } from '../../motifs/places/castles';
import {
  blueKite,
  greatWall,
  lanternPole,
  moonGate,
  panda,
  redKite,
  roundTemple,
  stoneLion,
  teaHouse,
} from '../../motifs/places/china';
import { lake } from '../../motifs/places/lakes';
import { rock } from '../../motifs/places/rocks';
import { marketStall } from '../../motifs/places/streets';
import { bamboo, boulders, hedge, pinkTree, tinted, umbrellaPine } from '../../motifs/places/trees';

const karst = rock({ shape: 'peak', colour: '#9cc8c0', grass: '#8fd0b4', width: 300, height: 340 });
const ginkgo = tinted('#ffb928', '#dc7a10');

export default {
  seed: 3,
  sky: ['#7accd8', '#b8e8e0', '#fbf4d4'],
  far: together(
    farThings(
      [
        [karst, 0.08, -30, 0.72],
        [karst, 0.2, -30, 0.5],
        [karst, 0.78, -30, 0.56],
        [karst, 0.93, -30, 0.8],
      ],
      0.75,
    ),
    farHills(['#b4e4cc', '#a4dcb4'], 50),
  ),
  ground: ['#b0f094', '#54b884'],
  slots: {
    summit: [greatWall],
    hill: [pagoda({ floors: 5, roof: '#e0503c', wall: '#fff6e4' })],
    gate: [moonGate],
    giant: [roundTemple],
    street: [
      teaHouse(),
      marketStall('#e8404f', ['#ff8a2a', '#ffd23c', '#e8404f', '#8fcf4a']),
      teaHouse('#e0603c'),
    ],
    quarter: [teaHouse('#4a86d8'), pagoda({ floors: 2, width: 170 }), teaHouse()],
    bank: [pagoda({ floors: 3, roof: '#3f8fb8' })],
    square: [stoneLion, stoneLion],
    corner: [lake({ width: 360 })],
    lawn: [stoneLion],
    park: [lake({ width: 230 })],
  },
  air: [redKite, blueKite],
  trees: [bamboo, ginkgo, umbrellaPine, pinkTree],
  bushes: [hedge('#8fe07c', '#3f9c64'), boulders('#c8d4c0')],
  woods: 1.2,
  rows: { road: [lanternPole] },
  props: [
    [panda, 8],
    [boulders('#c8d4c0'), 6],
  ],
  mark: meadow('#3f9a68', ['#ffffff', '#ff9cc4', '#ffe04a']),
  veil: mist('#ffffff', 0.26),
} satisfies MapPlace;
