/** A friend's photograph in a frame. Until it has loaded, or if the friend has none, it shows a grey face. */
import { Sprite } from '../../engine';
import { positions } from '../layout/positions';
import { Player } from '../models/player/player';
import { UrlSpriteLoader } from './waiting/url_sprite_loader';

/** The side of the photograph, which is square. */
export const portraitOpening = 100;

export function createPortrait(avatar: string | null | undefined): Sprite {
  const frame = new Sprite('default_ava_big.png');
  frame.cascadeOpacity = true;
  new UrlSpriteLoader(Player.avatarUrl(avatar), {
    target: frame,
    size: [portraitOpening, portraitOpening],
    position: positions.movesEndedFriendAvatar(frame),
  });
  return frame;
}
