/** Easter Island: stone giants in a row, wind in the golden grass, and the ocean all round. */
import { meadow } from '../../motifs/maps/marks';
import type { MapPlace } from '../../motifs/maps/place';
import { farSea, farThings, sun, together } from '../../motifs/maps/scenery';
import { boat } from '../../motifs/places/boats';
import {
  boatHouse,
  buriedGiant,
  carvedBoulder,
  caveHouse,
  craterLake,
  giants,
  loneGiant,
  palmCove,
  quarry,
  ternRock,
} from '../../motifs/places/easter_island';
import { gulls } from '../../motifs/places/flying';
import { pictured } from '../../motifs/places/landmark';
import { rock } from '../../motifs/places/rocks';
import { boulders, greenTree, hedge, palmTree } from '../../motifs/places/trees';

const isle = rock({ shape: 'peak', colour: '#a89ac4', grass: '#b4cc9a' });
const sail = boat({ drive: 'lateen', hull: '#a8583c', sail: '#ffd8a0' });
const white = { matrix: '1 .6 .3 0 .3  .9 .7 .3 0 .27  .8 .7 .4 0 .26  0 0 0 1 0' };

export default {
  seed: 4,
  sky: ['#4f94e4', '#a8cdf0', '#ffecc0'],
  heaven: sun(0.2, '#fff0b0', 170),
  far: together(
    farSea('#8fe4f0', '#3f8fe0', 96),
    farThings([
      [isle, 0.42, 62, 0.17],
      [isle, 0.46, 58, 0.1],
      [isle, 0.9, 70, 0.09],
      [sail, 0.68, 46, 0.3],
    ]),
  ),
  ground: ['#ffd08e', '#d06c4c'],
  road: '#fff0d4',
  slots: {
    summit: [giants],
    hill: [caveHouse],
    gate: [quarry],
    giant: [loneGiant],
    street: [boatHouse(), caveHouse, boatHouse('#e8b45c')],
    quarter: [craterLake],
    bank: [palmCove],
    lawn: [buriedGiant(), buriedGiant(6)],
    square: [carvedBoulder],
    corner: [palmCove],
    park: [carvedBoulder],
  },
  air: [gulls, gulls],
  trees: [palmTree, greenTree, greenTree],
  bushes: [hedge('#d4e46a', '#94ac48'), boulders('#d89a78')],
  woods: 0.8,
  props: [
    [pictured('1f40e', 108, 100, white), 7],
    [buriedGiant(), 5],
    [buriedGiant(7), 4],
    [carvedBoulder, 5],
    [ternRock, 6],
    [pictured('1f33a', 52, 52), 5],
    [boulders('#d89a78'), 5],
  ],
  mark: meadow('#a8a03a', ['#ffffff', '#ffd84a', '#ff9a6a']),
} satisfies MapPlace;
