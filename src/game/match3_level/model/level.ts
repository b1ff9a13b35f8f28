// The state of one level in play, and the one door to its rules. `Level` holds the board's layers, the
// counters and the goals, and answers small questions about cells itself; every larger rule is a plain
// function in a file of its own that is given the level (`matches/` finds and removes, `moves/` moves,
// refills and ends a move, `board/` builds). The methods here only pass on to them, so a screen sees one
// object and a rule is read in one place.

import {
  allCells,
  type Cell,
  coordinatesByIndex,
  fieldSize,
  indexByCoordinates,
  indexByObject,
  isPositionValid,
  makeGrid,
  sideCells,
} from './board/cells';
import { generateInitialElements } from './board/decode';
import { group, is, type PieceType, pieceTypes, sand } from './codes';
import * as constants from './constants';
import { environment } from './environment';
import type { Chain } from './matches/chain';
import { detectMatches } from './matches/detect';
import { updateGoals } from './matches/goals';
import type { BonusTarget, MatchOptions } from './matches/options';
import { processMatches } from './matches/process';
import { boosterAvailableFor, prepareBonus } from './moves/boosters';
import { type ConveyerMove, updateElementsOnConveyers } from './moves/conveyers';
import { handleHiddenItems } from './moves/hidden_items';
import {
  type FinishedMove,
  findMouseMovements,
  finishMove,
  hasSumpHatch,
  type MouseMove,
} from './moves/obstacles';
import type { ConveyerRing } from './objects/conveyer';
import type { Element } from './objects/element';
import { Goal } from './objects/goal';
import type { HiddenItem } from './objects/hidden_item';
import type { Portal } from './objects/portal';
import type { Tile } from './objects/tile';
import type { Wall } from './objects/wall';
import type { Wrapper } from './objects/wrapper';
import {
  endTrackingMove,
  type FinalProgressData,
  getProgressData,
  type LevelStatistics,
  type OpenMove,
  type ProgressData,
  sendStatistics,
  setTrackingMoveChain,
  startTrackingMove,
} from './progress';
import type { RandomSource } from './random';
import type { LevelId, LevelRecord, StumpsRecord } from './record';
import { checkLevelRecord } from './record_check';
import type { FallPath } from './refill/paths';
import { fillHoles } from './refill/refill';
import { getElementsForHint, type Hint } from './swaps/hints';
import * as selection from './swaps/selection';
import { type LevelShuffler, shuffle } from './swaps/shuffle';
import { detectPossibleSwaps } from './swaps/swaps';

export interface LevelArgs {
  /** Absent for a level under test. */
  readonly id?: LevelId;
  /** Looked up by the id when absent. */
  readonly data?: LevelRecord;
  readonly startupBoosters?: readonly string[];
  /** One more startup booster, won by an advertisement. */
  readonly randomStartupBooster?: string;
}

export class Level {
  static readonly fieldSize = fieldSize;
  static readonly basicMovesPrice = constants.basicMovesPrice;
  static readonly movesToBuy = constants.movesToBuy;
  static readonly movesToAsk = constants.movesToAsk;
  static readonly movesFromAdvertising = constants.movesFromAdvertising;
  static readonly stars = constants.episodeStars;
  static readonly maxStars = constants.maxStars;
  static readonly startupBoostersUnlockLevel = constants.startupBoostersUnlockLevel;
  static readonly finishBonus = constants.finishBonus;
  static readonly bonusTypes = constants.bonusTypes;
  static readonly startupBoosterInfo = constants.startupBoosterInfo;
  static readonly ingameBoosterInfo = constants.ingameBoosterInfo;
  static readonly bonusLevelReward = constants.bonusLevelReward;
  static readonly bonusLevelRewardByEpisode = constants.bonusLevelRewardByEpisode;
  static readonly stats = constants.statisticNames;
  static readonly indexByCoordinates = indexByCoordinates;
  static readonly indexByObject = indexByObject;
  static readonly coordinatesByIndex = coordinatesByIndex;
  /** The startup boosters chosen in the start-level dialog, in the order of selection. Outlives the dialog. */
  static selectedStartupBoosters: Partial<Record<constants.StartupBooster, true>> = {};

