/** Sydney at midday: the white sails of the opera by the harbour, gum trees, and surfers on the waves. */
import { meadow } from '../../motifs/maps/marks';
import type { MapPlace } from '../../motifs/maps/place';
import { farHills, farSea, farTowers, together } from '../../motifs/maps/scenery';
import { boat } from '../../motifs/places/boats';
import { highRise } from '../../motifs/places/high_rises';
import { pictured } from '../../motifs/places/landmark';
import { flowerBed } from '../../motifs/places/parks';
import {
  beachUmbrella,
  boards,
  cockatoo,
  ferry,
  gumTree,
  harbourBridge,
  harbourLight,
  koalaTree,
  laceHouse,
  lifeguardTower,
  oceanPool,
  opera,
  palmHouse,
  skyNeedle,
} from '../../motifs/places/sydney';
import { hedge, palmTree, tinted } from '../../motifs/places/trees';

const jacaranda = tinted('#cfa0ff', '#8a4fe0');
const kangaroo = pictured('1f998', 96, 104);
const surfer = pictured('1f3c4', 100, 100, { afloat: true });

export default {
  seed: 3,
  sky: ['#2a80f0', '#7cc4fa', '#e4f8ff'],
  far: together(farSea('#7fe0f4', '#3f9ae8'), farTowers('#a8c8f0'), farHills(['#b4d8e0', '#c4e8a0'], 40)),
  ground: ['#c8f080', '#6fb84e'],
  water: { kind: 'sea', colours: ['#a4f8ec', '#3ccaf4', '#1f8ae4'], shore: 'beach', bank: '#ffefc4' },
  slots: {
    summit: [opera],
    hill: [
      highRise({ wall: '#7fb8f0', height: 320, top: 'slant' }),
      highRise({ wall: '#f0a88a', height: 270 }),
      skyNeedle,
      highRise({ wall: '#8fd8d0', height: 350, top: 'round' }),
      highRise({ wall: '#a8a4f0', height: 290, top: 'stepped' }),
      highRise({ wall: '#ffc87a', height: 250 }),
    ],
    gate: [palmHouse],
    quarter: [laceHouse('#ff9a8a'), laceHouse('#ffd27a', '#5a9a8a'), laceHouse('#8fc8f0', '#8a6ab8')],
    street: [laceHouse('#a8e0a0', '#5a7ab8'), laceHouse('#f4a8d0'), laceHouse('#ffd27a', '#5a9a8a')],
    giant: [lifeguardTower],
    lawn: [oceanPool],
    square: [koalaTree, koalaTree],
    isle: [harbourLight],
    harbour: [harbourBridge],
    bay: [
      boat({ hull: '#ffffff', trim: '#ff7a3a' }),
      boat({ hull: '#2f80e8', trim: '#ffd23c', sail: '#fff0f8' }),
      surfer,
    ],
  },
  air: [cockatoo, cockatoo],
  boats: [ferry, boat({ trim: '#8a5ae0' }), surfer, surfer, ferry],
  trees: [gumTree, jacaranda, gumTree, palmTree],
  bushes: [hedge('#a4e870', '#4fae58'), flowerBed(['#ff7a5a', '#ffd84a', '#ffffff'])],
  props: [
    [kangaroo, 7],
    [koalaTree, 4],
    [boards, 5],
    [beachUmbrella('#ef4a4a'), 4],
    [beachUmbrella('#2f9ae8', '#ff8ab0'), 4],
  ],
  mark: meadow('#4fa04a', ['#ffffff', '#ffd84a', '#ff9a8a']),
} satisfies MapPlace;
