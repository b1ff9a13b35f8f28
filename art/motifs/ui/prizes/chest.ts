/**
 * The treasure chest of the map and its parts, for a skeleton: each part is centred on 0, 0 and the chest is 450
 * wide. Body and lid meet at the hinge; from the front, an open lid shows its inside.
 */
import { type Clay, clay } from '../../../lib/light';
import { goldRim } from '../../../lib/palette';
import {
  at,
  circle,
  clipped,
  type Drawing,
  down,
  ellipse,
  path,
  radial,
  rect,
  spots,
  stroke,
} from '../../../lib/svg';

const wood = ['#ff9a52', '#d95a2c', '#a4341c'] as const;
const solid: Clay = {
  light: 4,
  shade: 10,
  lightness: 0.5,
  darkness: 0.34,
  tint: '#4a0a1a',
  outline: '#4a1408',
  outlineWidth: 4,
};
const band = (x: number, top: number, height: number): Drawing => [
  rect(x - 21, top, 42, height, down(...goldRim), 5, { stroke: '#8a4a04', strokeWidth: 3 }),
  rect(x - 13, top + 6, 8, height - 12, '#ffffff', 4, { opacity: 0.45 }),
];

/** 450 by 190; its top edge is at -90. */
export const chestBody = (): Drawing => {
  const shape = 'M-208 -88H208L196 72Q194 86 180 86H-180Q-194 86 -196 72Z';
  return [
    clay(solid, path(shape, down(...wood)), rect(-216, -90, 432, 30, down(...goldRim), 9)),
    clipped(
      shape,
      stroke('M-220 -14H220M-220 36H220', '#7a2410', 6, { opacity: 0.6 }),
      stroke('M-220 -9H220M-220 41H220', '#ffc08a', 3, { opacity: 0.5 }),
    ),
    [-142, 142].map((x) => band(x, -60, 144)),
    clay(
      { ...solid, light: 3, shade: 6, outlineWidth: 3 },
      path('M-38 -86H38V-24Q38 4 0 14Q-38 4 -38 -24Z', down(...goldRim)),
    ),
    circle(0, -46, 12, '#4a1408'),
    path('M-7 -42H7L11 -16H-11Z', '#4a1408'),
  ];
};

const arch = 'M-212 80V0C-212 -66 -160 -90 -120 -90H120C160 -90 212 -66 212 0V80Z';

/** The closed lid, 450 by 190; its bottom edge is at 80. */
export const chestLid = (): Drawing => [
  clay(solid, path(arch, down('#ffb06a', '#e8682e', '#b8401e'))),
  clipped(
    arch,
    stroke('M-220 -40H220M-220 14H220', '#7a2410', 6, { opacity: 0.55 }),
    [-142, 142].map((x) => band(x, -94, 190)),
    rect(-220, 52, 440, 30, down(...goldRim)),
    stroke('M-220 52H220', '#8a4a04', 3),
  ),
  stroke('M-190 -10Q-186 -66 -120 -72', '#ffffff', 12, { opacity: 0.5 }),
];

/** The inside of the open lid, 450 by 190; its bottom edge is at 80. */
export const chestLidInside = (): Drawing => [
  clay(solid, path(arch, down(...goldRim))),
  path('M-188 80V4C-188 -48 -150 -66 -116 -66H116C150 -66 188 -48 188 4V80Z', down('#5a1030', '#8e1c40')),
  stroke('M-100 -60V80M100 -60V80', '#3c0820', 7, { opacity: 0.5 }),
  [-60, 0, 60].map((x) => circle(x, 4, 8, '#d84a6c', { opacity: 0.5 })),
];

/** The treasure visible above the edge of the open chest; 400 by 130. */
export const chestGold = (): Drawing => {
  const coins = spots(
    '-150 30, -92 14, -40 2, 20 -8, 78 8, 136 24, -120 44, -62 34, 0 24, 56 34, 110 46, -20 46',
  );
  return [
    clay(
      { ...solid, light: 0, shade: 6, outline: '#8a4a04', outlineWidth: 2.5 },
      coins.map(([x, y]) => ellipse(x, y, 38, 25, down('#fff3a6', '#ffcf3a', '#ee8f0c'))),
    ),
    coins.map(([x, y]) => ellipse(x, y, 25, 15, 'none', { stroke: '#d98a10', strokeWidth: 4 })),
    at(
      -70,
      -8,
      1,
      path('M0 26L-24 0L-12 -16H12L24 0Z', down('#ff9ab0', '#e8244e'), { stroke: '#7a0a2a', strokeWidth: 3 }),
    ),
    at(
      64,
      -14,
      1,
      path('M0 26L-24 0L-12 -16H12L24 0Z', down('#9af0d0', '#12a884'), { stroke: '#065a4a', strokeWidth: 3 }),
    ),
  ];
};

/** Light from the chest, widest at the bottom. 520 by 300. */
export const chestLight = (): Drawing => [
  path('M-190 150L-260 -120H260L190 150Z', down(['#fff6b0', 0], ['#ffe98a', 0.45], ['#fffbe0', 0.95])),
  ellipse(0, 130, 200, 60, radial(['#ffffff', 1], ['#fff3a8', 0.7], ['#ffe27a', 0])),
];

/** A glow along the gap below the lid; 420 by 50. */
export const chestGlimmer = (): Drawing =>
  ellipse(0, 0, 208, 24, radial(['#ffffff', 1], ['#fff3a0', 0.85], ['#ffd84a', 0]));
