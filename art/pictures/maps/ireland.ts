/** Ireland: a shower has just gone, the sun is back, and everything is greener than before. */
import { meadow } from '../../motifs/maps/marks';
import type { MapPlace } from '../../motifs/maps/place';
import { farHills, farSea, rainbow, sunbeams, together } from '../../motifs/maps/scenery';
import { boat } from '../../motifs/places/boats';
import { castle } from '../../motifs/places/castles';
import { airBalloon } from '../../motifs/places/common';
import { gulls } from '../../motifs/places/flying';
import {
  beehiveHuts,
  paintedHouse,
  potOfGold,
  puffin,
  roundTower,
  seaCliffs,
  sheep,
  sheepfold,
  stoneColumns,
  stoneTable,
  stoneWall,
  thatchedCottage,
  windTree,
} from '../../motifs/places/ireland';
import { landmark, pictured } from '../../motifs/places/landmark';
import { greenTree, hedge } from '../../motifs/places/trees';

const seal = pictured('1f9ad', 84, 66, { afloat: true });
const gorse = hedge('#ffec6a', '#c8b43a');
const heather = hedge('#f0a8f4', '#9a5ac0');

export default {
  seed: 6,
  sky: ['#6a9ae4', '#a8ccf4', '#f4fbe8'],
  far: together(rainbow(0.16, 0.72), farSea('#8fd8f0', '#5a9ad8'), farHills(['#a8d8c8', '#8fd89a'], 64)),
  ground: ['#8ff06a', '#1fa450'],
  water: { kind: 'sea', colours: ['#a8f4f0', '#3fb0e8', '#2a70d0'], shore: 'cliff', bank: '#a8a08a' },
  slots: {
    summit: [seaCliffs],
    hill: [
      thatchedCottage('#2f8fe0'),
      castle({ top: 'battlements', wall: '#d4ccb8', towers: '-40 56 190, 120 50 160, -120 54 150' }),
      roundTower,
    ],
    gate: [thatchedCottage('#e8404f'), thatchedCottage('#2f9a58')],
    quarter: [
      paintedHouse('#ff7a6a', '#2f5ab0'),
      paintedHouse('#ffd84a', '#c8304a'),
      paintedHouse('#5ac8f0', '#2a7a4a'),
      paintedHouse('#f49ad0', '#5a3a9a'),
    ],
    street: [
      paintedHouse('#7ad87a', '#a8303a'),
      paintedHouse('#fff0d0', '#2a7a4a'),
      paintedHouse('#b08af0', '#2f5ab0'),
    ],
    giant: [potOfGold],
    lawn: [sheepfold],
    square: [stoneTable],
    isle: [beehiveHuts],
    harbour: [stoneColumns],
    bay: [boat({ hull: '#2f8a58', trim: '#ffcf3a' }), seal, boat({ hull: '#c8503c', sail: '#ffe8c8' })],
  },
  air: [landmark(172, 232, () => airBalloon('#3fb85a', '#fff4dc')), gulls],
  boats: [boat({ hull: '#3a4a78', trim: '#ff7a5a' }), seal, boat({ drive: 'oar', hull: '#3a4a78' }), seal],
  trees: [windTree, greenTree],
  bushes: [gorse, heather],
  woods: 0.8,
  props: [
    [sheep, 12],
    [stoneWall, 10],
    [pictured('1f407', 52, 56), 6],
    [pictured('1facf', 92, 92), 4],
    [puffin, 6],
    [pictured('1f98a', 62, 62), 2],
  ],
  mark: meadow('#2a9a48', ['#ffffff', '#ffe04a', '#f0a8f4']),
  veil: sunbeams('#fffbd8', 0.2),
} satisfies MapPlace;
