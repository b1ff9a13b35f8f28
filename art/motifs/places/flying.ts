/** What moves through the air of more than one place; balloons are in `common.ts`. */
import { small, solid } from '../../lib/light';
import {
  at,
  circle,
  clipped,
  type Drawing,
  down,
  ellipse,
  mirrored,
  path,
  rect,
  stroke,
} from '../../lib/svg';
import { face } from './common';
import { type Landmark, landmark } from './landmark';

/** Gulls that sail on the wind. */
export const gulls = landmark(230, 130, () => {
  const gull = (x: number, y: number, size: number): Drawing => {
    const wing = path(
      'M0 0Q16 -34 62 -36Q92 -36 108 -20Q64 -18 44 2Q20 22 0 16Z',
      down('#ffffff', '#e4eefa'),
    );
    const tip = path('M108 -20Q92 -36 74 -36Q84 -26 80 -18Z', '#5a6a90');
    return at(
      x,
      y,
      size,
      small(wing, mirrored(wing)),
      tip,
      mirrored(tip),
      small(ellipse(0, 7, 14, 17, '#ffffff')),
      path('M-5 10H5L0 20Z', '#ffab2e'),
    );
  };
  return [gull(-36, -66, 0.72), gull(66, -26, 0.46), gull(58, -104, 0.38)];
});

/** It flies to the right, on two floats. */
export const seaplane = (colour = '#ef4a4a', stripe = '#ffffff'): Landmark =>
  landmark(240, 130, () => [
    stroke('M-30 -46L-40 -20M34 -46L44 -20', '#8f9cc0', 6),
    small(path('M-72 -24H70Q92 -22 84 -12Q74 0 54 0H-52Q-72 -4 -72 -24Z', face('#e4ecf8'))),
    small(path('M-112 -104H-84L-64 -72H-104Z', face(colour))),
    solid(path('M-114 -80Q-30 -102 40 -96Q96 -92 100 -68Q96 -44 40 -42Q-40 -44 -114 -80Z', face(colour))),
    path('M-92 -76Q0 -66 99 -72Q98 -62 88 -56Q0 -52 -70 -64Z', stripe),
    path('M14 -95Q50 -98 72 -84L66 -74H14Z', '#8fd4fa'),
    stroke('M40 -95V-74', stripe, 4),
    [-44, -20].map((x) => circle(x, -80, 7, '#8fd4fa')),
    small(rect(-52, -112, 108, 15, stripe, 7)),
    ellipse(106, -70, 5, 34, '#c9d6ec', { opacity: 0.7 }),
    small(circle(102, -70, 8, '#ffcf3a')),
  ]);

/** A striped airship that flies to the left. */
export const airship = (colour = '#ffffff', stripe = '#ef4a6a'): Landmark =>
  landmark(260, 140, () => {
    const hull =
      'M-124 -84C-110 -124 -50 -136 10 -134C70 -132 108 -104 122 -84C108 -62 70 -36 10 -34C-50 -32 -110 -44 -124 -84Z';
    return [
      solid(path('M80 -104L126 -136L118 -84L126 -32L80 -64Z', face(stripe))),
      solid(
        path(hull, face(colour)),
        clipped(hull, path('M-130 -96Q0 -116 130 -92V-74Q0 -58 -130 -76Z', stripe)),
      ),
      stroke('M-92 -106Q-50 -124 20 -122', '#ffffff', 7, { opacity: 0.7 }),
      small(rect(-44, -40, 76, 28, face('#ffcf5a'), 10)),
      [-30, -10, 10].map((x) => rect(x - 3, -33, 13, 11, '#fff6c8', 3)),
    ];
  });
