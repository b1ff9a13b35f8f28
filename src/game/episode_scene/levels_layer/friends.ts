/** Friends appear next to the levels they have reached. */
import { Sprite } from '../../../engine';
import { UrlSpriteLoader } from '../../components/waiting/url_sprite_loader';
import type { LevelMarkup } from '../../data/locations/markup';
import { positions } from '../../layout/positions';
import { Player } from '../../models/player/player';
import type { FriendRecord } from '../../transport/server/answers';
import type { LevelButton } from './level_button';

export function addFriend(
  button: LevelButton,
  { friendSide }: LevelMarkup,
  { avatar }: Pick<FriendRecord, 'avatar'>,
): void {
  const frame = new Sprite('default_ava_friend.png');
  frame.position = positions.episodeLevelFriend(friendSide);
  button.addChild(frame);
  new UrlSpriteLoader(Player.avatarUrl(avatar), {
    target: frame,
    size: positions.episodeLevelAvatarSize(),
    position: positions.episodeLevelFriendAvatar(frame),
  });
}
