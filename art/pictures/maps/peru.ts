/** Peru: the stone city on its terraces, below a sharp peak in the thin clear light of noon. */
import { meadow } from '../../motifs/maps/marks';
import type { MapPlace } from '../../motifs/maps/place';
import { farPeaks } from '../../motifs/maps/scenery';
import { pictured } from '../../motifs/places/landmark';
import { llama, weaver } from '../../motifs/places/llamas';
import {
  clayHouse,
  condor,
  pinkChurch,
  quinoa,
  rainbowMountain,
  reedLake,
  ringFields,
  ropeBridge,
  stoneCity,
  sunGate,
} from '../../motifs/places/peru';
import { marketStall } from '../../motifs/places/streets';
import { boulders, cactus, hedge, tinted } from '../../motifs/places/trees';

const willow = tinted('#b4dc3c', '#4f9a34');
const jacaranda = tinted('#c08cff', '#7a3ad8', 134);

export default {
  seed: 6,
  sky: ['#1f80e4', '#62b8f6', '#d8f4ff'],
  far: farPeaks('#9ab0dc', '#ffffff', 170),
  ground: ['#c8ec68', '#6fae3c'],
  road: '#ffe2b0',
  slots: {
    summit: [stoneCity],
    hill: [sunGate],
    gate: [pinkChurch],
    giant: [rainbowMountain],
    street: [ropeBridge],
    quarter: [
      clayHouse(),
      weaver,
      clayHouse('#ffe2a0', '#e8503c'),
      marketStall('#ff4f8a', ['#ffb02e', '#e8404f', '#8a4ae0', '#8fcf4a']),
    ],
    bank: [clayHouse('#ffd8b8', '#2fa88a')],
    square: [reedLake],
    corner: [ringFields()],
    lawn: [weaver],
    park: [ringFields(230)],
  },
  air: [condor, condor],
  trees: [willow, jacaranda],
  bushes: [quinoa, hedge('#a4dc50', '#5f9f38')],
  rows: { road: [quinoa] },
  props: [
    [llama, 8],
    [boulders('#d8c8b0'), 5],
    [cactus, 4],
    [pictured('1f33b', 60, 84), 3],
  ],
  mark: meadow('#5f9a30', ['#ff5a8a', '#ffd23c', '#ffffff']),
} satisfies MapPlace;
