/** London: the great clock beside the river, when the sun comes out after the rain and the leaves have turned. */
import { meadow } from '../../motifs/maps/marks';
import type { MapPlace } from '../../motifs/maps/place';
import { falling, farHills, farRoofs, farThings, sunbeams, together } from '../../motifs/maps/scenery';
import { boat } from '../../motifs/places/boats';
import { domedHall } from '../../motifs/places/domes';
import { pictured } from '../../motifs/places/landmark';
import {
  clockPalace,
  clockTower,
  drawbridge,
  lostUmbrella,
  postBox,
  pub,
  puddle,
  queue,
  redBus,
  rowHouse,
  royalPalace,
  sentryBox,
  smallGuard,
  telephoneBox,
  walker,
} from '../../motifs/places/london';
import { bigWheel, formalGarden } from '../../motifs/places/parks';
import { lamp, riverBoat } from '../../motifs/places/streets';
import { hedge, tinted } from '../../motifs/places/trees';

const maple = tinted('#f4560e', '#a8240f');
const beech = tinted('#faa800', '#c46a08');
const lime = tinted('#a8c428', '#5f8a20', 140);
const swan = pictured('1f9a2', 55, 55, { afloat: true });

export default {
  seed: 4,
  sky: ['#7aa4dc', '#bcd4ec', '#fff0d4'],
  far: together(
    farHills(['#d4d8c8', '#dcd8a4'], 50),
    farRoofs(['#b4c0d8', '#c4cce0', '#a8a8c4']),
    farThings([[domedHall({ towers: '', wall: '#dfe4ee', dome: '#b4c4dc', bulge: 0.3 }), 0.62, -10, 0.5]]),
  ),
  ground: ['#dce070', '#92a844'],
  road: '#ffe0ba',
  water: { kind: 'river', colours: ['#a8e0f4', '#5fb0e0', '#3f80bc'], shore: 'quay', bank: '#f6dcb4' },
  slots: {
    giant: [clockPalace],
    hill: [bigWheel({ cabins: ['#7fc8f8', '#a8dcff'], legs: '#a8bce0' })],
    gate: [royalPalace],
    summit: [clockTower],
    bank: [drawbridge],
    lawn: [sentryBox, sentryBox],
    street: [
      rowHouse(),
      rowHouse('#fff2dc', '#e8283c'),
      rowHouse('#e88a5a', '#2fa88a'),
      rowHouse('#fff2dc', '#ffb02e'),
    ],
    quarter: [rowHouse('#fff2dc', '#8a5ae0'), pub, rowHouse('#d8694a', '#ffb02e')],
    square: [redBus],
    corner: [telephoneBox, telephoneBox, telephoneBox],
    park: [formalGarden],
    field: [queue],
  },
  air: [lostUmbrella('#ff4f6a'), lostUmbrella('#2fa8c8', '#ffe27a')],
  boats: [riverBoat, boat({ drive: 'engine', hull: '#e8404f' }), swan, swan],
  trees: [maple, beech, lime],
  bushes: [hedge('#c8d850', '#7f9a34'), hedge('#ffb84a', '#d8742a')],
  rows: { farBank: [lamp, beech], nearBank: [], road: [lamp] },
  props: [
    [redBus, 5],
    [telephoneBox, 4],
    [smallGuard, 4],
    [walker('#3f8fe8', '#e8283c'), 3],
    [walker('#ffb02e', '#8a5ae0'), 3],
    [postBox, 3],
    [puddle, 8],
    [pictured('1f43f', 54, 60), 3],
  ],
  mark: meadow('#7f8f34', ['#ff8a3a', '#ffd23c', '#e8503a']),
  veil: together(sunbeams('#fff6d0', 0.3), falling(['#ff9a3a', '#ffd23c', '#e8603a'], 40)),
} satisfies MapPlace;
