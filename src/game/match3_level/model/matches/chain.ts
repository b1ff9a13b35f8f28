// A chain is one unit of effect of a cascade step: a run, the line of an arrow, a booster's area, a fed
// boss. Detection fills in what it holds, processing what it took away, the goals what it earned; the board
// view then plays the chains one after another. Its score is worked out from what it took.

import type { Backing, Decorator } from '../codes';
import type { Element } from '../objects/element';
import type { Goal } from '../objects/goal';
import type { HiddenItem } from '../objects/hidden_item';
import type { Tile } from '../objects/tile';
import type { Wall } from '../objects/wall';
import type { Wrapper } from '../objects/wrapper';

export const chainTypes = {
  horizontal: 1,
  vertical: 2,
  cross: 3,
  corner: 4,
  square: 5,
  row: 6,
  column: 7,
  color: 8,
  gift: 9,
  wheel: 10,
  bonus: 12,
  special: 13,
  boosterCrystal: 14,
  boosterBalloon: 15,
  boosterCrossedArrows: 16,
  boosterHammer: 17,
  specialCrossedArrows: 18,
  specialCrossedThreeArrows: 19,
  specialCrossedThreeRows: 20,
  specialCrossedThreeColumns: 21,
  specialThreeRows: 22,
  specialThreeColumns: 23,
  specialTwoBalloons: 24,
  specialTwoCrystals: 25,
  specialCrystal: 26,
  hiddenItems: 34,
  boss: 35,
  walls: 36,
} as const;
export type ChainType = (typeof chainTypes)[keyof typeof chainTypes];

export type BoardObject = Element | Wrapper | Tile;
/** Lines and groups of board objects along which an effect travelled, each from its centre outwards. */
export type InteractionsMap = BoardObject[][];

export class Chain {
  static readonly types = chainTypes;
  static readonly baseScore = [60, 120, 200, 300, 500] as const;
  static readonly blockingTypes: readonly ChainType[] = [8, 14, 26];

  readonly elements: Element[] = [];
  specialRootElement: Element | Wrapper | null = null;
  generatedElement: Element | null = null;
  readonly backings: [Tile, Backing][] = [];
  readonly wrappers: Wrapper[] = [];
  readonly decorators: [Element, Decorator][] = [];
  readonly mutableNeighbours: Element[] = [];
  readonly hiddenItems: HiddenItem[] = [];
  score = 0;
  goalScore = 0;
  readonly wheelCells = new Map<string, { column: number; row: number }>();
  readonly goals: Goal[] = [];
  readonly sands: { column: number; row: number }[] = [];
  readonly walls: Wall[] = [];
  interactions: InteractionsMap | null = null;
  spideys: Element[] | null = null;

  constructor(
    readonly type: ChainType,
    public rootElement: Element | null = null,
  ) {}
}
