/** Stonehenge: the sun of midsummer rises between the stones, and dew lies on the downs. */
import { meadow } from '../../motifs/maps/marks';
import type { MapPlace } from '../../motifs/maps/place';
import { farHills, mist, sun, together } from '../../motifs/maps/scenery';
import { lake } from '../../motifs/places/lakes';
import { pictured } from '../../motifs/places/landmark';
import { flowerBed } from '../../motifs/places/parks';
import {
  barnOwl,
  barrows,
  chalkHorse,
  cornRings,
  glowingStone,
  maypole,
  menhirs,
  oldOak,
  stoneRing,
  thatchedCottage,
} from '../../motifs/places/stonehenge';
import { fern, greenTree, hedge, tinted } from '../../motifs/places/trees';

const rowan = tinted('#3fb878', '#1a7a70');
const hawthorn = tinted('#ffa8dc', '#b06ad8', 128);
const sheep = pictured('1f411', 82, 84, {
  matrix: '1.1 .08 0 0 .06  .06 1.1 0 0 .06  .04 .06 .98 0 .06  0 0 0 1 0',
});
const heather = flowerBed(['#c48cff', '#ff9ad8', '#ffffff']);

export default {
  seed: 4,
  sky: ['#7474dc', '#c490e0', '#ffb48c', '#ffe8a4'],
  far: together(sun(0.47, '#ffe88a', 70), farHills(['#b49ad8', '#a8b4c8', '#a4d4ac'], 90)),
  ground: ['#c0f4a8', '#4fae90'],
  road: '#fff0d8',
  slots: {
    summit: [stoneRing],
    hill: [barrows],
    gate: [maypole],
    giant: [oldOak],
    street: [
      thatchedCottage('#fff6e4', '#3f8fb0'),
      thatchedCottage('#ffe0d0', '#8a5ac8'),
      thatchedCottage('#f0f0ff', '#e0607a'),
    ],
    quarter: [chalkHorse],
    bank: [thatchedCottage('#ffe8c0', '#4a9a6a')],
    lawn: [glowingStone],
    square: [barrows],
    corner: [cornRings],
    park: [lake({ water: '#8fc8f4', bank: '#d0f0b0', width: 300 })],
  },
  air: [barnOwl, barnOwl],
  trees: [greenTree, rowan, hawthorn],
  bushes: [fern, heather, hedge('#84dc94', '#3f9a84')],
  woods: 0.9,
  props: [
    [sheep, 10],
    [pictured('1f994', 60, 48), 5],
    [pictured('1f9a1', 76, 46), 4],
    [pictured('1f407', 54, 60), 4],
    [menhirs, 6],
    [pictured('1f344', 44, 48), 5],
  ],
  mark: meadow('#3f9a78', ['#ffffff', '#ffe04a', '#d8a4ff']),
  veil: mist('#fff4e8', 0.28),
} satisfies MapPlace;
