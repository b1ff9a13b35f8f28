// The one code space of the board: every thing that can stand on a cell, lie under it, over it or on its
// edge has a small whole number, and a goal names what it counts by the same number. The tables give the
// names; the groups say which codes a rule means; `is` answers "belongs to the group" in one array read,
// because the inner loops of match detection ask it thousands of times a move. 0 always means "nothing".

export const pieceTypes = {
  empty: 0,
  random: 3,
  blue: 4,
  cyan: 5,
  green: 6,
  purple: 8,
  red: 9,
  yellow: 10,
  sump_hatch: 11,
  wheel_1: 12,
  wheel_2: 13,
  wheel_3: 14,
  wheel_4: 15,
  mouse_hole: 16,
  crystal: 17,
  icecream: 18,
  icecream_2: 19,
  icecream_3: 20,
  icecream_4: 21,
  gift: 22,
  stump: 43,
  stump_2: 44,
  stump_3: 45,
  ground: 56,
  gold: 57,
  boss: 60,
  boss_placeholder: 61,
  apple: 62,
  compass: 73,
} as const;
export type PieceType = (typeof pieceTypes)[keyof typeof pieceTypes];

export const modifiers = {
  horizontal_arrow: 31,
  vertical_arrow: 32,
  crossed_arrows: 33,
  balloon: 34,
} as const;
export type Modifier = (typeof modifiers)[keyof typeof modifiers];

export const decorators = {
  stamp: 24,
  ribbon: 25,
  ribbon_2: 26,
  ribbon_3: 27,
  mouse: 28,
  paint_can: 29,
  alarm_clock: 30,
  spidey: 70,
  jelly: 71,
  jelly_2: 72,
} as const;
export type Decorator = (typeof decorators)[keyof typeof decorators];
export type BlockingDecorator = 25 | 26 | 27 | 28;
export type Jelly = 71 | 72;

export const tileTypes = { empty: 0, open: 1, closed: 2 } as const;
export type TileType = (typeof tileTypes)[keyof typeof tileTypes];

export const backings = {
  road_tile: 23,
  road_tile_2: 38,
  road_tile_3: 39,
  hiding_tile: 54,
  hiding_tile_2: 55,
} as const;
export type Backing = (typeof backings)[keyof typeof backings];

export const wrapperTypes = {
  suitcase: 35,
  suitcase_2: 36,
  dirt: 37,
  suitcase_3: 40,
  suitcase_4: 41,
  suitcase_5: 42,
  leaf: 58,
  web: 59,
} as const;
export type WrapperType = (typeof wrapperTypes)[keyof typeof wrapperTypes];

/** The name ends with the item's width and height in cells. */
export const hiddenItemTypes = {
  hidden_item_1_2: 46,
  hidden_item_2_1: 47,
  hidden_item_2_4: 48,
  hidden_item_4_2: 49,
  hidden_item_2_2: 50,
  hidden_item_3_3: 51,
  hidden_item_3_4: 52,
  hidden_item_4_3: 53,
} as const;
export type HiddenItemType = (typeof hiddenItemTypes)[keyof typeof hiddenItemTypes];

export const conveyerTypes = { empty: 0, up: 63, down: 64, left: 65, right: 66 } as const;
export type ConveyerType = 63 | 64 | 65 | 66;

export const portalTypes = { in: 67, out: 68 } as const;
export type PortalType = (typeof portalTypes)[keyof typeof portalTypes];

export const sand = 69;

export const wallTypes = { empty: 0, wall: 74, wall_2: 75, wall_3: 76 } as const;
export type WallType = (typeof wallTypes)[keyof typeof wallTypes];

export type BoardCode =
  | PieceType
  | Modifier
  | Decorator
  | Backing
  | WrapperType
  | HiddenItemType
  | ConveyerType
  | PortalType
  | typeof sand
  | WallType;

export const highestCode = 76;

/** The name under which a table holds a code. */
export function nameOf(table: Readonly<Record<string, number>>, code: number): string | undefined {
  return Object.keys(table).find((name) => table[name] === code);
}

// ---- groups -------------------------------------------------------------------------------------------

