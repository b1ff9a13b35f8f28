/** Niagara: the great bow of water with a rainbow in its spray, among woods that are fresh from the rain. */
import { meadow } from '../../motifs/maps/marks';
import type { MapPlace } from '../../motifs/maps/place';
import { farHills, farThings, together } from '../../motifs/maps/scenery';
import { boat } from '../../motifs/places/boats';
import { archBridge } from '../../motifs/places/bridges';
import { seaplane } from '../../motifs/places/flying';
import { logCabin } from '../../motifs/places/huts';
import { pictured } from '../../motifs/places/landmark';
import { beaverPond, camp, greatFalls, lookoutTower, waterMill } from '../../motifs/places/niagara';
import { flowerBed } from '../../motifs/places/parks';
import { marketStall } from '../../motifs/places/streets';
import { boulders, darkFir, greenTree, hedge, reeds, tinted } from '../../motifs/places/trees';

const maple = tinted('#ff7a3a', '#d02a2c');
const furry = { matrix: '1.14 .1 0 0 .04  .06 1.1 0 0 .03  0 .02 1 0 .01  0 0 0 1 0' };

export default {
  seed: 9,
  sky: ['#3fa8f4', '#8ad4fa', '#eafcff'],
  far: together(
    farHills(['#a4dcd4', '#84cc94'], 64),
    farThings(
      [0.04, 0.1, 0.17, 0.29, 0.36, 0.48, 0.57, 0.66, 0.74, 0.9, 0.97].map(
        (share, i) => [darkFir, share, -34, 0.42 + (i % 3) * 0.12] as const,
      ),
    ),
  ),
  ground: ['#9ce470', '#3fa45c'],
  water: {
    kind: 'river',
    colours: ['#b4f6f8', '#4cc8f0', '#1f90d8'],
    shore: 'meadow',
    bank: '#c4ec84',
    hasFalls: true,
  },
  slots: {
    summit: [greatFalls],
    hill: [lookoutTower],
    gate: [archBridge({ colour: '#5fa8a0', width: 400, height: 200 })],
    giant: [waterMill],
    street: [
      logCabin(),
      logCabin('#d8504a'),
      marketStall('#2f8de0', ['#e8404f', '#8fcf4a', '#ff9a2a', '#b04a8a']),
      logCabin('#3f7fd0'),
    ],
    quarter: [logCabin('#d8504a'), logCabin(), logCabin('#f0a030')],
    bank: [camp],
    lawn: [pictured('1f43f', 100, 104, furry)],
    square: [camp],
    corner: [beaverPond],
    park: [boulders('#c8ccd4')],
  },
  air: [seaplane(), seaplane('#ffc23a', '#2f7fe8')],
  boats: [
    boat({ drive: 'engine', hull: '#ffffff', trim: '#2f7fe8' }),
    boat({ drive: 'oar', hull: '#e8604a' }),
    pictured('1f986', 60, 56, { afloat: true }),
    boat({ drive: 'oar', hull: '#2fa87a' }),
    pictured('1f986', 60, 56, { afloat: true }),
  ],
  trees: [darkFir, darkFir, greenTree, maple],
  bushes: [hedge(), boulders('#c8ccd4')],
  rows: { farBank: [darkFir, reeds], nearBank: [reeds, boulders('#c8ccd4')] },
  props: [
    [pictured('1f9ab', 92, 78, furry), 5],
    [pictured('1f43f', 74, 78, furry), 6],
    [flowerBed(['#ffffff', '#ffd84a', '#ff8fb0']), 5],
    [pictured('1fab5', 50, 60), 4],
  ],
  mark: meadow('#3a9a48', ['#ffffff', '#ffe04a', '#ff9a8a']),
} satisfies MapPlace;
