/**
 * All particle effects of the game by name. Lengths are design pixels; a board cell is 114 wide. Light is added to
 * what is below unless an effect covers it. Callers tint many of them in the colour of a piece, so their own colours
 * only matter otherwise. The order is the one in which the particle test steps through them.
 */
import { type Look, type PresetRecord, preset, type Rgba } from './look';

/**
 * Centre 0 with a spread of 180 gives angles from −180 to 180, the full circle, so particles leave
 * in every direction. `as const` keeps it a pair; without it the type would be a plain list of
 * numbers, which does not fit `Varied`.
 */
const everywhere = [0, 180] as const;
/**
 * Full strength in all channels. With a texture multiplied by its particle colour, white leaves
 * the picture's own colours as they are, which suits the crumbs.
 */
const white: Rgba = [1, 1, 1, 1];
/**
 * Where light is added, black adds nothing, so it works as invisible although its alpha is 1.
 * `crystalRay` starts from it to fade in, and `highlight` ends in it to fade out. In an effect
 * with `covers` it would instead show as solid black.
 */
const black: Rgba = [0, 0, 0, 1];
/**
 * This and the next three are one scale from bright to dark: green falls from 0.85 through 0.72
 * and 0.45 to 0.25, and blue from 0.4 to 0. As light is added, a step down the scale also dims the
 * particle. `star_explode_big_lines` goes from gold to ember and fades that way with alpha 1 at
 * both ends.
 */
const warm: Rgba = [1, 0.85, 0.4, 1];
const gold: Rgba = [1, 0.72, 0.2, 1];
const amber: Rgba = [0.9, 0.45, 0.05, 1];
const ember: Rgba = [0.6, 0.25, 0, 1];
const water: Rgba = [0.55, 0.85, 1, 1];
/**
 * Start colour of `lineBlast`, whose spread of 0.2 per channel puts red and blue between 0 and 0.4
 * and green between 0.2 and 0.6. A larger spread would take red and blue below 0.
 */
const green: Rgba = [0.2, 0.4, 0.2, 1];
const brightGreen: Rgba = [0.2, 1, 0.2, 1];
/**
 * A dark blue for shade. Both effects that use it set `covers`, because such a dark colour would
 * hardly show as added light. They also replace its alpha through `faded`, with 0.15 and 0.2, so
 * changing the 0.4 here does not alter them.
 */
const veil: Rgba = [0.04, 0.06, 0.2, 0.4];

/**
 * Sets the alpha instead of scaling it: `faded(warm, 0.4)` is [1, 0.85, 0.4, 0.4], whatever alpha
 * the colour had. Without a second argument the result is fully transparent but keeps its hue, so
 * a particle that fades towards it does not shift in colour on the way. It returns a new array,
 * which leaves the shared colour constants unchanged.
 */
const faded = ([red, green, blue]: Rgba, alpha = 0): Rgba => [red, green, blue, alpha];

/** A streak of light that shoots both ways along a row or column. */
const lineBlast: Look = {
  frame: 'particle_8.png',
  count: 30,
  life: 0.45,
  duration: 0.2,
  size: [[665, 190], 0],
  color: [green, brightGreen],
  colorSpread: [
    [0.2, 0.2, 0.2, 0.3411764705882353],
    [0.2, 0.2, 0.2, 0],
  ],
  speed: [0, 950],
  scatter: [100, 10],
};

/** One ring that grows and fades. */
const wave = (from: number, to: number, life: number, duration: number): Look => ({
  frame: 'particle_38.png',
  count: 5,
  life,
  duration,
  size: [from, to],
  color: [faded(warm, 0.9), faded(gold, 0)],
  along: true,
});

/**
 * `reach` is a speed in px/s, not a distance, and `pull` scales with it. For `starBurst(50, 520,
 * 84)` the speed is 520 ± 260, so from 260 to 780, and the pull is −260. The size starts at 84 ±
 * 28 and ends at 42 ± 21. Each spread is smaller than its value, so speeds and sizes stay above 0
 * for positive arguments; keep that when changing the divisors, as a negative speed would send
 * particles the opposite way.
 */
const starBurst = (count: number, reach: number, size: number): Look => ({
  frame: 'particle_45.png',
  count,
  life: [0.5, 0.12],
  duration: 0.2,
  size: [
    [size, size / 3],
    [size / 2, size / 4],
  ],
  color: [gold, faded(amber, 0.2)],
  direction: everywhere,
  speed: [reach, reach / 2],
  pull: -reach / 2,
  along: true,
});

