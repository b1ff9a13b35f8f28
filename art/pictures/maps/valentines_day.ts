/** Valentine's Day: sunrise above the clouds, where a castle keeps its gate open and paper hearts rain. */
import { at, circle, type Drawing, path, stroke, turned } from '../../lib/svg';
import type { MapPlace, Scenery } from '../../motifs/maps/place';
import { farHills, farThings, rainbow, sun, together } from '../../motifs/maps/scenery';
import { airBalloon } from '../../motifs/places/common';
import { lake } from '../../motifs/places/lakes';
import { landmark, pictured } from '../../motifs/places/landmark';
import { carousel, fountain, roses } from '../../motifs/places/parks';
import { flowerStall } from '../../motifs/places/streets';
import { pinkTree } from '../../motifs/places/trees';
import {
  cloudCastle,
  heartBalloon,
  heartShape,
  heartTree,
  lovePost,
  paperBoat,
  roseArch,
  roseGarden,
  rowingHeart,
  swanBoat,
  sweetheartHouse,
  whiteRabbit,
} from '../../motifs/places/valentines_day';

const colours = ['#ff6a94', '#ffffff', '#ff9ac0', '#ffd26a'] as const;

const paperHearts: Scenery = ({ width, height, random }) =>
  Array.from({ length: (110 * width) / 1920 }, (_, i) =>
    at(
      random() * width,
      random() * height,
      1,
      turned(random() * 80 - 40, path(heartShape(6 + random() * 7), colours[i % 4], { opacity: 0.85 })),
    ),
  );

/** Curls of cloud, tiny hearts and sparkles. */
const mark = (kind: number): Drawing => {
  if (kind < 0.5)
    return stroke('M-24 0q10 -14 22 -4q4 -12 16 -6q10 2 10 10', kind < 0.25 ? '#ffffff' : '#ffb0d0', 5, {
      opacity: 0.8,
    });
  if (kind < 0.8) return path(heartShape(8), kind < 0.65 ? '#ff8ab4' : '#ffffff', { opacity: 0.8 });
  return circle(0, 0, 4, '#ffe27a');
};

const swanOnLand = pictured('1f9a2', 72, 72);
const swan = pictured('1f9a2', 64, 64, { afloat: true });

export default {
  seed: 3,
  sky: ['#ff8ab8', '#ffb8c8', '#fff0d8'],
  heaven: together(sun(0.5, '#fff2b0', 70), rainbow(0.12, 0.88)),
  far: together(
    farHills(['#ffd8e4', '#ffe4ee'], 70),
    farThings(
      [
        [heartTree(), 0.12, 30, 0.5],
        [heartTree('#ff9a8a'), 0.16, 26, 0.4],
        [heartTree('#ff8ac0'), 0.86, 30, 0.5],
      ],
      0.75,
    ),
  ),
  ground: ['#ffffff', '#ffb4d0'],
  relief: 'clouds',
  road: '#ffd98a',
  paving: '#ffe4b8',
  water: {
    kind: 'river',
    colours: ['#e0fbff', '#9adcff', '#6ab8f4'],
    shore: 'beach',
    bank: '#ffd4e6',
    hasFalls: true,
  },
  slots: {
    summit: [cloudCastle],
    hill: [roseArch],
    gate: [lovePost],
    giant: [carousel],
    street: [
      sweetheartHouse('#ff6a9a'),
      flowerStall('#f0457a'),
      sweetheartHouse('#b07af0'),
      sweetheartHouse('#ff9a6a'),
    ],
    quarter: [
      sweetheartHouse('#ff9a6a'),
      sweetheartHouse('#ff6a9a', '#fff0e0'),
      flowerStall('#9a6af0'),
      sweetheartHouse('#5fc4e8'),
    ],
    bank: [sweetheartHouse('#b07af0')],
    lawn: [heartTree('#ff5a7a')],
    square: [fountain],
    corner: [roseGarden],
    park: [lake({ water: '#8fdcff', bank: '#ffffff', width: 260, on: swan.draw() })],
  },
  air: [heartBalloon(), landmark(172, 232, () => airBalloon('#b07af0', '#ffe0f0'))],
  boats: [swanBoat, paperBoat(), rowingHeart, swanBoat, paperBoat('#ffd26a')],
  trees: [heartTree(), heartTree('#ff5a7a'), pinkTree, heartTree('#c88af0')],
  bushes: [roses, roses],
  woods: 0.8,
  props: [
    [whiteRabbit, 6],
    [roseGarden, 3],
    [pictured('1f9f8', 66, 72), 5],
    [pictured('1f490', 62, 66), 6],
    [swanOnLand, 4],
  ],
  mark,
  veil: paperHearts,
} satisfies MapPlace;
