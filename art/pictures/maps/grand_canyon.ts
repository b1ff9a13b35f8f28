/** The Grand Canyon when the sun is low: red stone in layers, a green river, and a town that still looks for gold. */
import { sand } from '../../motifs/maps/marks';
import type { MapPlace } from '../../motifs/maps/place';
import { farHills, farThings, together } from '../../motifs/maps/scenery';
import {
  bootShop,
  butte,
  buttes,
  camp,
  corral,
  coveredWagon,
  eagle,
  goldMine,
  raft,
  rockArch,
  sheriff,
  skywalk,
  smithy,
  steamTrain,
  tumbleweed,
  waterTower,
} from '../../motifs/places/grand_canyon';
import { pictured } from '../../motifs/places/landmark';
import { boulders, cactus, hedge, tinted } from '../../motifs/places/trees';

const juniper = tinted('#5f9a30', '#2a6a3c', 130);
const aspen = tinted('#ffc42e', '#d8861a', 134);

export default {
  seed: 5,
  sky: ['#3f94ec', '#9accf4', '#ffe0b0'],
  far: together(
    farThings(
      [
        [butte(300, 210, 2), 0.1, -14, 1],
        [butte(260, 170, 4), 0.3, -14, 0.9],
        [butte(340, 200, 6), 0.54, -14, 0.8],
        [butte(300, 220, 7), 0.8, -14, 0.9],
        [butte(260, 170, 9), 0.97, -14, 1],
      ],
      0.55,
    ),
    farHills(['#f8b088', '#f49a6a'], 40),
  ),
  ground: ['#ffb070', '#d85c38'],
  road: '#ffe8c8',
  water: { kind: 'river', colours: ['#a4f8d0', '#3fcfa8', '#1a9a94'], shore: 'cliff', bank: '#f0a068' },
  slots: {
    giant: [skywalk],
    hill: [buttes],
    gate: [rockArch],
    summit: [butte(240, 240, 5)],
    bank: [sheriff, bootShop, smithy],
    lawn: [camp],
    street: [steamTrain],
    quarter: [goldMine],
    square: [waterTower],
    corner: [coveredWagon],
    park: [corral],
    field: [camp],
  },
  air: [eagle, eagle],
  boats: [raft, raft, raft],
  trees: [cactus, juniper, cactus, aspen],
  bushes: [boulders('#f09a64'), hedge('#b4cc6a', '#6f9a50')],
  woods: 0.8,
  rows: { farBank: [juniper, boulders('#f09a64')], nearBank: [] },
  props: [
    [butte(230, 190, 3), 3],
    [butte(190, 220, 6), 3],
    [pictured('1f9ac', 100, 90), 6],
    [pictured('1f98e', 54, 62), 4],
    [tumbleweed, 5],
    [coveredWagon, 1],
  ],
  mark: sand('#f49a5c', '#8f9a3a'),
} satisfies MapPlace;
