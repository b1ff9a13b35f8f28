/**
 * Game actions on the server: the game's own rules decide, and the response is applied to the server's player by the
 * game's own code. The page gets the original response, and does the same to its player.
 */
import { clock } from '../../src/engine';
import { LevelLogic } from '../../src/game/models/level_logic';
import type { Player } from '../../src/game/models/player/player';
import type {
  ActionAnswer,
  ActionName,
  AnswerRecord,
  GameEventResponse,
} from '../../src/game/transport/actions/actions';
import { onEventInitiated } from '../../src/game/transport/actions/game_events';
import schedule from '../../src/native/events.json';
import { overtakenFriends } from './friends';

export interface InitiatedEvent {
  eventName: ActionName;
  data?: Record<string, unknown>;
}

/** What only a game server adds or decides: on a phone there are no friends, and the levels are stored locally. */
const ofServer: Readonly<Record<string, (player: Player, answer: AnswerRecord) => object>> = {
  start_level: (_player, answer) => {
    const { levelId } = answer as unknown as ActionAnswer<'start_level'>;
    return { levelData: LevelLogic.getLevelData(levelId) };
  },
  // The page sends back what it was given; the rewards of events aren't security-relevant.
  events_data_loaded: () => ({ ...schedule, time: Math.floor(clock.now() / 1000) }),
  win_level: (player, answer) => overtakenFriends(player, answer as unknown as ActionAnswer<'win_level'>),
  collect_friends_bonus(player) {
    const friendsBonusCollected = player.friendsBonusNumber();
    if ((player.friendsInvited ?? 0) < friendsBonusCollected) return { failure: 'friends_bonus_unavailable' };
    return { friendsBonusCollected, reward: player.friendsBonusReward() };
  },
};

/** On a phone the screens make sure that no bonus level is started while it is locked. */
function refuseLockedLevel(player: Player, { eventName, data }: InitiatedEvent): AnswerRecord | undefined {
  const levelId = String(data?.levelId);
  if (eventName !== 'start_level' || player.getBonusLevelTime(levelId) === 0) return undefined;
  const bonusLevelUnlocker = { [levelId]: player.bonusLevelUnlock?.[levelId] };
  return { ...data, failure: 'bonus_level_unavailable', bonusLevelUnlocker };
}

function decide(player: Player, { eventName, data }: InitiatedEvent): AnswerRecord {
  let decided: AnswerRecord = {};
  player.processEvent(eventName, data, (answer) => {
    decided = answer;
  });
  if (decided.failure || !Object.hasOwn(ofServer, eventName)) return decided;
  return { ...decided, ...ofServer[eventName]?.(player, decided) };
}

export function initiateEvent(player: Player, event: InitiatedEvent): GameEventResponse {
  const { eventName } = event;
  const data = refuseLockedLevel(player, event) ?? decide(player, event);
  onEventInitiated({ eventName, data: structuredClone(data) });
  return { eventName, data };
}
