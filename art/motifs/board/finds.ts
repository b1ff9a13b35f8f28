/**
 * Buried finds: large old things under the tiles. Pieces fall onto them, so they are drawn in muted clay, metal and
 * old wood, and every cell shows a part that gives away what it is. All are horizontal and centred on 0, 0; the board
 * rotates them for vertical places.
 */
import { clay, small, solid } from '../../lib/light';
import {
  across,
  at,
  circle,
  clipped,
  type Drawing,
  down,
  ellipse,
  group,
  mirrored,
  path,
  polar,
  radial,
  rect,
  spots,
  starPath,
  stretched,
  stroke,
  through,
  turned,
} from '../../lib/svg';

const bronze = ['#ffdc8a', '#dd9a3c', '#9c5a1e'] as const;
const paleBronze = ['#ffe9b0', '#eab45a'] as const;
const groove = '#7a4214';

/** A find's clay: a dark edge that sets it off from the board, broad light and shade. */
const buried = (...shapes: Drawing[]): Drawing =>
  clay({ light: 4, shade: 8, tint: '#3c1608', outline: '#3c1a08', outlineWidth: 3.4, shadow: 5 }, ...shapes);

/** Something pressed into the surface: a dark line with a light one below it. */
const carved = (d: string, width: number, dark = groove, light = '#ffe9b0'): Drawing => [
  at(0, width * 0.45, 1, stroke(d, light, width, { opacity: 0.75 })),
  stroke(d, dark, width),
];

// Key --------------------------------------------------------------------------------------------

/** An old bronze key with a clover-shaped handle. */
export const key = (): Drawing => {
  const leaf = (x: number, y: number): string => `M${x - 25} ${y}a25 25 0 1 0 50 0a25 25 0 1 0 -50 0Z`;
  const hole = (x: number, y: number): string => `M${x - 10} ${y}a10 10 0 1 1 20 0a10 10 0 1 1 -20 0Z`;
  const places = [
    [-62, -25],
    [-62, 25],
    [-82, 0],
  ] as const;
  return [
    buried(
      path('M26 4H54V44H42V32H36V44H26Z', down('#dd9a3c', '#9c5a1e')),
      path('M66 4H98V38H86V24H78V38H66Z', down('#dd9a3c', '#9c5a1e')),
      rect(-52, -11, 158, 22, down(...bronze), 9),
      path(places.map(([x, y]) => leaf(x, y) + hole(x, y)).join(''), down(...bronze)),
      rect(-44, -19, 13, 38, down(...paleBronze, '#9c5a1e'), 6),
      rect(-26, -16, 9, 32, down(...paleBronze, '#9c5a1e'), 4),
    ),
    stroke('M-6 -4H92', '#fff6d8', 4, { opacity: 0.65 }),
  ];
};

// Coin -------------------------------------------------------------------------------------------

