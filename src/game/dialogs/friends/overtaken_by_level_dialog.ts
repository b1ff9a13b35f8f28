/** The player has completed more levels than a friend, who is shown one level behind. */
import { Button } from '../../components/buttons/button';
import { Label } from '../../components/label';
import { positions } from '../../layout/positions';
import { getCurrentPlayer } from '../../models/player/current_player';
import { t } from '../../platform/i18n';
import type { FriendRecord } from '../../transport/server/answers';
import { OvertakenDialog, type OvertakenLooks } from './overtaken_dialog';

const { small, medium } = Label.sizes;

const settings: OvertakenLooks = {
  normal: {
    box: 'medium',
    title: positions.overtakenByLevelTitle,
    picture: { at: positions.overtakenByLevelSprite, frame: 'overtaken_by_level.png' },
    friendName: { at: positions.overtakenByLevelFriendName, fontSize: small, room: 200 },
    friendResult: { at: positions.overtakenByLevelFriendLevel, fontSize: small, room: 190 },
    friendAvatar: positions.overtakenByLevelFriendAvatar,
    playerName: { at: positions.overtakenByLevelPlayerName, fontSize: small, room: 200 },
    playerResult: { at: positions.overtakenByLevelPlayerLevel, fontSize: small, room: 190 },
    playerAvatar: positions.overtakenByLevelPlayerAvatar,
    supportFriend: { at: positions.overtakenByLevelSupportFriendText, room: 410 },
    send: { at: positions.overtakenByLevelSendButton, room: 390 },
    sendSize: Button.sizes.medium,
    hasLevelText: true,
  },
  vertical: {
    box: 'level',
    title: 'hidden',
    picture: { at: positions.overtakenByLevelSprite, frame: 'vertical_overtaken_by_level.png' },
    friendName: { at: positions.overtakenByLevelFriendName, fontSize: medium, room: 220 },
    friendResult: { at: positions.overtakenByLevelFriendLevel, fontSize: medium },
    friendAvatar: positions.overtakenByLevelFriendAvatar,
    playerName: { at: positions.overtakenByLevelPlayerName, fontSize: medium, room: 220 },
    playerResult: { at: positions.overtakenByLevelPlayerLevel, fontSize: medium },
    playerAvatar: positions.overtakenByLevelPlayerAvatar,
    supportFriend: positions.overtakenByLevelSupportFriendText,
    send: positions.overtakenByLevelSendButton,
    sendSize: Button.sizes.big,
  },
};

export class OvertakenByLevelDialog extends OvertakenDialog {
  constructor(friend: FriendRecord) {
    const player = getCurrentPlayer();
    const level = player.level - 1;
    super(settings, {
      subject: 'overtaken_by_level',
      screenPath: `/level/${level}/pass_by_level`,
      friend,
      friendResult: level,
      ownResult: player.level,
      message: t(`overtaken_by_level.send_live_text.${player.getGender()}`, { level }),
    });
  }
}
