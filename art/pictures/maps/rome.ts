/** Rome: the great arena among pines in golden light, with columns, fountains and scooters round it. */
import { meadow } from '../../motifs/maps/marks';
import type { MapPlace } from '../../motifs/maps/place';
import { farHills, farThings, together } from '../../motifs/maps/scenery';
import { boat } from '../../motifs/places/boats';
import { stoneArches } from '../../motifs/places/bridges';
import { domedHall } from '../../motifs/places/domes';
import { pictured } from '../../motifs/places/landmark';
import { flowerBed, fountain, roses } from '../../motifs/places/parks';
import {
  arena,
  brokenColumn,
  flowerSteps,
  flyingMachine,
  lemonTree,
  rotunda,
  roundFortress,
  storyColumn,
} from '../../motifs/places/rome';
import { cafeTable, lamp, townHouse } from '../../motifs/places/streets';
import { temple } from '../../motifs/places/temples';
import { cypress, hedge, umbrellaPine } from '../../motifs/places/trees';

const scooter = pictured('1f6f5', 92, 84);
const farDome = domedHall({ towers: '', bulge: 0.3, wall: '#f6dcc0', dome: '#c9cfe0' });

export default {
  seed: 5,
  sky: ['#56b8f4', '#b4dcec', '#ffdca0'],
  far: together(
    farHills(['#f2d8b0', '#dfd89a'], 50),
    farThings([
      [farDome, 0.42, -20, 0.44],
      [umbrellaPine, 0.54, -26, 0.5],
      [umbrellaPine, 0.3, -26, 0.42],
    ]),
  ),
  ground: ['#f0e880', '#b2c044'],
  road: '#ffdcb4',
  water: { kind: 'river', colours: ['#9ff0e0', '#4cc8c8', '#1f94a8'], shore: 'quay', bank: '#fbdcae' },
  slots: {
    summit: [arena],
    hill: [storyColumn, temple({ isRuin: true, columns: 4, width: 190, steps: 2 })],
    street: [
      townHouse('ochre', 3, 'tiles'),
      townHouse('coral', 2, 'tiles'),
      townHouse('cream', 3, 'tiles'),
      townHouse('rose', 2, 'tiles'),
    ],
    quarter: [rotunda],
    park: [flowerSteps],
    gate: [
      { ...stoneArches({ rows: 2, arches: 3, width: 360, height: 250, colour: '#f4bd82' }), bare: true },
    ],
    giant: [roundFortress],
    corner: [townHouse('coral', 1, 'tiles'), townHouse('ochre', 1, 'tiles')],
    lawn: [temple({ isRuin: true, columns: 4, width: 200, steps: 2 })],
    square: [fountain],
    field: [temple({ isRuin: true, columns: 5, width: 240, steps: 2 })],
  },
  air: [flyingMachine, flyingMachine],
  boats: [
    boat({ drive: 'oar', hull: '#e0603a' }),
    boat({ drive: 'engine', hull: '#2fa88a' }),
    boat({ drive: 'oar', hull: '#3f8fd8' }),
  ],
  trees: [umbrellaPine, cypress],
  bushes: [hedge('#b4d858', '#6f9f3c'), roses, lemonTree],
  rows: { farBank: [cypress, lamp], nearBank: [lemonTree], road: [lamp] },
  props: [
    [scooter, 4],
    [cafeTable('#2fa866'), 3],
    [cafeTable('#e8404f'), 2],
    [brokenColumn, 6],
    [lemonTree, 5],
    [flowerBed(['#ff7a5a', '#ffd84a', '#ffffff', '#ff6f91']), 6],
  ],
  mark: meadow('#8f9f2c', ['#ffffff', '#ff7a5a', '#ff8fb0']),
} satisfies MapPlace;