  static resetStartupBoosters(): void {
    Level.selectedStartupBoosters = {};
  }

  readonly id: LevelId | undefined;
  readonly data: LevelRecord;
  readonly points: readonly [number, number, number];
  readonly revisionId: number | undefined;
  readonly stumpsData: StumpsRecord | null;
  readonly dropChances = constants.dropChances;
  /** Every colour in play as often as its weight, in ascending order. */
  readonly colors: readonly PieceType[];
  readonly goals: readonly Goal[];
  /** By column: whether new pieces enter at its top. */
  readonly sources: readonly boolean[];

  moves: number;
  totalMoves = 0;
  movesIncrementTimes = 0;
  /** Set by the moves-ended dialog when a friend has helped in this level. */
  movesAsked = false;
  score = 0;
  scoreComboMultiplier = 0;
  matchNumber = 0;
  compassDirection: 0 | 90 | 180 | 270;
  /** Whose turn it is to be fed apples, among the bosses that still want some. */
  bossIndex = 0;

  selectedElements: Element[] = [];
  /** Each pair as (the left or lower piece, its right or upper neighbour). */
  possibleSwaps: [Element, Element][] = [];
  hintIndex: number | null = null;

  booster: constants.IngameBooster | null = null;
  boosterUsed = false;
  boosterUsedOnLevel = false;
  /** Startup boosters that still wait for a piece. */
  startupBoosters: string[];
  startupBoosterData: [name: string, column: number, row: number][] = [];

  /** Covers taken off completely since the move began. */
  destroyedWrappers: Wrapper[] = [];
  shuffler: LevelShuffler | null = null;
  stats: LevelStatistics = {};
  readonly progressData: ProgressData;
  /** What `getProgressData` made of it once the level had ended. */
  finalProgressData: FinalProgressData | null = null;
  /** The move being recorded. */
  moveData: OpenMove | null = null;

  // The board's layers, indexed by column and then row. Column 0 is the left one, row 0 the bottom one.
  tiles: Tile[][] = [];
  elements: (Element | null)[][] = makeGrid<Element | null>(null);
  wrappers: (Wrapper | null)[][] = makeGrid<Wrapper | null>(null);
  /** 69 where sand lies, else 0; null when the level has no sand. */
  sands: number[][] | null = null;
  hiddenItems: HiddenItem[] = [];
  conveyers: ConveyerRing[] = [];
  /** The keys of all conveyor cells; null when the level has none. */
  conveyerCoords: Set<number> | null = null;
  portals = new Map<number, Portal>();
  /** On the bottom edge of the cell with the key. */
  horizontalWalls = new Map<number, Wall>();
  /** On the left edge of the cell with the key. */
  verticalWalls = new Map<number, Wall>();
  paths: FallPath[] = [];
  /** By column, the highest and the lowest row with a cell; undefined for a column without cells. */
  columnHeights: (number | undefined)[] = [];
  columnBottoms: (number | undefined)[] = [];

