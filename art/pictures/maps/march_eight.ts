/** Spring: tulips in stripes along the river, glass halls full of blossoms, and everybody is building a nest. */
import { meadow } from '../../motifs/maps/marks';
import type { MapPlace } from '../../motifs/maps/place';
import { falling, farHills, farThings, together } from '../../motifs/maps/scenery';
import { lake } from '../../motifs/places/lakes';
import { pictured } from '../../motifs/places/landmark';
import { fountain } from '../../motifs/places/parks';
import {
  birdHome,
  birdTree,
  glassPalace,
  hiveHouse,
  pavilion,
  showerCan,
  tulipBalloon,
  tulipBarge,
  tulipField,
  tulips,
} from '../../motifs/places/spring';
import { flowerStall } from '../../motifs/places/streets';
import { greenTree, pinkTree, tinted } from '../../motifs/places/trees';
import { whiteRabbit } from '../../motifs/places/valentines_day';

/** For butterflies, which are red by themselves. */
const violet = { matrix: '.55 .4 .2 0 .08  .12 .9 .2 0 .08  1 .1 .2 0 .14  0 0 0 1 0' };
const duck = pictured('1f986', 60, 54, { afloat: true });
const whiteTree = tinted('#ffe8f2', '#f0a8c4', 140);
const pinkField = tulipField(['#ff5a8a', '#ff9ac0', '#ffffff']);
const sunnyField = tulipField(['#ffd23c', '#ff9a4a', '#ff5a4a']);

export default {
  seed: 5,
  sky: ['#6ac8f8', '#b4ecfc', '#fffbe0'],
  far: together(
    farHills(['#ffc0d8', '#ffe88a', '#c4ec8a'], 84),
    farThings([
      [glassPalace, 0.14, 18, 0.2],
      [birdTree, 0.86, 10, 0.24],
    ]),
  ),
  ground: ['#d4f884', '#8fd45a'],
  water: { kind: 'river', colours: ['#a4f0fc', '#5accf4', '#2f9ade'], shore: 'meadow', bank: '#b4ec6a' },
  slots: {
    giant: [glassPalace],
    hill: [birdTree],
    gate: [pavilion],
    summit: [glassPalace],
    bank: [hiveHouse(), hiveHouse('#3f9ae0'), hiveHouse('#8a5ae0')],
    lawn: [showerCan],
    street: [flowerStall('#f0457a'), flowerStall('#f0a02a'), flowerStall('#3f9ae0'), flowerStall('#8a5ae0')],
    quarter: [birdHome('#4aa8f0'), birdHome('#f0506a'), birdHome('#ffb02e')],
    square: [fountain],
    corner: [showerCan],
    park: [lake({ water: '#7fdcf8', bank: '#c4f07a', width: 380, on: [duck.draw()] })],
    field: [pinkField],
  },
  air: [tulipBalloon('#ff5a8a'), pictured('1f98b', 150, 132, violet)],
  boats: [tulipBarge, duck, tulipBarge, duck, duck],
  trees: [pinkTree, whiteTree, greenTree],
  bushes: [tulips('#ff5a8a'), tulips('#ffd23c'), tulips('#ff5a4a'), tulips('#b07af0')],
  woods: 0.55,
  rows: { nearBank: [tulips('#ff5a8a'), tulips('#ffd23c')], farBank: [pinkTree] },
  props: [
    [pinkField, 7],
    [sunnyField, 7],
    [whiteRabbit, 5],
    [pictured('1f98b', 62, 56, violet), 6],
    [pictured('1f41d', 46, 42), 6],
    [pictured('1f423', 48, 50), 5],
    [pictured('1faba', 60, 52), 3],
  ],
  mark: meadow('#5fb03a', ['#ffffff', '#ffe04a', '#ff8fb0']),
  veil: falling(['#ff9ac0', '#ffffff', '#ffd4e4'], 90),
} satisfies MapPlace;