/** An antique silver coin: a ring of beads round an owl with an olive branch. */
export const coin = (): Drawing => {
  const beads = Array.from({ length: 36 }, (_, i) => polar(i * 10, 88));
  const rim = through(
    Array.from({ length: 90 }, (_, i) => polar(i * 4, 105 + 1.6 * Math.sin(i * 0.42) + Math.sin(i * 0.91))),
  );
  const owl = 'M-40 -30Q-44 -58 -26 -50Q0 -62 26 -50Q44 -58 40 -30Q50 14 30 44Q0 66 -30 44Q-50 14 -40 -30Z';
  const feathers = [8, 22, 36].flatMap((y, row) =>
    (row % 2 ? [-12, 0, 12] : [-18, -6, 6, 18]).map((x) => `M${x - 5} ${y}q5 7 10 0`),
  );
  const branch = [0, 1, 2].map((i) =>
    at(
      -62 + i * 3,
      -26 + i * 17,
      1,
      turned(-40, ellipse(0, -8, 4.6, 10, '#c4d6e0')),
      turned(50, ellipse(0, -6, 4, 8, '#c4d6e0')),
    ),
  );
  const tarnish = '#2f485c';
  return [
    buried(path(`${rim}Z`, down('#ffffff', '#b9cbd8', '#7d95a8'))),
    circle(0, 0, 95, 'none', { stroke: tarnish, strokeWidth: 3, opacity: 0.7 }),
    small(beads.map(([x, y]) => circle(x, y, 3.6, '#ffffff'))),
    circle(0, 0, 80, radial('#7fa4b4', '#64899c', '#4c6c82')),
    stroke('M-66 -40Q-58 0 -56 22', tarnish, 4),
    small(branch),
    solid(
      path(owl, down('#ffffff', '#c8d8e2', '#93acbc')),
      path('M-26 44l-8 15h16zM26 44l-8 15h16z', '#c4d6e0'),
    ),
    [-18, 18].map((x) => [
      small(circle(x, -24, 18, '#ffffff')),
      circle(x, -23, 9.5, tarnish),
      circle(x - 3, -26, 3, '#ffffff'),
    ]),
    small(path('M0 -22L8 -10L0 2L-8 -10Z', '#6d8a9c')),
    carved(feathers.join(''), 3.2, tarnish, '#ffffff'),
    stroke('M-84 -46A96 96 0 0 1 -30 -91', '#ffffff', 6, { opacity: 0.7 }),
  ];
};

// Mask -------------------------------------------------------------------------------------------

/** A clay mask with a crown of feathers, ear disks and a broad smile. */
export const mask = (): Drawing => {
  const feather = (angle: number, length: number, colours: readonly [string, string]): Drawing =>
    at(
      0,
      10,
      1,
      turned(
        angle,
        path(`M-22 -70Q-30 ${-length + 26} 0 ${-length}Q30 ${-length + 26} 22 -70Z`, down(...colours)),
        stroke(`M0 ${-length + 20}V-90`, '#fff0d0', 4, { opacity: 0.55 }),
        circle(0, -length + 30, 8, '#ffd98a', { stroke: '#7a3216', strokeWidth: 3 }),
      ),
    );
  const teal = ['#6fc4b4', '#2f7f7c'] as const;
  const rust = ['#f0955c', '#b04c28'] as const;
  const crown = [-84, -56, -28, 0, 28, 56, 84].map((angle, i) =>
    feather(angle, i === 3 ? 176 : 170, i % 2 ? teal : rust),
  );
  const face = `M-92 -52Q-92 -96 0 -98Q92 -96 92 -52Q98 24 82 74Q58 152 0 156Q-58 152 -82 74Q-98 24 -92 -52Z`;
  const side = [
    buried(circle(108, 30, 34, down('#ffe0a0', '#d08c44')), circle(108, 30, 17, '#3f938c')),
    buried(path('M96 62H120L128 118Q108 134 88 118Z', down('#6fc4b4', '#2f7f7c'))),
  ];
  const eye = [
    solid(circle(46, -14, 29, down('#ffe0a0', '#d08c44'))),
    circle(46, -14, 20, '#3f938c', { stroke: '#7a3216', strokeWidth: 3 }),
    circle(46, -14, 12, '#3c1a10'),
    circle(42, -19, 4.5, '#fff6e0'),
    stroke('M16 -48Q44 -70 80 -46', '#7a3216', 9),
    solid(path('M54 44l26 -10l4 20l-26 14z', '#3f938c')),
  ];
  const teeth = [-33, -16, 1, 18].map((x) => rect(x, 78, 15, 22, '#fff0d0', 4));
  return at(
    0,
    4,
    1,
    buried(crown),
    side,
    mirrored(side),
    buried(path(face, down('#f2a46c', '#d27440', '#a84e2a'))),
    solid(path('M-84 -62Q0 -108 84 -62L78 -40Q0 -80 -78 -40Z', down('#ffe0a0', '#d08c44'))),
    [-48, -16, 16, 48].map((x) => circle(x, -68 + Math.abs(x) * 0.14, 7, '#2f7f7c')),
    eye,
    mirrored(eye),
    solid(path('M-12 -22H12L26 44Q0 62 -26 44Z', down('#f2a46c', '#c4622f'))),
    path('M-52 78Q0 92 52 78Q52 118 0 124Q-52 118 -52 78Z', '#4a1c10'),
    clipped('M-48 80Q0 94 48 80Q48 114 0 120Q-48 114 -48 80Z', teeth),
    carved('M-16 132Q0 140 16 132', 4),
  );
};

