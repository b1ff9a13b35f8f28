/** Egypt: three pyramids and their guardian in the white light of noon; palms and reeds along the green Nile. */
import { sand } from '../../motifs/maps/marks';
import type { MapPlace } from '../../motifs/maps/place';
import { farHills, farThings, together } from '../../motifs/maps/scenery';
import { boat } from '../../motifs/places/boats';
import { airBalloon } from '../../motifs/places/common';
import { lotusColumns, obelisk, pyramid, pyramids, rockTemple, tent } from '../../motifs/places/egypt';
import { flatHouse } from '../../motifs/places/huts';
import { landmark, pictured } from '../../motifs/places/landmark';
import { marketStall } from '../../motifs/places/streets';
import { boulders, hedge, palmTree, reeds } from '../../motifs/places/trees';

const sandy = { matrix: '1.02 .04 0 0 0  .04 1.04 0 0 0  0 .1 .72 0 0  0 0 0 1 0' };
const camel = pictured('1f42a', 130, 120, sandy);
const farPyramid = landmark(240, 154, () => pyramid(240));

export default {
  seed: 4,
  sky: ['#3fb4f0', '#a8e2f4', '#fff0cf'],
  far: together(
    farThings([
      [farPyramid, 0.3, -14, 1],
      [farPyramid, 0.4, -14, 0.62],
    ]),
    farHills(['#f8dcaa', '#f6d096'], 40),
  ),
  ground: ['#ffe6a8', '#e8b566'],
  water: { kind: 'river', colours: ['#8ff0e6', '#35c4d4', '#1a8fae'], shore: 'meadow', bank: '#a4d452' },
  slots: {
    summit: [pyramids],
    hill: [tent('#3f8fe8')],
    gate: [lotusColumns, obelisk],
    giant: [rockTemple],
    street: [
      flatHouse({ top: 'room' }),
      marketStall('#ef4a4a'),
      flatHouse({ top: '#4fb8e0' }),
      marketStall('#2f8de0'),
    ],
    quarter: [
      flatHouse({ top: '#4fb8e0', wall: '#ffd9b8' }),
      marketStall('#f09a26', ['#c8502a', '#ffd23c', '#e07a2a']),
      flatHouse({ wall: '#fff0d0' }),
      flatHouse({ top: 'room', wall: '#ffdca0' }),
    ],
    bank: [tent()],
    square: [pictured('1f42b', 150, 138, sandy)],
    corner: [tent('#2fa88a'), tent('#f0a02a')],
    park: [lotusColumns],
  },
  air: [
    landmark(172, 232, () => airBalloon('#ff7a3a')),
    landmark(172, 232, () => airBalloon('#2fa8b8', '#fff4dc')),
  ],
  boats: [
    boat({ drive: 'lateen' }),
    boat({ drive: 'lateen', hull: '#8a5aa8', trim: '#ffcf3a' }),
    pictured('1f99b', 90, 60, { afloat: true }),
  ],
  trees: [palmTree],
  bushes: [hedge('#c4dc62', '#7fae42'), boulders('#e2bf86')],
  woods: 0.7,
  rows: { farBank: [palmTree, reeds], nearBank: [reeds, hedge('#c4dc62', '#7fae42')] },
  props: [
    [camel, 5],
    [boulders('#e2bf86'), 7],
    [pictured('1f3fa', 52, 76), 3],
  ],
  mark: sand('#f6cf86'),
} satisfies MapPlace;
