/**
 * What the game server knows about friends: their scores and positions on the map, the requests between them, and the
 * player's inbox. The friends themselves are made up (`people.ts`), the inbox is stored with the player.
 */
import { clock } from '../../src/engine';
import type { LevelId } from '../../src/game/models/ids';
import { LevelLogic } from '../../src/game/models/level_logic';
import type { Player } from '../../src/game/models/player/player';
import { readJson, writeJson } from '../../src/game/models/storage/json_record';
import type { ActionAnswer } from '../../src/game/transport/actions/actions';
import type {
  AdminMessage,
  AppRequest,
  FriendRecord,
  HighscoreRecord,
  OvertakeData,
  UserId,
} from '../../src/game/transport/server/answers';
import { nameOf, otherFriends, type Person, personOf, playingFriends, portraitOf } from '../people';

const recordOf = (person: Person): FriendRecord => ({
  id: person.id,
  name: nameOf(person),
  gender: person.gender,
  avatar: portraitOf(person),
});

// ---- scores and positions

/** A friend's best score on a level: the same for every request; nothing for a level not reached. */
function scoreOf({ id, level }: Person, levelId: LevelId): number {
  if (typeof levelId === 'number' && levelId >= level) return 0;
  const mixed = [...String(levelId)].reduce((sum, sign) => sum * 31 + sign.charCodeAt(0), id * 7919);
  return 4000 + (mixed % 900) * 10;
}

export function highscores(player: Player, levelId: LevelId): HighscoreRecord[] {
  const { lifeSentTo } = readInbox();
  const own = { ...recordOf(personOf(player.id)), score: player.getHighscore(levelId) };
  const others = playingFriends.map((friend) => ({
    ...recordOf(friend),
    score: scoreOf(friend, levelId),
    life_sent: lifeSentTo.includes(friend.id),
  }));
  return [own, ...others].filter(({ score }) => score > 0).toSorted((a, b) => b.score - a.score);
}

export const friendsForInvite = (): FriendRecord[] => otherFriends.map(recordOf);

export function friendsProgress(episode: string): Record<string, FriendRecord> {
  const here = playingFriends.filter(({ level }) => String(LevelLogic.episodeByLevel(level)) === episode);
  return Object.fromEntries(here.map((friend) => [friend.level, recordOf(friend)]));
}

/** Friends overtaken by a win, on the map and in points; called with the player's state before it. */
export function overtakenFriends(
  player: Player,
  { levelId, score, lastHighscore = 0 }: ActionAnswer<'win_level'>,
): { overtakeData?: OvertakeData } {
  const left = levelId === player.level && playingFriends.find(({ level }) => level === player.level);
  // A score on a seasonal level means nothing to a friend later.
  const isSeasonal = LevelLogic.isEventLevel(levelId);
  const friend = playingFriends.find((other) => {
    const theirs = isSeasonal ? 0 : scoreOf(other, levelId);
    return theirs > lastHighscore && theirs < score;
  });
  if (!left && !friend) return {};
  const overtakeData: OvertakeData = {};
  if (left) overtakeData.byLevel = recordOf(left);
  if (friend) {
    const friendScore = scoreOf(friend, levelId);
    overtakeData.byScore = { friend: recordOf(friend), friendScore, ownScore: score, level: levelId };
  }
  return { overtakeData };
}

// ---- the inbox

interface Inbox {
  appRequests: AppRequest[];
  adminMessages: AdminMessage[];
  friendsJoined: FriendRecord[];
  lifeSentTo: UserId[];
}

const inboxKey = 'inbox';

function firstInbox(): Inbox {
  const asked = playingFriends.slice(0, 4).map((friend, i) => ({
    id: i + 1,
    type_name: i % 2 === 0 ? ('ask_live' as const) : ('send_live' as const),
    created_at: Math.floor(clock.now() / 1000) - 60 * i,
    sender: recordOf(friend),
  }));
  const text = 'Welcome aboard! New places open every month.';
  return {
    appRequests: asked,
    adminMessages: [{ id: 1, text, url: '/res/terms_and_conditions.html', displayed: false }],
    friendsJoined: playingFriends.slice(4, 5).map(recordOf),
    lifeSentTo: [],
  };
}

export const readInbox = (): Inbox => readJson<Inbox>(inboxKey) ?? firstInbox();

function changeInbox(changes: Partial<Inbox>): Inbox {
  const inbox = { ...readInbox(), ...changes };
  writeJson(inboxKey, inbox);
  return inbox;
}

export const inboxCount = ({ appRequests, adminMessages }: Inbox = readInbox()): number =>
  appRequests.length + adminMessages.filter(({ displayed }) => !displayed).length;

interface SentRequest {
  readonly receiver_id?: UserId;
  readonly type?: string;
  readonly from_request_id?: UserId;
}

/** Called when the player has sent a friend something; removes the friend's request. */
export function sendRequest({ receiver_id, type, from_request_id }: SentRequest): void {
  if (receiver_id === undefined) return;
  const { appRequests, friendsJoined, lifeSentTo } = readInbox();
  if (type === 'send_live') {
    changeInbox({
      appRequests: appRequests.filter(({ id }) => id !== from_request_id),
      friendsJoined: friendsJoined.filter(({ id }) => id !== Number(receiver_id)),
      lifeSentTo: [...lifeSentTo, Number(receiver_id)],
    });
  } else if (type === 'ask_live') {
    const id = Math.max(clock.now(), ...appRequests.map((request) => request.id + 1));
    changeInbox({ appRequests: [...appRequests, lifeFrom(personOf(receiver_id), id)] });
  }
}

/** These friends send a life immediately. */
const lifeFrom = (friend: Person, id: number): AppRequest => ({
  id,
  type_name: 'send_live',
  created_at: Math.floor(clock.now() / 1000),
  sender: recordOf(friend),
});

/** Accepts the lives sent by friends, as many as the player has room for. */
export function acceptRequests(
  player: Player,
  ids: readonly UserId[],
): { lives: number; inboxCount: number } {
  const { appRequests } = readInbox();
  const accepted = appRequests
    .filter(({ id, type_name }) => type_name === 'send_live' && ids.includes(id))
    .slice(0, player.leftLivesToMax());
  const lives = accepted.length;
  player.addLives(lives);
  const left = changeInbox({ appRequests: appRequests.filter((request) => !accepted.includes(request)) });
  return { lives, inboxCount: inboxCount(left) };
}

export function markDisplayed(messageId: unknown): { inboxCount: number } {
  const adminMessages = readInbox().adminMessages.map((message) =>
    message.id === messageId ? { ...message, displayed: true } : message,
  );
  return { inboxCount: inboxCount(changeInbox({ adminMessages })) };
}

export function hideMessage(messageId: unknown): { inboxCount: number; adminMessages: AdminMessage[] } {
  const adminMessages = readInbox().adminMessages.filter(({ id }) => id !== messageId);
  return { inboxCount: inboxCount(changeInbox({ adminMessages })), adminMessages };
}
