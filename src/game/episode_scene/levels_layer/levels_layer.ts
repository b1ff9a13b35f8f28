/**
 * One episode of the map: its picture with the level buttons on the road, dotted ways to the bonus levels, and the player
 * on the level to play next.
 */
import {
  forever,
  loader,
  moveBy,
  moveTo,
  Node,
  type Point,
  point,
  Sprite,
  sequence,
  sineInOut,
} from '../../../engine';
import { resources } from '../../assets/resource_manager';
import { LevelsMenu, MenuItemSprite } from '../../components/buttons/levels_menu';
import { Label } from '../../components/label';
import type { LevelMarkup } from '../../data/locations/markup';
import { calculateBezierLength, getPointAtBezierPath } from '../../layout/bezier';
import { positions } from '../../layout/positions';
import type { EpisodeId, LevelId } from '../../models/ids';
import { LevelLogic } from '../../models/level_logic';
import { Locations } from '../../models/locations';
import { getCurrentPlayer } from '../../models/player/current_player';

/** From one stone of a dotted way to the next. */
const stoneStep = 60;
/** s */
export const walkDuration = 1.5;

/** The halves of a map as they lie on each other, from below. */
export function mapPictures(episode: EpisodeId): string[] {
  const prefix = positions.isVerticalOrientation() ? 'vertical_' : '';
  return ['bottom', 'top'].flatMap(
    (half) => resources.path(`${prefix}location_${episode}_${half}_jpg`) ?? [],
  );
}

const sizes = { normal: [1920, 2700], vertical: [1080, 2800] } as const;

export class LevelsLayer extends Node {
  private readonly picture = new Node();
  private readonly buttons = new Map<LevelId, MenuItemSprite>();
  private readonly menu = new LevelsMenu();
  private readonly avatar = new Sprite('default_ava.png');

  constructor(
    readonly episode: EpisodeId,
    private readonly open: (levelId: LevelId) => void,
  ) {
    super();
    this.updateView();
  }

  /** Everything anew, from the player's state. */
  updateView(): void {
    this.removeAllChildren();
    this.menu.removeAllChildren();
    this.buttons.clear();
    this.setContentSize(...(positions.lookOf<readonly [number, number]>(sizes) ?? sizes.normal));
    this.scale = positions.widthAspect;
    this.addChild(this.picture);
    this.showPictures();
    const ways = new Node();
    this.addChild(ways);
    this.addChild(this.menu);
    const { episode } = this;
    const key = positions.isVerticalOrientation() ? `vertical_${episode}` : episode;
    const levels = Locations.loadLocation(key)?.levels ?? [];
    for (const level of levels) this.addLevel(level);
    for (const level of levels) this.addWay(ways, level);
    ways.bake();
    this.standAt(getCurrentPlayer().level);
  }

  /** Those halves that have come. */
  showPictures(): void {
    this.picture.removeAllChildren();
    mapPictures(this.episode).forEach((path, i) => {
      if (!loader.has(path)) return;
      const half = new Sprite(path);
      half.setAnchor(0, 0);
      half.setPosition(0, (i * this.height) / 2);
      this.picture.addChild(half);
    });
  }

  /** Where the player stands, from the lower edge of the map as it is shown. */
  get playerHeight(): number {
    return this.avatar.y * this.scale;
  }

  private addLevel({ id, position: [x, y] }: LevelMarkup): void {
    const player = getCurrentPlayer();
    const isBonus = LevelLogic.isBonusLevel(id);
    const kind = isBonus ? 'map_base_bonus' : id === player.level ? 'map_base_current' : 'map_base_star';
    const locked = isBonus ? 'map_base_bonus_locked.png' : 'map_base_locked.png';
    const button = new MenuItemSprite(`${kind}.png`, `${kind}_indicate.png`, locked, () => this.open(id));
    button.name = `level ${id}`;
    button.menuType = 'level';
    button.setPosition(Math.round((x * this.width) / 100), Math.round((y * this.height) / 100));
    button.setEnabled(player.isLevelUnlocked(id));
    this.menu.addChild(button);
    this.buttons.set(id, button);
    if (isBonus) put(button, bonusPicture(id, button.isEnabled), positions.episodeLevelBonusDoneIcon(button));
    else {
      const number = new Label(id, Label.sizes.small);
      number.position = positions.episodeLevelTitle(button);
      button.addChild(number);
      const stars = player.getStars(id);
      if (stars === 1 || stars === 2 || stars === 3) {
        put(button, `map_star_${stars}.png`, positions.episodeLevelStarsIcon(button, stars));
      }
    }
  }

  /** Stones along the curve from a regular level to its bonus level. */
  private addWay(ways: Node, { id, path }: LevelMarkup): void {
    const end = this.buttons.get(id);
    if (!path || !end || !LevelLogic.isBonusLevel(id)) return;
    const index = LevelLogic.bonusLevelsRelations[LevelLogic.bonusLevelNumber(id)] ?? 1;
    const level = LevelLogic.levelNumberByIndex(Number(this.episode), index);
    const start = this.buttons.get(level);
    if (!start) return;
    const from = (node: Point, offset: Point) => point(node.x + offset.x, node.y + offset.y);
    const [origin, destination] = [from(start, path.origin), from(end, path.destination)];
    const curve = [origin, from(origin, path.cp1), from(destination, path.cp2), destination] as const;
    const count = Math.ceil(calculateBezierLength(...curve) / stoneStep);
    const isOpen = getCurrentPlayer().isLevelCompleted(level);
    for (let i = 0; i <= count; i++) {
      const stone = new Sprite(isOpen ? 'bonus_dot.png' : 'bonus_dot_locked.png');
      stone.position = getPointAtBezierPath(...curve, i / count);
      ways.addChild(stone);
    }
  }

  // ---- the player

  private standAt(level: LevelId): void {
    const button = this.buttons.get(level);
    if (!button) return;
    this.avatar.position = positions.episodeMenuAvatar(button);
    if (!this.avatar.parent) this.addChild(this.avatar);
  }

  bob(): void {
    this.avatar.stopAllActions();
    this.avatar.run(forever(sequence(moveBy(0.58, 0, 15), moveBy(0.58, 0, -15))));
  }

  /** From the level before to the one to play next. */
  walk(): void {
    const { level } = getCurrentPlayer();
    const { x, y } = this.avatar;
    this.standAt(level - 1);
    this.avatar.run(moveTo(walkDuration, x, y).ease(sineInOut));
  }
}

function bonusPicture(id: string, isOpen: boolean): string {
  const player = getCurrentPlayer();
  if (!isOpen) return 'map_locked.png';
  if (player.isLevelCompleted(id)) return 'map_bonus_done.png';
  if (player.getBonusLevelTime(id) > 0) return 'bonuslevel_alarm_clock.png';
  return LevelLogic.isSouvenirLevel(id) ? 'map_bonus_gift.png' : 'map_bonus_fact.png';
}

function put(button: Node, frame: string, place: Point): void {
  const picture = new Sprite(frame);
  picture.position = place;
  button.addChild(picture);
}
