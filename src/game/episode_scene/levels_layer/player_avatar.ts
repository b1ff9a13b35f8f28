/** The player's own picture on the next level. It bobs there, and hops along when it walks to another one. */
import {
  forever,
  jumpBy,
  moveBy,
  type Point,
  type RunningAction,
  repeat,
  rotateTo,
  Sprite,
  sequence,
  sineInOut,
  together,
  view,
  wait,
} from '../../../engine';
import { UrlSpriteLoader } from '../../components/waiting/url_sprite_loader';
import { positions } from '../../layout/positions';
import { getCurrentPlayer } from '../../models/player/current_player';
import { Player } from '../../models/player/player';

const bob = { height: 15, seconds: 0.58 } as const;
/** `lean`: degrees to either side, alternating with every hop. */
const walk = { seconds: 1.5, rest: 0.2, hops: 4, height: 26, lean: 6 } as const;

export class PlayerAvatar extends Sprite {
  private bobbing: RunningAction | undefined;

  /** `moveToPosition`: where it will walk to, after a level has been won for the first time. */
  constructor(
    place: Point,
    readonly moveToPosition?: Point,
  ) {
    super('default_ava.png');
    this.position = place;
  }

  /** The small picture is good enough for a small page. */
  showPicture(): void {
    const { avatar, smallAvatar } = getCurrentPlayer();
    new UrlSpriteLoader(Player.avatarUrl(view.isFullScreen || !smallAvatar ? avatar : smallAvatar), {
      target: this,
      size: positions.episodeLevelAvatarSize(),
      position: positions.episodeLevelPlayerAvatar(this),
    });
  }

  /** Continues during a walk: the two moves add up. */
  bob(): void {
    const { height, seconds } = bob;
    this.bobbing ??= this.run(forever(sequence(moveBy(seconds, 0, height), moveBy(seconds, 0, -height))));
  }

  /** Ends a moment after the arrival. Nothing if there is nowhere to walk to. */
  walk(): RunningAction | undefined {
    const { moveToPosition: goal } = this;
    if (!goal) return undefined;
    const { seconds, rest, hops, height, lean } = walk;
    const hop = seconds / hops;
    const way = moveBy(seconds, goal.x - this.x, goal.y - this.y).ease(sineInOut);
    const sway = sequence(rotateTo(hop / 2, lean), rotateTo(hop, -lean), rotateTo(hop / 2, 0));
    const hopping = together(jumpBy(seconds, 0, 0, height, hops), repeat(hops / 2, sway));
    return this.run(sequence(together(way, hopping), wait(rest)));
  }
}
