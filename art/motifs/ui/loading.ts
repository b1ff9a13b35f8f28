/** The game's logo and the plates of the loading screen, centred on 0, 0. */
import { blur } from '../../lib/light';
import { bluePlate, panelFace } from '../../lib/palette';
import { at, circle, clipped, type Drawing, down, path, rect, starPath, stroke, turned } from '../../lib/svg';
import { icon } from './widgets/icons';
import { lettering, sunGold } from './widgets/lettering';
import { boxShadow, framed, trough } from './widgets/surfaces';

// Logo -------------------------------------------------------------------------------------------

const wave = (y: number, height: number, colours: readonly string[]): Drawing =>
  path(
    `M-420 ${y}q52 ${-height} 105 0t105 0t105 0t105 0t105 0t105 0t105 0t105 0V260H-420Z`,
    down(...colours),
  );

/** The name on a badge of sky and sea, with a small aeroplane flying out of it. 900 by 520. */
export const logo = (): Drawing => {
  const badge =
    'M0 -214C230 -214 372 -120 372 0C372 132 214 208 0 208C-214 208 -372 132 -372 0C-372 -120 -230 -214 0 -214Z';
  return [
    path(badge, '#06183a', { opacity: 0.4, filter: blur(9), transform: 'translate(0 18)' }),
    path(badge, '#6e3507', { stroke: '#6e3507', strokeWidth: 46 }),
    path(badge, down('#fff0a0', '#ffc23c', '#ec8f16'), {
      stroke: down('#fff0a0', '#ffc23c', '#ec8f16'),
      strokeWidth: 34,
    }),
    path(badge, 'none', { stroke: '#fffbe0', strokeWidth: 21, strokeOpacity: 0.7 }),
    path(badge, 'none', { stroke: '#ffc23c', strokeWidth: 14 }),
    clipped(
      badge,
      rect(-400, -220, 800, 440, down('#3fa8f4', '#8fdcff', '#e6fbff')),
      circle(0, 60, 190, '#ffffff', { opacity: 0.28 }),
      circle(0, 60, 135, '#fff3a8'),
      wave(86, 26, ['#6fdcf4', '#2f9fe0']),
      wave(128, -26, ['#45bdf0', '#1f7fd0']),
      wave(168, 26, ['#2f9fe8', '#1660b0']),
    ),
    path(badge, 'none', { stroke: '#6e3507', strokeWidth: 5 }),
    at(0, 56, 1, lettering('Tidewend', { size: 158, bend: 36, colours: [sunGold], shade: '#c8500a' })),
    stroke('M-252 -96Q-120 -190 40 -170', '#ffffff', 9, { strokeDasharray: '2 24', opacity: 0.95 }),
    at(112, -176, 1, turned(14, icon('2708', 150, { outline: '#0c2a5c' }))),
    [
      [322, -62, 24],
      [-180, -128, 16],
    ].map(([x = 0, y = 0, r = 0]) => path(starPath(4, r, r * 0.26, x, y), '#ffffff')),
  ];
};

// Plates -----------------------------------------------------------------------------------------

/** The progress bar's trough with a golden rim, and a tab for a line of text below it; 860 by 200. */
export const loadingPlate = (): Drawing => [
  at(0, 34, 1, boxShadow(500, 116, 44, 8)),
  at(0, 29, 1, framed(540, 142, 42, down(...bluePlate), { rim: 5 })),
  // The bar casts a shadow on the top edge, so the text is further down.
  rect(-262, -8, 524, 30, down(['#0c2a5c', 0.55], ['#0c2a5c', 0])),
  at(0, -53, 1, boxShadow(840, 76, 38, 8)),
  at(0, -53, 1, framed(856, 92, 46, '#6e3507', { rim: 9 })),
  at(0, -53, 1, trough(816, 58, 7)),
];

/** A light nine-slice box with rounded corners; 132 by 132. */
export const textBox = (): Drawing => framed(132, 132, 40, down(...panelFace), { rim: 9 });