// Ship -------------------------------------------------------------------------------------------

/** A model of an old sailing ship from the sea bed: torn sails, weed and a starfish on its hull. */
export const ship = (): Drawing => {
  const hull = `M-214 -22L-170 -30V4H120V-34L206 -48Q212 8 168 58Q152 88 100 92H-112Q-168 88 -192 34Z`;
  const planks = 'M-196 26Q0 44 190 18M-178 52Q0 68 172 44M-146 74Q0 86 140 70';
  const sail = (x: number, y: number, width: number, height: number): Drawing => {
    const torn = `l-${width * 0.2} -10l-${width * 0.12} 13l-${width * 0.2} -12l-${width * 0.16} 9`;
    return [
      buried(
        path(
          `M${x - width / 2} ${y}H${x + width / 2}Q${x + width * 0.66} ${y + height * 0.5} ${x + width / 2}
            ${y + height}${torn}L${x - width / 2} ${y + height}Q${x - width * 0.3} ${y + height * 0.5}
            ${x - width / 2} ${y}Z`,
          across('#fff2d4', '#ecd2a0', '#c89e68'),
        ),
        rect(x - width / 2 - 8, y - 5, width + 16, 11, '#a8683a', 5),
      ),
      stroke(
        `M${x - width * 0.2} ${y + 12}q${width * 0.16} ${height * 0.4} 0 ${height - 26}
          M${x + width * 0.2} ${y + 12}q${width * 0.16} ${height * 0.4} 0 ${height - 26}`,
        '#c09058',
        3,
        { opacity: 0.6 },
      ),
    ];
  };
  const port = (x: number, y: number): Drawing => [
    small(rect(x - 12, y - 11, 24, 22, '#e0a044', 6)),
    rect(x - 7, y - 6, 14, 12, '#3c1a10', 3),
  ];
  const weed = (x: number, y: number, height: number): Drawing =>
    small(stroke(`M${x} ${y}q-12 ${-height * 0.3} 0 ${-height * 0.5}t0 ${-height * 0.5}`, '#3f9a6c', 8));
  return at(
    0,
    8,
    1,
    buried(
      rect(-106, -112, 11, 124, '#8a5030', 5),
      rect(44, -116, 12, 130, '#8a5030', 5),
      stroke('M-190 -26L-222 -62', '#8a5030', 10),
    ),
    stroke('M-216 -58L-100 -104L50 -110L186 -42', '#5c3420', 3.4),
    sail(-100, -98, 96, 46),
    sail(-100, -42, 118, 40),
    sail(50, -102, 104, 48),
    sail(50, -44, 128, 40),
    buried(path('M50 -116H92L80 -108L92 -100H50Z', '#c8503c')),
    buried(path(hull, down('#c88450', '#9a5a34', '#6a3a24'))),
    clipped(hull, carved(planks, 3.6)),
    solid(path('M-216 -24L-168 -32V-16L-206 -8ZM118 -36L208 -50L206 -30L118 -18Z', down(...paleBronze))),
    [-130, -76, -22, 32, 86].map((x) => port(x, 28)),
    port(154, 2),
    weed(-150, 84, 48),
    weed(-134, 88, 32),
    weed(122, 84, 44),
    at(
      -44,
      68,
      1,
      solid(
        path(starPath(5, 20, 9), '#f08a5c', { stroke: '#f08a5c', strokeWidth: 7, strokeLinejoin: 'round' }),
      ),
    ),
    spots('4 74 8, 18 80 6, 66 72 7').map(([x, y, r]) => small(circle(x, y, r, '#f4dcb4'))),
  );
};

