/** Japan: the snowy cone in the pink light of dawn, cherry trees in bloom, and a red gate in the bay. */

import { at } from '../../lib/svg';
import { meadow } from '../../motifs/maps/marks';
import type { MapPlace } from '../../motifs/maps/place';
import { falling, farHills, farSea, sun, together } from '../../motifs/maps/scenery';
import { boat } from '../../motifs/places/boats';
import { pagoda } from '../../motifs/places/castles';
import { cloud } from '../../motifs/places/common';
import {
  bulletTrain,
  carpStreamers,
  crane,
  deer,
  gardenBridge,
  hotSpring,
  inn,
  sacredCone,
  stoneLantern,
  waterGate,
} from '../../motifs/places/japan';
import { hedge, pinkTree, tinted, umbrellaPine } from '../../motifs/places/trees';

const maple = tinted('#ff7a4a', '#d8363a');
const paleTree = tinted('#ffc4de', '#ea88b8', 140);

export default {
  seed: 6,
  sky: ['#f590bc', '#ffc4d0', '#fff0d8'],
  heaven: together(sun(0.36, '#ffd8c0', 150), ({ width }) =>
    [
      [0.14, 210, 0.8],
      [0.52, 180, 0.6],
      [0.86, 280, 0.9],
      [0.66, 320, 0.45],
    ].map(([share = 0, y = 0, size = 1]) => at(width * share, y, size, cloud('#fff2f6'))),
  ),
  far: together(farSea('#9fe0f0', '#8fb4ec'), farHills(['#c8b0e8', '#c4dcc0'], 54)),
  ground: ['#d0f48c', '#84cc6c'],
  road: '#ffe4d8',
  water: { kind: 'sea', colours: ['#a4f4f0', '#58cdf0', '#3f9ae4'], shore: 'beach', bank: '#fff0dc' },
  slots: {
    summit: [sacredCone],
    hill: [
      inn(),
      pagoda({ floors: 3, base: 80, roof: '#4f8fb0', wall: '#ffffff', width: 220, trim: '#c9a24a' }),
      inn('#c83a5a', '#5f9a90'),
    ],
    gate: [bulletTrain],
    quarter: [inn('#c83a5a'), inn('#3f5fc8', '#8a6ab0'), inn('#2f9a7a', '#5f9a90')],
    street: [inn('#2f9a7a', '#8a6ab0'), inn()],
    giant: [carpStreamers],
    lawn: [gardenBridge],
    square: [hotSpring],
    isle: [pagoda({ floors: 4, roof: '#ee5a44', wall: '#fffaf0' })],
    harbour: [waterGate],
    bay: [
      boat({ hull: '#e8604a', trim: '#ffffff' }),
      boat({ drive: 'lateen', hull: '#5a6aa8', trim: '#ffd34a', sail: '#ffe0e8' }),
    ],
  },
  air: [crane, crane],
  boats: [
    boat({ drive: 'engine', hull: '#ffffff', trim: '#ee4a4a' }),
    boat({ drive: 'oar', hull: '#c8783c', trim: '#ee4a4a' }),
    boat({ drive: 'oar', hull: '#5a6aa8' }),
  ],
  trees: [pinkTree, pinkTree, paleTree, maple, umbrellaPine],
  bushes: [hedge('#ffc0da', '#f486b4'), hedge('#a4e07c', '#58ac58')],
  woods: 1.2,
  rows: { road: [stoneLantern] },
  props: [
    [deer, 7],
    [carpStreamers, 4],
    [stoneLantern, 4],
  ],
  mark: meadow('#5fb050', ['#ffffff', '#ff9cc4', '#ffd0e2']),
  veil: falling(['#ffb4d2', '#ffffff', '#ffd4e4'], 130),
} satisfies MapPlace;