  constructor(
    args: LevelArgs,
    readonly random: RandomSource = environment.random,
  ) {
    const boosters = [...(args.startupBoosters ?? [])];
    this.progressData = {
      moves: [],
      shuffles: 0,
      finishingMatches: 0,
      isFinished: false,
      startupBoosters: boosters,
      ingameBoosters: {},
    };
    this.startupBoosters = args.randomStartupBooster
      ? [...boosters, args.randomStartupBooster]
      : [...boosters];
    this.stats.startupBoosters = [...this.startupBoosters];
    this.id = args.id === undefined ? undefined : environment.playedLevelId(args.id);
    const found = args.data ?? (args.id === undefined ? undefined : environment.levelRecord(args.id));
    const data = checkLevelRecord(found, args.id);
    this.data = data;
    this.points = data.points;
    this.moves = data.moves;
    this.revisionId = data.revision_id ?? undefined;
    this.stumpsData = data.stumps?.selected ? data.stumps : null;
    this.colors = Object.entries(data.colors)
      .map(([code, weight]) => [Number(code) as PieceType, weight] as const)
      .sort(([a], [b]) => a - b)
      .flatMap(([code, weight]) => new Array<PieceType>(Math.max(0, weight)).fill(code));
    this.goals = data.goals.flatMap(([type, count, max]) =>
      type === -1 ? [] : [new Goal(type, count ?? 0, max ?? null)],
    );
    const sources = data.sources;
    this.sources = Array.from({ length: fieldSize }, (_, column) => !sources || sources[column] === 1);
    this.compassDirection = data.compassDirection ?? 0;
  }

  /** Builds the board from the record; called once, before anything else is asked of the board. */
  generateInitialElements(): void {
    generateInitialElements(this);
  }

  // ---- cells ------------------------------------------------------------------------------------------

  isPositionValid(column: number, row: number): boolean {
    return isPositionValid(column, row);
  }

  tileByPosition(column: number, row: number): Tile | null {
    return isPositionValid(column, row) ? this.tiles[column][row] : null;
  }

  elementByPosition(column: number, row: number): Element | null {
    return isPositionValid(column, row) ? this.elements[column][row] : null;
  }

  wrapperByPosition(column: number, row: number): Wrapper | null {
    return isPositionValid(column, row) ? this.wrappers[column][row] : null;
  }

  getPortalAt(column: number, row: number): Portal | null {
    return this.portals.get(indexByCoordinates(column, row)) ?? null;
  }

  /** The item whose top left cell this is, found or not. */
  hiddenItemByPosition(column: number, row: number): HiddenItem | null {
    return this.hiddenItems.find((item) => item.column === column && item.row === row) ?? null;
  }

  /** A cell to be filled; every place outside the field counts as one. */
  isEmptySpace(column: number, row: number): boolean {
    if (!isPositionValid(column, row)) return true;
    return (
      this.elements[column][row] === null &&
      this.wrappers[column][row] === null &&
      !this.tiles[column][row].isEmpty()
    );
  }

  /** The cell the piece comes from is not cleared. */
  placeElementInPosition(element: Element, column: number, row: number): void {
    this.elements[column][row] = element;
    element.column = column;
    element.row = row;
  }

  placeWrapperInPosition(wrapper: Wrapper, column: number, row: number): void {
    this.wrappers[column][row] = wrapper;
    wrapper.column = column;
    wrapper.row = row;
  }

  /** Every piece on the board, column by column from the left, each from the bottom up. */
  allElements(): Element[] {
    const found: Element[] = [];
    for (const column of this.elements)
      for (const element of column) if (element !== null) found.push(element);
    return found;
  }

  /** The pieces beside a cell: left, right, below, above. */
  neighboursByCell(column: number, row: number): Element[] {
    const found: Element[] = [];
    for (const cell of sideCells[indexByCoordinates(column, row)]) {
      const element = this.elements[cell.column][cell.row];
      if (element !== null) found.push(element);
    }
    return found;
  }

  /** The covers beside a cell, in the same order. Walls don't shield them. */
  wrappersByCell(column: number, row: number): Wrapper[] {
    const found: Wrapper[] = [];
    for (const cell of sideCells[indexByCoordinates(column, row)]) {
      const wrapper = this.wrappers[cell.column][cell.row];
      if (wrapper !== null) found.push(wrapper);
    }
    return found;
  }

