/** Rio de Janeiro: the statue with open arms above green hills, blue water and every colour there is. */
import { meadow } from '../../motifs/maps/marks';
import type { MapPlace } from '../../motifs/maps/place';
import { farHills, farSea, farThings, together } from '../../motifs/maps/scenery';
import { boat } from '../../motifs/places/boats';
import { highRise } from '../../motifs/places/high_rises';
import { pictured } from '../../motifs/places/landmark';
import {
  carnivalFloat,
  coconutCart,
  dancer,
  hangGlider,
  paintedHill,
  parasol,
  promenade,
  stadium,
  statueHill,
  sugarLoaf,
  toucan,
  tramArches,
} from '../../motifs/places/rio';
import { rock } from '../../motifs/places/rocks';
import { bananaPlant, fern, hedge, palmTree, tallPalm, tinted } from '../../motifs/places/trees';

const goldenTree = tinted('#ffc400', '#e08a00', 140);
const flameTree = tinted('#ff3a4a', '#b81438', 134);
const farRock = rock({ shape: 'peak', colour: '#a8c8d8', grass: '#8fd0b4', width: 300, height: 240 });

const hotel = (wall: string, height: number, top: 'flat' | 'round' | 'slant') =>
  highRise({ wall, height, top, width: 94, window: '#7fc0ec', trim: '#ff8a5a' });

export default {
  seed: 6,
  sky: ['#14a4ec', '#74d8fa', '#dcfff4'],
  far: together(
    farSea('#a4f0f4', '#3fb8f0'),
    farThings([
      [sugarLoaf, 0.2, -22, 0.44],
      [farRock, 0.86, -24, 0.4],
    ]),
    farHills(['#8fdcc0', '#8fe08a'], 26),
  ),
  ground: ['#a4f06a', '#2fa858'],
  road: '#fff0c8',
  water: { kind: 'river', colours: ['#a4fbf0', '#2fc8f0', '#1a8ae0'], shore: 'beach', bank: '#fff2c0' },
  slots: {
    summit: [statueHill],
    hill: [hotel('#fff2dc', 250, 'round'), hotel('#ffb8c8', 310, 'flat'), hotel('#a8e4f8', 270, 'slant')],
    gate: [tramArches],
    giant: [sugarLoaf],
    street: [stadium],
    quarter: [paintedHill],
    bank: [carnivalFloat],
    square: [coconutCart, coconutCart],
    corner: [promenade],
    lawn: [tallPalm()],
    park: [promenade],
  },
  air: [hangGlider('#ff4f6a', '#ffd23c'), hangGlider('#8a4ae0', '#4ae0c8')],
  boats: [
    boat({ hull: '#ffffff', trim: '#ff8a3a' }),
    boat({ drive: 'engine', hull: '#ff5a6a' }),
    boat({ hull: '#ffd23c', trim: '#2f7ae0' }),
  ],
  trees: [palmTree, goldenTree, bananaPlant, flameTree],
  bushes: [fern, hedge('#8fe068', '#2f9a50')],
  rows: {
    nearBank: [parasol('#ff5a6a'), parasol('#ffc02e', '#ff8a3a'), parasol('#3fb8f0')],
    farBank: [palmTree],
  },
  props: [
    [toucan, 5],
    [dancer, 6],
    [pictured('26bd', 44, 44), 4],
    [coconutCart, 3],
    [pictured('1f33a', 56, 56), 4],
  ],
  mark: meadow('#1f8a44', ['#ff5a8a', '#ffe04a', '#ffffff']),
} satisfies MapPlace;
