/**
 * Turns touches into moves. A swap is made by two taps or by dragging towards a neighbour; while a booster is
 * selected, a touch aims it instead. The model knows which pairs may be swapped; this only decides what a touch
 * means, and keeps the marks on the board in step with the model's selection.
 */
import { input, type Touch, type TouchHandlers, view } from '../../../engine';
import { AudioManager, audioManager } from '../../assets/audio_manager';
import { isInputEnabled } from '../../layout/input_switch';
import { positions } from '../../layout/positions';
import { Tutorial } from '../../tutorials/tutorial';
import type { ElementsLayer } from '../level_layers';
import type { Level } from '../model/level';
import type { Element } from '../model/objects/element';

/** What the player can do to the board. */
export interface BoardMoves {
  /** A pair that may be swapped or merged, in the order of selection. */
  swap(pair: readonly Element[]): void;
  /** Neighbours that may not. */
  failSwap(pair: readonly Element[]): void;
  useBooster(column: number, row: number): void;
}

type Board = Pick<
  ElementsLayer,
  'positionForCoords' | 'coordsForPosition' | 'selectElement' | 'removeSelection'
>;

/** A drag of at least this fraction of a cell is a swap. */
const swipeShare = 0.15;
/** Moving less than this still counts as a tap. */
const tapSlack = 5;

export class BoardInput implements TouchHandlers {
  /** The piece under the finger, until it makes a move or the finger is lifted. */
  private draggedElement: Element | null = null;

  constructor(
    private readonly level: Level,
    private readonly board: Board,
    private readonly moves: BoardMoves,
  ) {}

  began(touch: Touch): boolean {
    if (!isInputEnabled()) return false;
    const { level, board } = this;
    const [column, row] = board.positionForCoords(Math.round(touch.x), Math.round(touch.y));
    if (!level.isBoosterOn()) this.press(level.elementByPosition(column, row));
    else if (level.boosterAvailableFor(column, row)) {
      this.resetTranspositionProcess();
      this.moves.useBooster(column, row);
    }
    Tutorial.processPlayerAction('click');
    return true;
  }

  private press(element: Element | null): void {
    if (!element) return;
    const { level } = this;
    const [chosen] = level.selectedElements;
    const canBeTouched = element.isAvailableForEventProcess();
    if (level.swapStarted() && !(canBeTouched && (element.selected || level.isNeighbour(element, chosen)))) {
      this.clearSelection();
    }
    if (canBeTouched) this.draggedElement = element;
  }

  moved(touch: Touch): void {
    if (isOffScreen(touch)) {
      input.touchCancelled();
      return;
    }
    const { draggedElement: dragged, level } = this;
    if (!dragged) return;
    const dx = Math.round(touch.x) - Math.round(touch.start.x);
    const dy = Math.round(touch.y) - Math.round(touch.start.y);
    const isDrag = Math.max(Math.abs(dx), Math.abs(dy)) > tapSlack;
    if (isDrag && level.swapStarted() && !dragged.selected) this.clearSelection();
    const step = this.swipe(dragged, touch, dx, dy);
    if (step) this.release(level.elementByPosition(dragged.column + step[0], dragged.row + step[1]));
  }

  /** The step towards the neighbour that a drag points to; nothing while the drag is too short. */
  private swipe(dragged: Element, touch: Touch, dx: number, dy: number): [number, number] | undefined {
    const tileSize = positions.match3TileSize();
    const cell = this.board.coordsForPosition(dragged.column, dragged.row);
    const isFar = (way: number, place: number, middle: number) =>
      Math.abs(way) > swipeShare * tileSize ||
      (way !== 0 && Math.abs(Math.round(place) - middle) >= tileSize / 2);
    if (Math.abs(dx) > Math.abs(dy)) return isFar(dx, touch.x, cell.x) ? [Math.sign(dx), 0] : undefined;
    return isFar(dy, touch.y, cell.y) ? [0, Math.sign(dy)] : undefined;
  }

  ended(touch: Touch): void {
    const { draggedElement: dragged, level } = this;
    if (!dragged || level.isBoosterOn()) return;
    const [column, row] = this.board.positionForCoords(Math.round(touch.x), Math.round(touch.y));
    this.release(level.elementByPosition(column, row));
  }

  /** Released over another piece it is a drag, otherwise a tap. */
  private release(target: Element | null): void {
    const { draggedElement: dragged, level } = this;
    if (!dragged) return;
    this.draggedElement = null;
    if (target?.isAvailableForEventProcess() && level.isNeighbour(dragged, target)) {
      for (const element of [dragged, target]) if (!element.selected) level.selectElement(element);
      this.processEventFor(target);
    } else {
      level.selectElement(dragged);
      this.processEventFor(dragged);
    }
  }

  cancelled(): void {
    this.draggedElement = null;
    if (this.level.swapStarted()) this.clearSelection();
  }

  /** A dialog or a request interrupted the touch; the selection stays. */
  lost(): void {
    this.draggedElement = null;
  }

  /** Acts on the current selection. */
  private processEventFor(element: Element): void {
    const { level, board, moves } = this;
    if (Tutorial.isBlocked(element)) return;
    board.removeSelection();
    if (level.isSwapPossible() || level.isMergePossible()) moves.swap(level.clearSwap());
    else if (level.neighboursSelected()) moves.failSwap(level.clearSwap());
    else if (element.selected) board.selectElement(element);
  }

  private clearSelection(): void {
    audioManager.playSound(AudioManager.sounds.elementDeselect);
    this.level.clearSelection();
    this.board.removeSelection();
  }

  resetTranspositionProcess(): void {
    this.level.clearSelection(true);
    this.board.removeSelection();
  }
}

/** A mouse that has left the game's window with its button down. */
function isOffScreen({ x, y }: Touch): boolean {
  return x < 0 || y < 0 || x > view.width || y > view.height;
}