  /** Whether the piece is a compass that points at the cell. */
  checkCompass(element: Element, column: number, row: number): boolean {
    if (element.type !== pieceTypes.compass) return false;
    const [columnStep, rowStep] = compassSteps[this.compassDirection];
    return element.column + columnStep === column && element.row + rowStep === row;
  }

  /** The pieces beside a cell that a match on it wears down. */
  mutableNeighbours(column: number, row: number): Element[] {
    return this.neighboursByCell(column, row).filter((element) => this.isMutableFrom(element, column, row));
  }

  /** Whether a match on the cell wears down the piece beside it. A compass only asks where it points. */
  isMutableFrom(element: Element, column: number, row: number): boolean {
    if (!is(element.type, group.mutable)) return false;
    if (element.type === pieceTypes.compass) return this.checkCompass(element, column, row);
    return (
      element.blockingDecorator === 0 &&
      this.wrappers[element.column][element.row] === null &&
      this.wallBetweenCoordinates(element.column, element.row, column, row) === null
    );
  }

  /** The pieces of a 2 by 2 boss beside its top left one: right, below, below right. */
  getBossPlaceholders(boss: Readonly<Cell>): (Element | null)[] {
    const { column, row } = boss;
    return [
      this.elementByPosition(column + 1, row),
      this.elementByPosition(column, row - 1),
      this.elementByPosition(column + 1, row - 1),
    ];
  }

  /** The top left quarter of the wheel that a quarter belongs to. */
  getWheel(quarter: Element): Element | null {
    const offset = wheelOffsets[quarter.type];
    if (offset === undefined) return null;
    return this.elementByPosition(quarter.column + offset[0], quarter.row + offset[1]);
  }

  /** All quarters of the wheel: top left, top right, bottom left, bottom right. */
  getWheelElements(quarter: Element): Element[] {
    const wheel = this.getWheel(quarter);
    if (wheel === null) return [];
    return [wheel, ...this.getBossPlaceholders(wheel)].filter((element) => element !== null);
  }

  // ---- walls ------------------------------------------------------------------------------------------

  topWall(column: number, row: number): Wall | null {
    return this.horizontalWalls.get(indexByCoordinates(column, row + 1)) ?? null;
  }

  bottomWall(column: number, row: number): Wall | null {
    return this.horizontalWalls.get(indexByCoordinates(column, row)) ?? null;
  }

  leftWall(column: number, row: number): Wall | null {
    return this.verticalWalls.get(indexByCoordinates(column, row)) ?? null;
  }

  rightWall(column: number, row: number): Wall | null {
    return this.verticalWalls.get(indexByCoordinates(column + 1, row)) ?? null;
  }

  /** The walls on the cell's edges: top, bottom, left, right. */
  wallsByCoordinates(column: number, row: number): Wall[] {
    return [
      this.topWall(column, row),
      this.bottomWall(column, row),
      this.leftWall(column, row),
      this.rightWall(column, row),
    ].filter((wall) => wall !== null);
  }

  hasWalls(): boolean {
    return this.horizontalWalls.size + this.verticalWalls.size > 0;
  }

  wallBetweenCoordinates(column1: number, row1: number, column2: number, row2: number): Wall | null {
    if (column1 === column2) {
      if (Math.abs(row1 - row2) !== 1 || this.horizontalWalls.size === 0) return null;
      return this.bottomWall(column1, Math.max(row1, row2));
    }
    if (row1 !== row2 || Math.abs(column1 - column2) !== 1 || this.verticalWalls.size === 0) return null;
    return this.leftWall(Math.max(column1, column2), row1);
  }

  wallBetweenElements(one: Readonly<Cell>, other: Readonly<Cell>): Wall | null {
    return this.wallBetweenCoordinates(one.column, one.row, other.column, other.row);
  }

  removeWall(wall: Wall): void {
    (wall.isVertical ? this.verticalWalls : this.horizontalWalls).delete(indexByObject(wall));
  }

  // ---- sand -------------------------------------------------------------------------------------------

