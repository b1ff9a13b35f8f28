/** Spain: the last evening of the journey is golden, and the whole country is out in the street. */
import { circle, polar } from '../../lib/svg';
import { meadow } from '../../motifs/maps/marks';
import type { MapPlace, Scenery } from '../../motifs/maps/place';
import { falling, farHills, farThings, sun, together } from '../../motifs/maps/scenery';
import { castle } from '../../motifs/places/castles';
import { pictured } from '../../motifs/places/landmark';
import { fountain } from '../../motifs/places/parks';
import {
  danceFloor,
  fanBalloon,
  orangeTree,
  patioHouse,
  spiredChurch,
  sunflowers,
  tiledLizard,
  villageFeast,
  windmill,
} from '../../motifs/places/spain';
import { marketStall } from '../../motifs/places/streets';
import { cypress, hedge, oliveTree, tinted } from '../../motifs/places/trees';

/** Bursts of sparks above the horizon. */
const fireworks: Scenery = ({ width }) =>
  (
    [
      [0.14, 150, 84, '#ffffff'],
      [0.34, 250, 52, '#fff27a'],
      [0.62, 130, 74, '#ffe0f0'],
      [0.9, 210, 70, '#fff27a'],
    ] as const
  ).map(([share, y, r, colour]) =>
    Array.from({ length: 42 }, (_, i) => {
      const reach = r * (0.34 + 0.33 * (i % 3));
      return circle(
        ...polar((i * 360) / 14 + (i % 3) * 9, reach, width * share, y),
        2 + (i % 3) * 1.3,
        colour,
      );
    }),
  );

export default {
  seed: 4,
  sky: ['#f0607a', '#ff9a6a', '#ffd76a'],
  heaven: together(sun(0.5, '#fff0a0', 90), fireworks),
  far: together(
    farHills(['#f0a070', '#f4b468'], 76),
    farThings(
      [
        [windmill, 0.1, 26, 0.24],
        [windmill, 0.16, 34, 0.26],
        [windmill, 0.82, 34, 0.24],
        [windmill, 0.88, 40, 0.28],
      ],
      0.8,
    ),
  ),
  ground: ['#ffe07a', '#d89a3a'],
  road: '#fff0d8',
  paving: '#f8c8a0',
  slots: {
    summit: [spiredChurch],
    hill: [windmill],
    gate: [tiledLizard],
    giant: [castle({ wall: '#f4dcc0', roof: '#3f7ad0', flag: '#ffd23c', window: '#6a4a8a' })],
    street: [
      patioHouse('#3f8fe0', true),
      marketStall('#ef4a4a', ['#ff9a2a', '#ffd23c', '#ff5a5e']),
      patioHouse('#2f9a6a'),
      patioHouse('#e8503c', true),
    ],
    quarter: [
      patioHouse('#2f9a6a', true),
      patioHouse('#e8503c'),
      marketStall('#f0a02a', ['#ff5a5e', '#8fdc5a', '#ffffff']),
      patioHouse('#3f8fe0', true),
    ],
    bank: [danceFloor],
    lawn: [windmill],
    square: [fountain],
    corner: [villageFeast],
    park: [sunflowers, sunflowers],
  },
  air: [fanBalloon('#f0405a'), fanBalloon('#ffb02a')],
  trees: [orangeTree, oliveTree, cypress, tinted('#ff8ac0', '#d83a88')],
  bushes: [hedge('#b4e070', '#6fa848'), hedge('#ff8ab0', '#e0406a')],
  props: [
    [pictured('1f402', 108, 92), 6],
    [pictured('1f483', 74, 104), 5],
    [sunflowers, 10],
    [pictured('1f98e', 62, 56), 2],
    [fountain, 2],
    [pictured('1facf', 88, 88), 3],
  ],
  mark: meadow('#b08a2a', ['#ff5a5e', '#ffffff', '#ff8a3a']),
  veil: falling(['#ff5a6e', '#fff27a', '#ffffff', '#ff8a3a', '#5fc8f0'], 130),
} satisfies MapPlace;
