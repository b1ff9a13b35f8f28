/**
 * The levels of an episode as a road on a sheet of paper, row by row, with the bonus levels below. Belongs to the map's
 * stand-in and goes with it.
 */
import {
  forever,
  Menu,
  moveBy,
  moveTo,
  NineSlice,
  Node,
  type Point,
  point,
  Sprite,
  sequence,
} from '../../engine';
import { MenuItemSprite } from '../components/buttons/levels_menu';
import { Caption } from '../components/caption';
import { Label } from '../components/label';
import { record } from '../lib/i18n';
import { positions } from '../lib/positions';
import { resources } from '../lib/resource_manager';
import type { LevelId } from '../models/ids';
import { LevelLogic } from '../models/level_logic';
import { getCurrentPlayer } from '../models/player/current_player';

const levelCount = 20;
const bonusCount = 6;

interface Look {
  readonly paper: readonly [width: number, height: number];
  readonly columns: number;
  readonly step: readonly [x: number, y: number];
  /** From the middle of the paper to the first row. */
  readonly top: number;
  readonly bonusStep: number;
  readonly scale: number;
}

const looks = {
  normal: { paper: [1500, 800], columns: 7, step: [195, 185], top: 255, bonusStep: 195, scale: 1.3 },
  vertical: { paper: [1000, 1400], columns: 4, step: [230, 215], top: 520, bonusStep: 150, scale: 1.4 },
} as const satisfies Record<string, Look>;

const paperInset = 96;
/** From one stone of the path to the next. */
const dotStep = 44;
const avatarHeight = 26;
/** s */
export const walkDuration = 1.5;

export class LevelRoad extends Node {
  private readonly look: Look = positions.lookOf<Look>(looks) ?? looks.normal;
  private readonly path = new Node();
  private readonly avatar = new Sprite('default_ava.png');

  constructor(
    private readonly episode: number,
    private readonly open: (levelId: LevelId) => void,
  ) {
    super();
    const paper = new NineSlice(resources.path('dialog_bg') ?? '', paperInset);
    paper.setContentSize(...this.look.paper);
    const title = new Caption(record('data.locations')[episode] ?? '');
    title.setWidth(620);
    title.setPosition(0, this.look.paper[1] / 2);
    const menu = new Menu();
    for (const node of [paper, title, this.path, menu]) this.addChild(node);
    for (let index = 1; index <= levelCount; index++) {
      if (index < levelCount) this.addPath(this.placeOf(index), this.placeOf(index + 1));
      this.addLevel(menu, LevelLogic.levelNumberByIndex(episode, index), this.placeOf(index));
    }
    for (let index = 1; index <= bonusCount; index++) {
      const x = this.look.bonusStep * (index - (bonusCount + 1) / 2);
      const y = this.look.top - this.look.step[1] * Math.ceil(levelCount / this.look.columns);
      this.addBonusLevel(menu, LevelLogic.bonusLevelNumberByIndex(episode, index), point(x, y));
    }
    this.avatar.setAnchor(0.5, 0);
    this.addChild(this.avatar);
  }

  /** Rows run to and fro. */
  private placeOf(index: number): Point {
    const { columns, step, top } = this.look;
    const row = Math.floor((index - 1) / columns);
    const column = (index - 1) % columns;
    const x = (row % 2 === 0 ? column : columns - 1 - column) - (columns - 1) / 2;
    return point(x * step[0], top - row * step[1]);
  }

  private addPath(from: Point, to: Point): void {
    const count = Math.floor(Math.hypot(to.x - from.x, to.y - from.y) / dotStep);
    for (let i = 1; i < count; i++) {
      const stone = new Sprite('bonus_dot_locked.png');
      stone.setPosition(from.x + ((to.x - from.x) * i) / count, from.y + ((to.y - from.y) * i) / count);
      this.path.addChild(stone);
    }
  }

  private addButton(menu: Menu, id: LevelId, frame: string, place: Point): MenuItemSprite {
    const lockedFrame = `map_base_${LevelLogic.isBonusLevel(id) ? 'bonus_' : ''}locked.png`;
    const open = () => this.open(id);
    const button = new MenuItemSprite(`${frame}.png`, `${frame}_indicate.png`, lockedFrame, open);
    button.name = `level ${id}`;
    button.scale = this.look.scale;
    button.setPosition(place.x, place.y);
    button.setEnabled(getCurrentPlayer().isLevelUnlocked(id));
    menu.addChild(button);
    return button;
  }

  private addLevel(menu: Menu, id: number, place: Point): void {
    const player = getCurrentPlayer();
    const isNext = id === player.level;
    const button = this.addButton(menu, id, isNext ? 'map_base_current' : 'map_base_star', place);
    const number = new Label(id, Label.sizes.medium);
    number.setPosition(button.width / 2, button.height / 2 + 4);
    button.addChild(number);
    if (isNext) this.standAt(place);
    const stars = player.getStars(id);
    if (stars > 0) put(button, `map_star_${stars}.png`, 4);
  }

  private addBonusLevel(menu: Menu, id: string, place: Point): void {
    const button = this.addButton(menu, id, 'map_base_bonus', place);
    const player = getCurrentPlayer();
    if (!button.isEnabled) put(button, 'map_locked.png', button.height / 2);
    else if (player.isLevelCompleted(id)) put(button, 'map_bonus_done.png', button.height / 2);
    else if (player.getBonusLevelTime(id) > 0) put(button, 'bonuslevel_alarm_clock.png', button.height / 2);
    else put(button, `map_bonus_${LevelLogic.isSouvenirLevel(id) ? 'gift' : 'fact'}.png`, button.height / 2);
  }

  // ---- the player

  private standAt({ x, y }: Point): void {
    this.avatar.setPosition(x, y + avatarHeight);
  }

  bob(): void {
    this.avatar.stopAllActions();
    this.avatar.run(forever(sequence(moveBy(0.6, 0, 10), moveBy(0.6, 0, -10))));
  }

  /** From the level before to the one to play next. */
  walk(): void {
    const index = getCurrentPlayer().level - LevelLogic.levelNumberByIndex(this.episode, 0);
    if (index < 2 || index > levelCount) return;
    const { x, y } = this.avatar;
    this.standAt(this.placeOf(index - 1));
    this.avatar.run(moveTo(walkDuration, x, y));
  }
}

function put(button: Node, frame: string, y: number): void {
  const picture = new Sprite(frame);
  picture.setPosition(button.width / 2, y);
  button.addChild(picture);
}
