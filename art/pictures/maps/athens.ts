/** Athens: the marble temple on its rock over a deep blue bay, and white villages with blue domes. */
import { sand } from '../../motifs/maps/marks';
import type { MapPlace } from '../../motifs/maps/place';
import { farHills, farSea, together } from '../../motifs/maps/scenery';
import {
  galley,
  halfRoundTheatre,
  harbourVillage,
  hillVillage,
  islandChapel,
  islandMill,
  templeRock,
} from '../../motifs/places/athens';
import { boat } from '../../motifs/places/boats';
import { gulls } from '../../motifs/places/flying';
import { pictured } from '../../motifs/places/landmark';
import { cafeTable, marketStall } from '../../motifs/places/streets';
import { temple } from '../../motifs/places/temples';
import { boulders, cypress, hedge, oliveTree } from '../../motifs/places/trees';

const rose = hedge('#ff9ad0', '#e04696');
const dolphin = pictured('1f42c', 84, 70, { afloat: true });

export default {
  seed: 8,
  sky: ['#1f88ec', '#6cc0f8', '#d8f6ff'],
  far: together(farSea('#6fd8f4', '#2f8fe4'), farHills(['#b4c8e4', '#e2dcae'], 46)),
  ground: ['#fdeca4', '#cfc862'],
  road: '#fff8ea',
  water: { kind: 'sea', colours: ['#9af8ea', '#38c6f4', '#1f86e8'], shore: 'beach', bank: '#fff6dc' },
  slots: {
    summit: [templeRock],
    hill: [hillVillage],
    gate: [halfRoundTheatre],
    quarter: [harbourVillage, marketStall('#2f80e8', ['#ff9a2a', '#8fb84a', '#5a3a7a', '#ffd84a'])],
    street: [harbourVillage],
    giant: [islandMill],
    lawn: [temple({ isRuin: true, columns: 9, width: 400, height: 110, steps: 2, stone: '#fffaf0' })],
    square: [temple({ columns: 4, width: 190, height: 104, steps: 2, stone: '#fffaf0', gable: '#ef6a4a' })],
    isle: [islandChapel],
    harbour: [galley],
    bay: [
      boat({ hull: '#ffffff', trim: '#2f80e8' }),
      boat({ drive: 'lateen', hull: '#2f80e8', trim: '#ffd34a' }),
    ],
  },
  air: [gulls, gulls],
  boats: [
    boat({ drive: 'engine', hull: '#2f80e8', trim: '#ef4a4a' }),
    dolphin,
    boat({ drive: 'oar', hull: '#ef6a4a' }),
    dolphin,
    dolphin,
  ],
  trees: [oliveTree, cypress],
  bushes: [rose, boulders('#f0dcb0')],
  woods: 1.3,
  rows: { road: [rose] },
  props: [
    [pictured('1f410', 92, 84), 5],
    [pictured('1f989', 56, 66), 3],
    [pictured('1f3fa', 54, 80), 5],
    [cafeTable('#2f80e8'), 4],
    [boulders('#f0dcb0'), 5],
  ],
  mark: sand('#eedd8c', '#7f9f3a'),
} satisfies MapPlace;