  /** Whether the view shows sand on the cell; mouse holes and hatches stand in sand too. */
  sandByPosition(column: number, row: number): boolean | null {
    if (!isPositionValid(column, row)) return null;
    if (this.sands === null) return false;
    const type = this.elements[column][row]?.type ?? 0;
    return this.sands[column][row] !== 0 || is(type, group.unchangeable);
  }

  isSandOnCell(object: Readonly<Cell> | null): boolean {
    return object !== null && this.sands !== null && this.sands[object.column][object.row] === sand;
  }

  // ---- the move counters ------------------------------------------------------------------------------

  /** The pieces with an alarm clock, covered ones included. */
  alarmClocks(): Element[] {
    return this.allElements().filter((element) => element.alarmClockMoves !== null);
  }

  updateMoves(): void {
    this.moves--;
    this.totalMoves++;
    this.addToAlarmClocks(-1);
  }

  incrementMoves(value = 5): void {
    this.moves += value;
    this.movesIncrementTimes++;
  }

  incrementAlarmClockMoves(value = 5): void {
    this.addToAlarmClocks(value);
    this.movesIncrementTimes++;
  }

  private addToAlarmClocks(value: number): void {
    for (const { column, row } of allCells) {
      const element = this.elements[column][row];
      if (element !== null && element.alarmClockMoves !== null) element.alarmClockMoves += value;
    }
  }

  /** Every top-up counts as five moves, whatever it gave. */
  movesPurchased(): number {
    return constants.movesToBuy * this.movesIncrementTimes;
  }

  setStarted(): void {
    this.progressData.startedAt = environment.now();
    this.progressData.moveStartedAt = this.progressData.startedAt;
  }

  setFinished(): void {
    this.progressData.isFinished = true;
    this.progressData.finishedAt = environment.now();
  }

  isFinished(): boolean {
    return this.progressData.isFinished;
  }

  // ---- goals and stars --------------------------------------------------------------------------------

  isCompleted(): boolean {
    return this.goals.every((goal) => goal.completed);
  }

  /** A share to two decimals; a level without goals is complete. */
  getCompletedGoalsRate(): number {
    const wanted = this.goals.reduce((sum, goal) => sum + goal.count, 0);
    if (wanted === 0) return 1;
    const collected = this.goals.reduce((sum, goal) => sum + goal.current, 0);
    return Math.round((collected / wanted) * 100) / 100;
  }

  stars(): number {
    if (!this.isCompleted()) return 0;
    const [one, two, three] = this.points;
    if (this.score >= three) return 3;
    if (this.score >= two) return 2;
    return this.score >= one ? 1 : 0;
  }

  updateGoals(chains: readonly Chain[]): number {
    return updateGoals(this, chains);
  }

  // ---- matches ----------------------------------------------------------------------------------------

  prepareForMatches(isBooster = false): void {
    this.boosterUsed = isBooster;
    if (isBooster) this.boosterUsedOnLevel = true;
    this.destroyedWrappers = [];
  }

  detectMatches(options?: MatchOptions): Chain[] {
    return detectMatches(this, options);
  }

  processMatches(options?: MatchOptions): Chain[] {
    return processMatches(this, options);
  }

  handleHiddenItems(): Chain | null {
    return handleHiddenItems(this);
  }

  /** The special pieces that can still be fired. */
  getNotBlockedSpecials(): Element[] {
    return this.allElements().filter(isReadySpecial);
  }

  /** The lowest ready special piece of the right-most column that holds one. */
  getFirstNotBlockedSpecial(): Element | null {
    for (let column = fieldSize - 1; column >= 0; column--) {
      for (const element of this.elements[column]) {
        if (element !== null && isReadySpecial(element)) return element;
      }
    }
    return null;
  }

  // ---- selection and swaps ----------------------------------------------------------------------------

  selectElement(element: Element): void {
    selection.selectElement(this, element);
  }