/** A rainbow star attracts one ray of each colour; the rays are 72 degrees apart. */
const crystalRay = (direction: number, color: Rgba): Look => ({
  frame: 'particle_18.png',
  count: 20,
  life: 0.55,
  duration: 0.35,
  size: [0, 171],
  color: [black, color],
  spin: [450, [0, 90]],
  direction,
  orbit: { from: 333, to: 0, turn: 300 },
});

/** Stars that run into the cell from one side. */
const arrowFlash = (direction: number): Look => ({
  frame: 'particle_45.png',
  count: 20,
  life: [0.35, 0.05],
  duration: 0.2,
  size: [[64, 16], 20],
  color: [faded(warm, 0.4), gold],
  direction: [direction, 7],
  orbit: { from: [190, 30], to: 0, turn: 0 },
});

/** The edge of the cells to use: a line of light as long as `cells`. */
function highlight(cells: number, vertical: boolean, reach = 57 * cells): Look {
  // Moves the line sideways, at right angles to its length: along x for a vertical line, along y
  // for a horizontal one. Three cells are the neutral case with 0; one cell gives −190, two −95,
  // four 95 and five 190. The length comes from `reach`, which counts to both sides of the centre.
  // By default that is 57 per cell, so four cells give 228 each way, 456 in all, or four cells of
  // 114.
  const shift = 95 * (cells - 3);
  return {
    frame: 'particle_15.png',
    count: 15 * cells,
    life: 1,
    size: [48, 48],
    color: [white, black],
    direction: vertical ? 90 : 0,
    speed: [0, 38],
    along: true,
    offset: vertical ? [shift, 0] : [0, shift],
    scatter: vertical ? [0, reach] : [reach, 0],
  };
}

/** Sparks that a flying point leaves behind. */
const trail = (frame: string, count: number, size: number, life: number, drift: number): Look => ({
  frame,
  count,
  life: [life, life / 4],
  size: [[size, size / 3], 0],
  color: [gold, amber],
  direction: everywhere,
  speed: [drift, drift / 2],
  along: true,
  scatter: [10, 10],
});

/** The soft light or shade around a flying point. A few are enough: overlapping light turns white. */
const halo = (size: number, color: Rgba): Look => ({
  frame: 'particle_78.png',
  count: 6,
  life: 0.15,
  size: [size, size / 2],
  color: [color, faded(color)],
  along: true,
});

/** Pieces of something broken that jump up and fall. */
const crumbs = (frame: string, size: number): Look => ({
  frame,
  covers: true,
  count: 50,
  life: [0.6, 0.1],
  duration: 0.1,
  size: [
    [size, size / 3],
    [size * 0.7, size / 5],
  ],
  color: [white, faded(white, 0.2)],
  spin: [
    [0, 180],
    [0, 300],
  ],
  direction: [90, 70],
  speed: [360, 130],
  gravity: [0, -1400],
  offset: [0, 7],
  scatter: [36, 20],
});

/**
 * `satisfies` checks each entry against `Look` but keeps the exact names, from which `PresetName`
 * is made; a type annotation would reduce them to `string`. Where an entry spreads a helper's
 * result, the fields written after the spread win, so their order matters: `projectile_2` narrows
 * the full circle of `trail` to 180 ± 22, and `arrow_vertical_front` turns `lineBlast` upright by
 * changing its direction and swapping its scatter. Effects without a `duration` run until they are
 * stopped, so whoever starts one has to end it.
 */