export const colors = [4, 5, 6, 8, 9, 10, 62] as const satisfies readonly PieceType[];
export const ribbons = [25, 26, 27] as const satisfies readonly Decorator[];
export const blockingDecorators = [25, 26, 27, 28] as const satisfies readonly Decorator[];
export const jellies = [71, 72] as const satisfies readonly Decorator[];
export const wheelTypes = [12, 13, 14, 15] as const satisfies readonly PieceType[];
export const stumps = [43, 44, 45] as const satisfies readonly PieceType[];
/** Ground and gold: they end a special's line after taking its hit, and web spreads onto them. */
export const stoppingTypes = [56, 57] as const satisfies readonly PieceType[];
/** Worn down one level by each hit, also by a match beside them. */
export const mutableTypes = [
  18, 19, 20, 21, 12, 13, 14, 15, 43, 44, 45, 56, 57, 73,
] as const satisfies readonly PieceType[];
export const unchangeableTypes = [11, 16] as const satisfies readonly PieceType[];
export const bossTypes = [60, 61] as const satisfies readonly PieceType[];
export const hidingBackings = [54, 55] as const satisfies readonly Backing[];
/** Covers that end a special's line after taking its hit. */
export const stoppingWrappers = [58, 59] as const satisfies readonly WrapperType[];
export const roadTiles = [23, 38, 39] as const satisfies readonly Backing[];

/** One bit a group, so that a code's groups fit in one small number. */
export const group = {
  color: 1,
  mutable: 2,
  unchangeable: 4,
  boss: 8,
  wheel: 16,
  stump: 32,
  /** Never swapped and never falling by its type alone. */
  tied: 64,
  stopping: 128,
  ribbon: 256,
  blocking: 512,
  jelly: 1024,
  hiddenItem: 2048,
} as const;
export type Group = (typeof group)[keyof typeof group];

const groupsOf = new Uint16Array(highestCode + 1);
const members: readonly (readonly [Group, readonly number[]])[] = [
  [group.color, colors],
  [group.mutable, mutableTypes],
  [group.unchangeable, unchangeableTypes],
  [group.boss, bossTypes],
  [group.wheel, wheelTypes],
  [group.stump, stumps],
  [
    group.tied,
    [...unchangeableTypes, ...bossTypes, ...mutableTypes.filter((code) => !stumps.some((s) => s === code))],
  ],
  [group.stopping, [...stoppingTypes, ...stoppingWrappers]],
  [group.ribbon, ribbons],
  [group.blocking, blockingDecorators],
  [group.jelly, jellies],
  [group.hiddenItem, Object.values(hiddenItemTypes)],
];
for (const [bit, codes] of members) for (const code of codes) groupsOf[code] |= bit;

/** Whether a code belongs to a group; several groups may be given, joined with `|`. */
export function is(code: number, groups: number): boolean {
  return (groupsOf[code] & groups) !== 0;
}

// ---- what one hit leaves ------------------------------------------------------------------------------

/** For every layered thing, the code that one hit leaves of it. 0: the hit uses it up. */
const afterHit: Readonly<Record<number, BoardCode>> = {
  // ice creams, stumps, ground, gold, compass (a wheel quarter goes by its matches instead)
  21: 20,
  20: 19,
  19: 18,
  18: 0,
  45: 44,
  44: 43,
  43: 0,
  56: 0,
  57: 0,
  73: 0,
  // suitcases, dirt, leaf, web
  42: 41,
  41: 40,
  40: 36,
  36: 35,
  35: 0,
  37: 0,
  58: 0,
  59: 0,
  // ribbons, mouse, jelly
  27: 26,
  26: 25,
  25: 0,
  28: 0,
  72: 71,
  71: 0,
  // road tiles, hiding tiles
  39: 38,
  38: 23,
  23: 0,
  55: 54,
  54: 0,
  // walls
  76: 75,
  75: 74,
  74: 0,
};

/** What one hit leaves of a layer; a code without layers stays as it is. */
export function weakened<T extends BoardCode>(code: T): T | 0 {
  // The table never leads from one family of codes into another.
  return (afterHit[code] ?? code) as T | 0;
}

/** Whether hits on the thing end with the given layer: the last one is what goals count. */
export function wearsDownTo(code: BoardCode, layer: BoardCode): boolean {
  for (let left: BoardCode = code; left !== 0; left = weakened(left)) {
    if (left === layer) return true;
    if (weakened(left) === left) return false;
  }
  return false;
}
