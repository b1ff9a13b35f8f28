/** Abu Dhabi: white domes and glass towers between the mint-green gulf and the dunes. */
import { sand } from '../../motifs/maps/marks';
import type { MapPlace } from '../../motifs/maps/place';
import { farHills, farSea, farTowers, together } from '../../motifs/maps/scenery';
import {
  coffeeMonument,
  coinTower,
  flyingFalcon,
  laceMuseum,
  leaningTower,
  oasis,
  oryx,
  pearlShip,
  raceTrack,
  sailTower,
  starDune,
  whiteMosque,
  windHouse,
} from '../../motifs/places/abu_dhabi';
import { boat } from '../../motifs/places/boats';
import { tent } from '../../motifs/places/egypt';
import { pictured } from '../../motifs/places/landmark';
import { flowerBed } from '../../motifs/places/parks';
import { hedge, palmTree, tinted } from '../../motifs/places/trees';

const ghaf = tinted('#6fae34', '#2f7a44', 130);

export default {
  seed: 4,
  sky: ['#5fbcf0', '#bce8fa', '#fffaf0'],
  far: together(farSea('#b4f8ec', '#6fd8e0'), farTowers('#c4dcf4'), farHills(['#fbe4b8', '#f8d8a0'], 40)),
  ground: ['#fff4d4', '#f4cf94'],
  road: '#ffffff',
  paving: '#fffaf0',
  water: { kind: 'sea', colours: ['#c8fff0', '#6fecd8', '#2fc0c8'], shore: 'beach', bank: '#fffaf0' },
  slots: {
    summit: [whiteMosque],
    hill: [
      sailTower('#6fc0f0', 290),
      leaningTower,
      coinTower,
      sailTower('#5fd8c8', 320),
      sailTower('#8fa8f4', 260),
    ],
    gate: [raceTrack],
    quarter: [windHouse(), windHouse('#f4a884', '#e8604a'), windHouse('#ffd07a', '#8a6ad8')],
    street: [windHouse('#f4a884', '#3f8ad8'), windHouse('#ffd07a', '#2fa8a8')],
    giant: [coffeeMonument],
    lawn: [oasis],
    square: [starDune],
    isle: [laceMuseum],
    harbour: [pearlShip],
    bay: [
      boat({ drive: 'lateen', hull: '#b86c3a', trim: '#2fc0b8' }),
      boat({ hull: '#ffffff', trim: '#3f9af0' }),
    ],
  },
  air: [flyingFalcon, flyingFalcon],
  boats: [
    boat({ drive: 'lateen', hull: '#c87a44', trim: '#ff7a5a' }),
    boat({ drive: 'engine', hull: '#ffffff', trim: '#3f9af0' }),
    boat({ drive: 'lateen', hull: '#8a5a44', trim: '#ffcf3a' }),
  ],
  trees: [palmTree, palmTree, ghaf],
  bushes: [hedge('#a8e070', '#5fb058'), flowerBed(['#ff7ab0', '#ffffff', '#ffd23c'])],
  woods: 0.9,
  props: [
    [oryx, 6],
    [pictured('1f42a', 110, 104), 5],
    [pictured('1f3ce', 92, 44), 3],
    [starDune, 2],
    [tent('#2fa8a8'), 3],
    [flowerBed(['#ff7ab0', '#ffffff', '#ffd23c']), 4],
  ],
  mark: sand('#f8dca4', '#a8b858'),
} satisfies MapPlace;
