import { afterEach, beforeEach, expect, test } from 'vitest';
import { events, Node } from '../../../engine';
import { GameEvents } from '../../events/game_events';
import { setCurrentLocale } from '../../platform/i18n';
import { dialogs } from '../../platform/registry';
import { FriendsGame, friends } from '../../testing/friends_game';
import { textsOf } from '../../testing/screen_game';
import { DialogManager } from '../dialog_manager';

let game: FriendsGame;
beforeEach(() => {
  game = new FriendsGame();
  Object.assign(game.player, { level: 15, name: 'Ann Lee' });
});
afterEach(() => {
  setCurrentLocale('en');
  game.close();
});

const [friend] = friends as [(typeof friends)[number]];
const overtake = (level: number | string) =>
  dialogs.open('OvertakenByPointsDialog', { friend, friendScore: 100, ownScore: 200, level });

test('the friend is one level behind; sending a life closes the dialog, and the next one opens', async () => {
  DialogManager.addToQueue('RateDialog');
  dialogs.open('OvertakenByLevelDialog', friend);
  await game.play();
  const texts = textsOf(game.find('OvertakenByLevelDialog') ?? new Node());
  expect(texts).toEqual(expect.arrayContaining(['Mia', 'Level 14', 'Ann', 'Level 15']));
  const path = '/level/14/pass_by_level';
  expect(game.screens).toEqual([path, '/overtaken_by_level_dialog/open']);

  await game.press('send');
  const message = "I just beat level 14 and now I'm ahead of you! Here's a life, try to catch up to me!";
  expect([game.boxes, game.screens.at(-1)]).toEqual([[[1, 'send_live', message]], `${path}/send_life`]);
  events.raise(GameEvents.requestSuccess, null);
  await game.closeBox('cancelled');
  expect(game.open).toEqual(['OvertakenByLevelDialog']);
  await game.press('send');
  await game.closeBox('sent');
  expect(game.open).toEqual(['RateDialog']);
  const record = { receiver_id: 1, type: 'send_live', source: 'overtaken_by_level' };
  expect(game.posted).toEqual([['/app_requests.json', record]]);
});

test.each([
  [57, "I've beaten your score on level 57!"],
  ['3_2', "I've beaten your score on bonus level 2 in Rome!"],
  ['theater_4', 'I beat your score on level 4 episode Theater!'],
])('level %s is named to the friend', async (level, words) => {
  overtake(level);
  await game.press('send');
  expect(game.boxes[0]?.[2]).toContain(words);
  expect(game.screens[0]).toBe(`/level/${level}/pass_by_score`);
});

test.each(['OvertakenByPointsDialog', 'OvertakenByLevelDialog'] as const)(
  'a long name stays readable on its column in the %s',
  async (name) => {
    const longName = { ...friend, name: 'Maximilian Alexander von Hohenberg' };
    if (name === 'OvertakenByLevelDialog') dialogs.open(name, longName);
    else dialogs.open(name, { friend: longName, friendScore: 100, ownScore: 200, level: 3 });
    await game.play();
    const label = game.find('friendName')?.children[0];
    expect(textsOf(label)[0]).toMatch(/^Maxi.*…$/);
    expect(label?.scale).toBeGreaterThan(0.75);
  },
);

test('in Persian digits the friend reads on which level the score was beaten', async () => {
  setCurrentLocale('fa');
  overtake(57);
  await game.press('send');
  expect(game.boxes[0]?.[2]).toContain('۵۷');
});
