/** Morocco: the blue gate of the old town at sunset, with its bazaar, its dyers, and goats in the trees. */
import { sand } from '../../motifs/maps/marks';
import type { MapPlace } from '../../motifs/maps/place';
import { farHills, farThings, sun, together } from '../../motifs/maps/scenery';
import { carpetShop, lampShop, slipperShop } from '../../motifs/places/bazaar';
import { tent } from '../../motifs/places/egypt';
import { flatHouse } from '../../motifs/places/huts';
import {
  blueTown,
  donkey,
  dyeVats,
  flyingCarpet,
  goatTree,
  mudCastle,
  orangeTree,
  pots,
  squareMinaret,
  stork,
  tileFountain,
  tileGate,
} from '../../motifs/places/morocco';
import { lamp, marketStall } from '../../motifs/places/streets';
import { boulders, cactus, cypress, hedge, palmTree } from '../../motifs/places/trees';

export default {
  seed: 4,
  sky: ['#ff8a5a', '#ffb070', '#ffe6a4'],
  far: together(
    sun(0.5, '#fff0a0', 100),
    farHills(['#f0a07a', '#f4b486', '#f8c08a'], 110),
    farThings([
      [squareMinaret, 0.1, 4, 0.4],
      [palmTree, 0.13, 0, 0.5],
      [palmTree, 0.92, 6, 0.5],
      [palmTree, 0.95, 2, 0.4],
    ]),
  ),
  ground: ['#ffc274', '#e2703c'],
  road: '#ffe4b8',
  slots: {
    summit: [tileGate],
    hill: [blueTown],
    street: [
      carpetShop,
      lampShop,
      slipperShop,
      marketStall('#ff8a3a', ['#e8283c', '#ffc02e', '#d8742a', '#8fae3a']),
    ],
    quarter: [mudCastle],
    park: [dyeVats],
    gate: [goatTree],
    giant: [squareMinaret, flatHouse({ wall: '#ffd0a0', top: '#2fa878' })],
    corner: [flatHouse({ wall: '#ffe0b8', top: 'room', awning: '#2f7ae0' })],
    square: [tileFountain],
    lawn: [flatHouse({ wall: '#ffb88a', top: '#2f7ae0' })],
    field: [tent('#2f7ae0'), tent('#e8404f')],
  },
  air: [flyingCarpet, stork],
  trees: [palmTree, orangeTree, cypress],
  bushes: [hedge('#b4cc5a', '#6f9440'), boulders('#e8a070')],
  woods: 1.1,
  rows: { road: [lamp] },
  props: [
    [donkey, 6],
    [pots, 6],
    [cactus, 4],
    [boulders('#e8a070'), 4],
  ],
  mark: sand('#f4a25c', '#a89a3a'),
} satisfies MapPlace;