const looks = {
  arrow_horizontal_front: lineBlast,
  arrow_projectile_projectile: {
    frame: 'particle_15.png',
    count: 30,
    life: [0.35, 0.1],
    size: [[76, 26], 8],
    color: [warm, amber],
    direction: everywhere,
    orbit: { from: [26, 16], to: 4, turn: [360, 90] },
  },
  arrow_projectile_shadow: {
    ...halo(90, faded(veil, 0.15)),
    along: false,
    covers: true,
    direction: everywhere,
    orbit: { from: [14, 8], to: 0, turn: [180, 60] },
  },
  arrow_vertical_front: { ...lineBlast, direction: 90, along: true, scatter: [10, 100] },
  balloon_1: starBurst(50, 520, 84),
  balloon_2: wave(60, 450, 0.36, 0.1),
  big_explosion_3: {
    frame: 'particle_42.png',
    count: 10,
    life: [0.5, 0.1],
    duration: 0.2,
    size: [
      [220, 50],
      [560, 80],
    ],
    color: [faded(gold, 0.55), faded(ember)],
    direction: everywhere,
    speed: [60, 40],
    along: true,
    scatter: [30, 30],
  },
  big_explosion_2: {
    frame: 'particle_16.png',
    count: 5,
    life: [0.42, 0.05],
    duration: 0.2,
    size: [
      [170, 40],
      [640, 60],
    ],
    color: [warm, faded(amber)],
    spin: [
      [0, 180],
      [0, 180],
    ],
  },
  big_explosion_1: wave(80, 665, 0.45, 0.2),
  create_balloon_front: {
    frame: 'particle_15.png',
    count: 50,
    life: [0.4, 0.05],
    duration: 0.2,
    size: [[46, 12], 20],
    color: [faded(warm, 0.3), white],
    direction: everywhere,
    orbit: { from: [130, 12], to: 0, turn: [180, 40] },
  },
  create_crystal_4_front: crystalRay(-36, [1, 0.30196078431372547, 0, 1]),
  create_crystal_2_front: crystalRay(108, [0.2, 1, 0.2, 1]),
  create_crystal_5_front: crystalRay(-108, [1, 0.2, 0.8, 1]),
  create_crystal_1_front: crystalRay(180, [0, 0.5490196078431373, 1, 1]),
  create_crystal_3_front: crystalRay(36, [1, 0.7490196078431373, 0.2, 1]),
  create_dirt_light: {
    frame: 'particle_42.png',
    count: 20,
    life: [0.5, 0.1],
    duration: 0.3,
    size: [
      [44, 12],
      [96, 20],
    ],
    color: [faded(water, 0.4), faded(water)],
    direction: [90, 45],
    speed: [190, 60],
    gravity: [0, -260],
    along: true,
    offset: [0, 23],
    scatter: [20, 6],
  },
  create_dirt_dark: {
    frame: 'particle_92.png',
    covers: true,
    count: 25,
    life: [0.55, 0.1],
    duration: 0.3,
    size: [[32, 10], 14],
    color: [
      [0.3, 0.55, 0.75, 1],
      [0.3, 0.55, 0.75, 0.3],
    ],
    direction: [90, 55],
    speed: [330, 90],
    gravity: [0, -1300],
    along: true,
    offset: [0, 25],
    scatter: [22, 6],
  },
  create_horizontal_arrow_right_front: arrowFlash(0),
  create_horizontal_arrow_left_front: arrowFlash(180),
  create_vertical_arrow_top_front: arrowFlash(90),
  create_vertical_arrow_bottom_front: arrowFlash(-90),
  crystal_projectile_front: { ...trail('particle_82.png', 34, 52, 0.45, 50), scatter: [14, 14] },
  crystal_projectile_back: halo(150, [0.3, 0.35, 0.8, 0.5]),
  destroy_tile_front: crumbs('particle_77.png', 34),
  explosion_front: {
    frame: 'particle_79.png',
    count: 50,
    life: [0.4, 0.1],
    duration: 0.1,
    size: [[76, 24], 10],
    color: [white, warm],
    direction: everywhere,
    speed: [290, 130],
    pull: -200,
    along: true,
    offset: [0, 5],
    scatter: [10, 10],
  },
  fountain_drops: {
    frame: 'particle_59.png',
    count: 25,
    life: [0.75, 0.1],
    size: [[20, 6], 12],
    color: [water, faded(water, 0.5)],
    direction: [90, 24],
    speed: [190, 40],
    gravity: [0, -480],
    along: true,
    offset: [0, 4],
    scatter: [8, 2],
  },
  fountain_sprinkler: {
    frame: 'particle_40.png',
    count: 15,
    life: [0.6, 0.1],
    size: [30, [78, 14]],
    color: [faded(water, 0.4), faded(water)],
    direction: [90, 30],
    speed: [90, 26],
    along: true,
    offset: [0, 11],
    scatter: [10, 2],
  },
  goal_projectile_2: trail('particle_83.png', 30, 52, 0.4, 40),
  goal_projectile_back: halo(110, [0.3, 0.6, 0.3, 0.6]),
  goal_projectile_1: {
    frame: 'particle_34.png',
    count: 25,
    life: [0.2, 0.25],
    size: [[171, 38], 0],
    color: [black, [0.3137254901960784, 1, 0.3137254901960784, 0.6901960784313725]],
    colorSpread: [
      [0.4, 0.4, 0.4, 0],
      [0, 0, 0, 0],
    ],
    direction: [90, 180],
    speed: [76, 57],
    along: true,
    scatter: [0, 3],
  },
  match_highlight_horizontal_4: highlight(4, false),
  match_highlight_vertical_4: highlight(4, true),
  match_highlight_vertical_1: highlight(1, true),
  match_highlight_horizontal_5: highlight(5, false),
  match_highlight_vertical_3: highlight(3, true, 114),
  match_highlight_vertical_5: highlight(5, true),
  match_highlight_horizontal_1: highlight(1, false),
  match_highlight_vertical_2: highlight(2, true),
  match_highlight_horizontal_3: highlight(3, false),
  match_highlight_horizontal_2: highlight(2, false),
  projectile_back: { ...halo(30, faded(veil, 0.2)), covers: true, life: 0.1 },
  projectile_2: { ...trail('particle_83.png', 36, 56, 0.3, 150), direction: [180, 22] },
  projectile_1: { ...trail('particle_8.png', 12, 130, 0.16, 20), direction: [180, 8] },
  round_highlight_highlight: {
    frame: 'particle_15.png',
    count: 60,
    life: 1,
    size: [48, 30],
    color: [white, black],
    direction: everywhere,
    orbit: { from: 114, to: 114, turn: 40 },
  },
  star_explode_big_lines: {
    frame: 'particle_8.png',
    count: 24,
    life: [0.42, 0.08],
    duration: 0.2,
    size: [[420, 110], 60],
    color: [gold, ember],
    direction: everywhere,
    speed: [620, 180],
    along: true,
  },
  star_explode_big_sparks: starBurst(70, 620, 84),
  star_explode_big_waves: wave(60, 640, 0.5, 0.2),
  star_explode_small_waves: wave(40, 360, 0.4, 0.2),
  star_explode_small_sparks: starBurst(25, 380, 64),
  star_projectile_big_front: trail('particle_45.png', 60, 96, 0.55, 60),
  star_projectile_big_galo: { ...halo(280, [0.7, 0.5, 0.15, 0.5]), frame: 'particle_19.png', count: 10 },
  star_projectile_small_front: trail('particle_82.png', 30, 48, 0.4, 30),
  destroy_ground_front: crumbs('particle_leaf.png', 44),
  coins_glow: {
    frame: 'particle_78.png',
    count: 15,
    life: [1.1, 0.3],
    size: [[46, 14], 0],
    color: [faded(gold, 0.3), warm],
    direction: [90, 30],
    speed: [16, 8],
    along: true,
    scatter: [95, 50],
  },
  candle_glow: {
    frame: 'particle_78.png',
    count: 10,
    life: [0.5, 0.15],
    size: [[40, 10], 12],
    color: [gold, faded(ember, 0.4)],
    direction: [90, 12],
    speed: [30, 12],
    gravity: [0, 60],
    along: true,
    scatter: [3, 3],
  },
  reward_glow: {
    frame: 'particle_34.png',
    count: 30,
    life: [2, 0.4],
    size: [[84, 26], 0],
    color: [faded(warm, 0.9), gold],
    direction: everywhere,
    speed: [110, 36],
    along: true,
    scatter: [60, 60],
  },
  destroy_jelly_front: {
    frame: 'particle_jelly.png',
    covers: true,
    count: 30,
    life: [0.4, 0.25],
    duration: 0.2,
    size: [[60, 9], 0],
    color: [white, faded(white)],
    spin: [[32, 300], 0],
    direction: [90, 180],
    speed: [300, 9],
    gravity: [0, -2000],
    offset: [0, -20],
    scatter: [15, 15],
  },
} satisfies Record<string, Look>;

/**
 * The exact names, not just `string`. The sets are checked against this type, so renaming or
 * removing an effect that a set uses shows up as a type error there.
 */
export type PresetName = keyof typeof looks;

/**
 * All looks are converted once, when the module loads, and callers share the resulting records.
 * `Readonly` guards only the table's entries and only in the type check. `Object.fromEntries`
 * forgets the names, so the cast restores them; it holds because the entries come from `looks`
 * itself, in the same order. `coins_glow`, for example, becomes a record with `maxParticles` 15, a
 * start size of 46 with variance 14, and `duration` −1 because it gives none.
 */
export const particleData = Object.fromEntries(
  Object.entries<Look>(looks).map(([name, look]) => [name, preset(look)]),
) as Readonly<Record<PresetName, PresetRecord>>;
