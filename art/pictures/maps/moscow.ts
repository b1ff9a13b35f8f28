/** Moscow: striped domes in the first snow, on a rosy evening by the frozen river. */

import { at } from '../../lib/svg';
import { snow } from '../../motifs/maps/marks';
import type { MapPlace } from '../../motifs/maps/place';
import { falling, farHills, farRoofs, farThings, together } from '../../motifs/maps/scenery';
import { logCabin } from '../../motifs/places/huts';
import { landmark, pictured } from '../../motifs/places/landmark';
import {
  birch,
  clockGate,
  dollBalloon,
  nestingDoll,
  paintedFace,
  rink,
  skater,
  sledgeHill,
  spireTower,
  stripedDomes,
  teaBear,
  theatre,
} from '../../motifs/places/moscow';
import { carousel } from '../../motifs/places/parks';
import { snowy } from '../../motifs/places/snow';
import { lamp, marketStall, townHouse } from '../../motifs/places/streets';
import { hedge, snowFir } from '../../motifs/places/trees';

const doll = landmark(66, 88, () => at(0, -44, 0.206, nestingDoll(paintedFace(), ['#ff4f5e', '#ffb02e'])));
const blueDoll = landmark(52, 70, () =>
  at(0, -35, 0.164, nestingDoll(paintedFace(), ['#3f8fe8', '#ff5a7a'])),
);

export default {
  seed: 7,
  sky: ['#a88ae0', '#e8a8d4', '#ffd8c4'],
  far: together(
    farHills(['#e8d4f4', '#f0e4fa'], 50),
    farRoofs(['#d8b8dc', '#e4c8e4', '#c8a4d0']),
    farThings([
      [spireTower, 0.13, 0, 0.4],
      [stripedDomes, 0.5, 0, 0.26],
      [spireTower, 0.9, 0, 0.34],
    ]),
  ),
  ground: ['#ffffff', '#c4d2f4'],
  road: '#ffe2c0',
  water: {
    kind: 'river',
    colours: ['#d8f4ff', '#a4d8fa', '#78b4ec'],
    shore: 'quay',
    bank: '#ffd4c4',
    isFrozen: true,
  },
  slots: {
    giant: [stripedDomes],
    hill: [snowy(theatre)],
    gate: [snowy(clockGate)],
    summit: [stripedDomes],
    bank: [snowy(spireTower), snowy(townHouse('rose', 2, 'tiles'))],
    lawn: [snowy(logCabin('#3f8fd8'))],
    street: [
      snowy(townHouse('ochre', 2, 'tiles')),
      snowy(townHouse('coral', 1, 'tiles')),
      snowy(townHouse('sky', 2, 'tiles')),
    ],
    quarter: [snowy(logCabin('#e8503c')), snowy(marketStall('#e8404f')), snowy(logCabin('#2fa88a'))],
    square: [teaBear],
    corner: [snowy(carousel)],
    park: [rink],
    field: [sledgeHill],
  },
  air: [dollBalloon, dollBalloon],
  boats: [skater('#e8404f', '#ffffff'), skater('#2fa88a'), skater('#8a5ae0', '#ff8ab8')],
  trees: [birch(), snowFir, birch('#ff8a5a', '#d8483c')],
  bushes: [snowy(hedge('#8fd8a0', '#3f9a7c'), 9)],
  rows: { farBank: [lamp, snowFir], nearBank: [], road: [lamp] },
  props: [
    [doll, 5],
    [blueDoll, 4],
    [pictured('1f6f7', 96, 56), 4],
    [teaBear, 2],
    [pictured('26c4', 66, 84), 3],
  ],
  mark: snow,
  veil: falling(['#ffffff']),
} satisfies MapPlace;