// Chest ------------------------------------------------------------------------------------------

/** An open chest full of coins and jewels. */
export const chest = (): Drawing => {
  const wood = down('#b4505a', '#8a2f44', '#5e1c34');
  const iron = down(...bronze);
  const box = 'M-196 26H196L184 142Q182 158 164 158H-164Q-182 158 -184 142Z';
  const lid = 'M-186 -52Q-200 -150 -112 -160H112Q200 -150 186 -52Z';
  const inside = 'M-164 -52Q-174 -126 -100 -134H100Q174 -126 164 -52Z';
  const coins = spots(`-150 12 24, -112 -8 26, -70 -22 27, -26 -34 28, 20 -36 28, 66 -26 27, 108 -10 26,
    148 10 24, -132 24 24, -90 14 26, -46 2 27, 0 -4 28, 44 0 27, 88 12 26, 130 24 24, -66 28 24, -22 24 25,
    22 22 25, 66 28 24`);
  const gem = (x: number, y: number, colours: readonly [string, string, string]): Drawing =>
    at(
      x,
      y,
      1,
      solid(path('M-16 -14H16L26 0L0 28L-26 0Z', down(...colours))),
      path('M-16 -14L-8 0H8L16 -14M-26 0H26M-8 0L0 28L8 0', 'none', {
        stroke: '#ffffff',
        strokeWidth: 2,
        opacity: 0.6,
      }),
    );
  const band = (x: number): Drawing =>
    solid(path(`M${x - 17} 26H${x + 17}L${x * 0.95 + 15} 158H${x * 0.95 - 15}Z`, iron));
  return stretched(
    1.09,
    1.03,
    buried(path('M-176 -60H176V30H-176Z', '#3a1428')),
    buried(path(lid, wood), path('M-196 -62H196V-42H-196Z', iron)),
    path(inside, down('#2c0f20', '#54203a')),
    stroke('M-168 -70Q-172 -128 -104 -138H104Q172 -128 168 -70', '#eab45a', 6),
    [-110, 110].map((x) => solid(rect(x - 17, -160, 34, 26, iron, 4))),
    clipped(
      'M-210 -180H210V40H-210Z',
      clay(
        { light: 2.5, shade: 4, tint: '#7a3a00', outline: '#7a4a10', outlineWidth: 1.6 },
        path('M-180 40Q-140 -40 0 -50Q140 -40 180 40Z', '#c98a2c'),
      ),
      coins.map(([x, y, r], i) => [
        small(
          ellipse(x, y, r, r * 0.72, i % 3 ? '#f2bc4a' : '#ffd878', { stroke: '#8a5210', strokeWidth: 2.4 }),
        ),
        ellipse(x, y, r * 0.6, r * 0.4, 'none', { stroke: '#a8681c', strokeWidth: 2.4, opacity: 0.7 }),
      ]),
      gem(-104, -16, ['#ff9a9a', '#e0404e', '#9c1c34']),
      gem(96, -22, ['#a4f0dc', '#2fae98', '#146c68']),
      small(
        spots('-40 10 9, -24 18 9, -7 22 9, 10 22 9, 27 17 9, 42 8 9').map(([x, y, r]) =>
          circle(x, y, r, '#fff6ea'),
        ),
      ),
    ),
    buried(path(box, wood)),
    clipped(box, carved('M-196 70H196M-196 112H196', 4)),
    solid(rect(-204, 20, 408, 24, iron, 8)),
    band(-118),
    band(118),
    [-118, 118].flatMap((x) => [62, 98, 136].map((y) => circle(x * (1.01 - y * 0.0004), y, 5, '#fff0c4'))),
    solid(path('M-32 34H32V84Q32 106 0 112Q-32 106 -32 84Z', down('#ffe9b0', '#e0a044', '#a8662a'))),
    group({ fill: '#3c1a10' }, circle(0, 66, 9), path('M-5 68H5L8 92H-8Z')),
  );
};
