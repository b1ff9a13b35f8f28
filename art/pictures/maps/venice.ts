/** Venice on a hazy morning: the bell tower on its square, palaces like cakes, and gondolas wherever there is water. */
import { waves } from '../../motifs/maps/marks';
import type { MapPlace } from '../../motifs/maps/place';
import { farRoofs, farSea, farThings, mist, together } from '../../motifs/maps/scenery';
import { boat } from '../../motifs/places/boats';
import { landmark, pictured } from '../../motifs/places/landmark';
import { cafeTable, lamp } from '../../motifs/places/streets';
import { cypress, hedge, tinted, umbrellaPine } from '../../motifs/places/trees';
import {
  bellTower,
  domedChurch,
  doves,
  glassWorks,
  greatSquare,
  islandHouse,
  maskShop,
  moorings,
  palazzo,
  poles,
  rowedGondola,
  shopBridge,
} from '../../motifs/places/venice';

const wisteria = tinted('#c49af8', '#8250d0', 130);
const waterBus = boat({ drive: 'engine', hull: '#ffffff', trim: '#ff9a3a', length: 210 });
const fishingBoat = boat({ drive: 'lateen', hull: '#e8604a', trim: '#3fb8c8', sail: '#ffc878' });
const farTower = landmark(96, 560, bellTower);

export default {
  seed: 4,
  sky: ['#8fa8f4', '#d0d0fa', '#ffe8d4'],
  far: together(
    farSea('#c4f0ec', '#a4c8f0', 34),
    farRoofs(['#dcc0d4', '#e8ccd4', '#c8b0d0']),
    farThings([
      [farTower, 0.2, -20, 0.3],
      [domedChurch, 0.34, -14, 0.42],
      [farTower, 0.84, -20, 0.24],
    ]),
  ),
  ground: ['#a8f0e0', '#36a8b0'],
  road: '#fffaf2',
  paving: '#fff0e2',
  water: { kind: 'lagoon', colours: ['#a8f0dc', '#5fd0c0', '#2f9cac'], shore: 'quay', bank: '#fff0dc' },
  slots: {
    summit: [greatSquare],
    hill: [domedChurch],
    street: [
      palazzo('#ff9a7a'),
      palazzo('#ffd27a', 1),
      palazzo('#f47a8a'),
      palazzo('#ffc08a', 1),
      palazzo('#e88ab0'),
    ],
    quarter: [palazzo('#ffb84a'), palazzo('#f0806a', 1), palazzo('#d890d8')],
    park: [shopBridge],
    gate: [maskShop],
    giant: [islandHouse('#ff5a6a'), islandHouse('#3fb0e8'), islandHouse('#ffc02e')],
    corner: [glassWorks],
    lawn: [palazzo('#ffb84a')],
    square: [islandHouse('#8fd04a'), islandHouse('#f07ac0')],
    field: [islandHouse('#8a7af0'), islandHouse('#ff8a3a')],
  },
  air: [pictured('1f54a', 130, 120), pictured('1f54a', 130, 120)],
  boats: [rowedGondola, waterBus, rowedGondola],
  trees: [cypress, wisteria, umbrellaPine],
  bushes: [hedge('#a8d870', '#5f9f54'), hedge('#ffb4d0', '#e8689c')],
  woods: 0.7,
  rows: { road: [lamp, poles] },
  props: [
    [rowedGondola, 9],
    [moorings, 9],
    [fishingBoat, 4],
    [doves, 10],
    [cafeTable('#e8384a'), 4],
    [cafeTable('#3f8ae0'), 3],
  ],
  mark: waves,
  veil: mist('#fff4f0', 0.2),
} satisfies MapPlace;
