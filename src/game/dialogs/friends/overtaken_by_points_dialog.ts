/** The player has beaten a friend's score on a level. */
import { Button } from '../../components/buttons/button';
import { Label } from '../../components/label';
import { positions } from '../../layout/positions';
import type { EpisodeId, LevelId } from '../../models/ids';
import { LevelLogic } from '../../models/level_logic';
import { Locations } from '../../models/locations';
import { getCurrentPlayer } from '../../models/player/current_player';
import { findText, localizeNumbers, t } from '../../platform/i18n';
import type { OvertakeData } from '../../transport/server/answers';
import { OvertakenDialog, type OvertakenLooks } from './overtaken_dialog';

const { small } = Label.sizes;

const people = {
  friendName: { at: positions.overtakenByPointsFriendName, fontSize: small, room: 135 },
  friendResult: { at: positions.overtakenByPointsFriendScore, fontSize: small },
  friendAvatar: positions.overtakenByPointsFriendAvatar,
  playerName: { at: positions.overtakenByPointsPlayerName, fontSize: small, room: 135 },
  playerResult: { at: positions.overtakenByPointsPlayerScore, fontSize: small },
  playerAvatar: positions.overtakenByPointsPlayerAvatar,
} as const;

const settings: OvertakenLooks = {
  normal: {
    ...people,
    box: 'medium',
    title: positions.overtakenByPointsTitle,
    picture: { at: positions.overtakenByPointsSprite, frame: 'overtaken_by_points.png' },
    supportFriend: { at: positions.overtakenByPointsSupportFriendText, room: 410 },
    send: { at: positions.overtakenByPointsSendButton, room: 390 },
    sendSize: Button.sizes.medium,
  },
  vertical: {
    ...people,
    box: 'level',
    title: 'hidden',
    picture: { at: positions.overtakenByPointsSprite, frame: 'vertical_overtaken_by_points.png' },
    supportFriend: positions.overtakenByPointsSupportFriendText,
    send: positions.overtakenByPointsSendButton,
    sendSize: Button.sizes.big,
  },
};

/** Names the level in words that a friend understands. */
function messageFor(id: LevelId): string {
  const gender = getCurrentPlayer().getGender();
  const text = (kind: 'bonus' | 'event' | 'normal', level: LevelId, place?: EpisodeId) =>
    t(`overtaken_by_points.send_live_text.${kind}.${gender}`, {
      level: localizeNumbers(level),
      episode: findText(`data.locations.${place}`),
    });
  if (LevelLogic.isBonusLevel(id)) {
    return text('bonus', LevelLogic.bonusLevelNumber(id), LevelLogic.episodeByLevel(id));
  }
  if (LevelLogic.isTheaterLevel(id)) {
    return text('event', LevelLogic.eventLevelNumber(id), Locations.theaterEpisode);
  }
  return text('normal', id);
}

export class OvertakenByPointsDialog extends OvertakenDialog {
  constructor({ friend, friendScore, ownScore, level }: NonNullable<OvertakeData['byScore']>) {
    super(settings, {
      subject: 'overtaken_by_points',
      screenPath: `/level/${level}/pass_by_score`,
      friend,
      friendResult: friendScore,
      ownResult: ownScore,
      message: messageFor(level),
    });
  }
}
