/*
 * Plays the friends' reward dialog inside a simulated game and judges it by the texts on the
 * screen. A test sets the player's numbers, opens the dialog, prepares the server's decision and
 * presses buttons by their names. The helpers `row` and `filling` reduce the node tree to a string
 * and a width, so they depend on the order in which the dialog adds its nodes.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Node, Sprite } from '../../../engine';
import { dialogs } from '../../platform/registry';
import { FriendsGame } from '../../testing/friends_game';
import { textsOf } from '../../testing/screen_game';

let game: FriendsGame;
beforeEach(() => {
  game = new FriendsGame();
});
afterEach(() => game.close());

const decide = (eventName: string, data: object) => {
  game.answers['PUT /game/initiate_event.json'] = { event_type: 'event_initiated', eventName, data };
};

/**
 * The attributes have to be set before the dialog opens, because its constructor picks the steps
 * and builds the row from them.
 */
async function open(friendsInvited: number, friendsBonusCollected = 0, isAuto = false): Promise<void> {
  game.player.updateAttributes({ friendsInvited, friendsBonusCollected });
  dialogs.open('FriendsBonusDialog', isAuto);
  await game.play();
}
const texts = () => textsOf(game.find('FriendsBonusDialog') ?? new Node()).filter((text) => text !== '');
/** The amounts and steps of the row, and its one button. */
const row = () => {
  // The row is added after the introduction and before the status, so its texts are those between
  // these two sentences.
  const all = texts();
  const isIntro = (text: string) => text.includes('reward for every');
  return all
    .slice(
      all.findIndex(isIntro) + 1,
      all.findIndex((text) => text.endsWith('playing')),
    )
    .join(' ');
};
const filling = () => {
  const fill = game.find('ProgressBar')?.children.find((part) => part instanceof Sprite);
  return fill?.visible ? fill.width : 0;
};

// An uncollected step reads as amount, then number of friends. The share runs from the first step
// to the last: 12 friends between 5 and 25 give (12 - 5) / 20 = 0.35.
test.each([
  [3, 0, '5 5 200 10 3 15 5 20 700 25', 0],
  [12, 0, 'Collect 200 10 3 15 5 20 700 25', 0.35],
  [30, 20, '5 10 15 20 Collect', 1],
  [30, 25, 'Collect 200 35 3 40 5 45 700 50', 0],
])('%i friends, %i of them rewarded: %s', async (invited, collected, steps, share) => {
  // With 1000 friends the bar is full, which gives the width that the share is measured against.
  await open(1000);
  const full = filling();
  await game.press('closeButton');
  await open(invited, collected);
  expect([row(), Math.round((100 * filling()) / full) / 100]).toEqual([steps, share]);
});

test('the server is asked first; what it grants moves to the middle, and the next step can be collected', async () => {
  await open(12);
  decide('collect_friends_bonus', { friendsBonusCollected: 5, reward: { ingameBooster: ['hammer', 7] } });
  const before = game.player.boosters?.hammer ?? 0;
  game.tap('collect');
  // Less than the 0.6 s of the flight, so input is still paused and the close button must do
  // nothing.
  await game.play(0.5);
  await game.press('closeButton');
  expect(game.open).toEqual(['FriendsBonusDialog']);
  // The row offered 5 and the server grants 7: the flying reward has to show the granted amount.
  const collected = ['7', 'You have collected your reward:\n"Hammer" booster'];
  expect(texts()).toEqual(expect.arrayContaining(collected));
  expect(game.player.boosters?.hammer).toBe(before + 7);
  await game.press('continue');
  expect(row()).toBe('5 Collect 3 15 5 20 700 25');
  expect(game.screens).toContain('/friends_bonus/collect/5');
});

test('a refused reward neither flies nor blocks the dialog', async () => {
  await open(12);
  decide('collect_friends_bonus', { failure: 'friends_bonus_unavailable' });
  await game.press('collect');
  expect(row()).toBe('Collect 200 10 3 15 5 20 700 25');
  await game.press('closeButton');
  expect(game.open).toEqual([]);
});

test('its next opening is only timed from now if the map has opened it', async () => {
  decide('show_friends_bonus', {});
  await open(3);
  expect(game.player.friendsBonusShownAt).toBeUndefined();
  await game.press('closeButton');
  await open(3, 0, true);
  expect(game.player.friendsBonusShownAt).toBeDefined();
});
