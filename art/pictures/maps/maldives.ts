/** The Maldives: noon above a lagoon, and a pier from island to island. */
import { waves } from '../../motifs/maps/marks';
import type { MapPlace } from '../../motifs/maps/place';
import { farSea, farThings, together } from '../../motifs/maps/scenery';
import { boat } from '../../motifs/places/boats';
import { gulls, seaplane } from '../../motifs/places/flying';
import { pictured } from '../../motifs/places/landmark';
import {
  atoll,
  coralGarden,
  coralLight,
  manta,
  rubberFlamingo,
  seaHammock,
  seaPavilion,
  starfish,
  waterVilla,
} from '../../motifs/places/maldives';
import { beachUmbrella } from '../../motifs/places/sydney';
import { bananaPlant, fern, hedge, palmTree, tallPalm } from '../../motifs/places/trees';

const swimming = (code: string, width: number, height: number) =>
  pictured(code, width, height, { afloat: true });

export default {
  seed: 2,
  sky: ['#2f9cf4', '#84d4fa', '#d8f8ff'],
  far: together(
    farSea('#5fe0e8', '#2fa8e4', 30),
    farThings(
      [
        [tallPalm(300), 0.16, -4, 0.3],
        [tallPalm(260, -40), 0.19, -4, 0.28],
        [tallPalm(280, -30), 0.8, -4, 0.3],
        [tallPalm(320), 0.84, -4, 0.3],
      ],
      0.8,
    ),
  ),
  ground: ['#86f6f0', '#1c9aec'],
  hasPlanks: true,
  water: {
    kind: 'lagoon',
    colours: ['#a4fff0', '#3fc8f0', '#1c86ec'],
    shore: 'beach',
    bank: '#fff0c4',
  },
  slots: {
    giant: [coralLight],
    hill: [seaPavilion],
    gate: [waterVilla('#ffb02e'), waterVilla('#ff6f7a', '#ff9a3a')],
    summit: [waterVilla('#8a6af0')],
    bank: [waterVilla('#ff6f7a'), waterVilla('#8a6af0', '#ffd23c'), waterVilla('#3fb86a')],
    lawn: [seaHammock],
    street: [waterVilla('#3fb86a'), waterVilla('#ff6f7a', '#ff7ab0'), waterVilla('#ffb02e')],
    quarter: [waterVilla('#8a6af0', '#ffd23c'), waterVilla('#ff6f7a')],
    square: [beachUmbrella('#ff5a6e')],
    corner: [rubberFlamingo],
    park: [atoll],
    field: [coralGarden],
  },
  air: [seaplane('#ff5a5e'), gulls],
  boats: [
    boat({ drive: 'lateen', hull: '#ffffff', trim: '#2fa8d0' }),
    swimming('1f42c', 96, 90),
    boat({ drive: 'lateen', hull: '#e8905a', trim: '#ffd23c' }),
    manta,
  ],
  trees: [palmTree, tallPalm(130, 16), bananaPlant],
  bushes: [hedge('#a4e870', '#4fae58'), fern, starfish],
  props: [
    [coralGarden, 8],
    [swimming('1f422', 84, 66), 6],
    [manta, 5],
    [rubberFlamingo, 3],
    [swimming('1f420', 58, 56), 7],
    [swimming('1f42c', 92, 86), 4],
    [swimming('1f419', 66, 66), 2],
  ],
  mark: waves,
} satisfies MapPlace;