  swapStarted(): boolean {
    return this.selectedElements.length === 1;
  }

  isNeighbour(one: Element, other: Element): boolean {
    return selection.isNeighbour(one, other);
  }

  neighboursSelected(): boolean {
    return selection.neighboursSelected(this);
  }

  isSwapPossible(): boolean {
    return selection.isSwapPossible(this);
  }

  isMergePossible(): boolean {
    return selection.isMergePossible(this);
  }

  clearSelection(force = false): Element | null {
    return selection.clearSelection(this, force);
  }

  clearSwap(): Element[] {
    return selection.clearSwap(this);
  }

  performSwap(pair: readonly Element[]): readonly Element[] {
    return selection.performSwap(this, pair);
  }

  detectPossibleSwaps(): void {
    detectPossibleSwaps(this);
  }

  hasPossibleSwaps(): boolean {
    return this.possibleSwaps.length > 0;
  }

  resetHint(): void {
    this.hintIndex = null;
  }

  getElementsForHint(): Hint {
    return getElementsForHint(this);
  }

  shuffle(): Element[] | null {
    return shuffle(this);
  }

  // ---- refill and the end of a move -------------------------------------------------------------------

  fillHoles(callback: (moved: Element[]) => void): void {
    fillHoles(this, callback);
  }

  updateElementsOnConveyers(): ConveyerMove[] {
    return updateElementsOnConveyers(this);
  }

  /** Some hatch that lets out water, or nothing. */
  hasSumpHatch(): Element | null {
    return hasSumpHatch(this);
  }

  finishMove(): FinishedMove {
    return finishMove(this);
  }

  findMouseMovements(mice: readonly Element[]): MouseMove[] {
    return findMouseMovements(this, mice);
  }

  // ---- boosters and the finishing bonus ---------------------------------------------------------------

  boosterOn(booster: constants.IngameBooster): void {
    this.booster = booster;
  }

  boosterOff(): void {
    this.booster = null;
  }

  /** The chosen booster, if any. */
  isBoosterOn(): constants.IngameBooster | null {
    return this.booster;
  }

  isBoosterActive(booster: constants.IngameBooster): boolean {
    return this.booster === booster;
  }

  /** Whether the level allows the booster at all. */
  isBoosterAvailable(booster: constants.IngameBooster): boolean {
    return this.data.ingame_boosters[booster] === true;
  }

  boosterAvailableFor(column: number, row: number): boolean {
    return boosterAvailableFor(this, column, row);
  }

  prepareBonus(): BonusTarget[] {
    return prepareBonus(this);
  }

  // ---- the move record --------------------------------------------------------------------------------

  startTrackingMove(options: MatchOptions): void {
    startTrackingMove(this, options);
  }

  setTrackingMoveChain(chain: Chain): void {
    setTrackingMoveChain(this, chain);
  }

  endTrackingMove(chainsCount = 0, pieces: readonly Element[] = [], praise = ''): void {
    endTrackingMove(this, chainsCount, pieces, praise);
  }

  getProgressData(): ProgressData | FinalProgressData {
    return getProgressData(this);
  }

  sendStatistics(): void {
    sendStatistics(this);
  }
}

function isReadySpecial(element: Element): boolean {
  return element.active && element.isSpecial() && !element.isBlocked();
}

/** By direction, the step from a compass to the cell it points at. */
const compassSteps = { 0: [0, 1], 90: [1, 0], 180: [0, -1], 270: [-1, 0] } as const;

/** By quarter, the step to the wheel's top left one. */
const wheelOffsets: Readonly<Partial<Record<PieceType, readonly [number, number]>>> = {
  [pieceTypes.wheel_1]: [0, 0],
  [pieceTypes.wheel_2]: [-1, 0],
  [pieceTypes.wheel_3]: [0, 1],
  [pieceTypes.wheel_4]: [-1, 1],
};
