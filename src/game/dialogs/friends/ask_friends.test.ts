import { afterEach, beforeEach, expect, test } from 'vitest';
import type { EditBox } from '../../../engine';
import type { CheckboxWithLabel } from '../../components/buttons/check_boxes';
import { dialogs } from '../../platform/registry';
import { FriendsGame, friends } from '../../testing/friends_game';

let game: FriendsGame;
beforeEach(() => {
  game = new FriendsGame();
});
afterEach(() => game.close());

const list = 'GET /app_requests/friends.json';

async function open(count: number): Promise<void> {
  game.answers[list] = {
    event_type: 'friends_for_app_requests_loaded',
    friends: friends.slice(0, count).map(({ id, name }) => [id, name]),
  };
  dialogs.open('AskFriendsDialog', 'ask_live');
  expect(game.isWaiting).toBe(true);
  await game.play();
  expect([game.isWaiting, game.screens]).toEqual([false, ['/ask_friends_dialog/ask_live/open']]);
}

const boxOf = (id: number) =>
  game.find(`friend_${id}`)?.childByName('selectButton') as CheckboxWithLabel | undefined;
const asked = () => game.boxes.map(([id]) => id);
const tick = (id: number) => boxOf(id)?.onButtonEvent('ended');
const inList = () => friends.map(({ id }) => id).filter((id) => boxOf(id));
const grey = () => inList().filter((id) => !boxOf(id)?.isEnabled);

test('selected friends are asked one after another, and those already asked can not be found again', async () => {
  await open(6);
  tick(4);
  await game.press('send');
  await game.closeBox('sent');
  await game.closeBox('cancelled');
  for (let left = 3; left > 0; left -= 1) await game.closeBox('sent');
  expect([asked(), grey()]).toEqual([
    [1, 2, 3, 5, 6],
    [1, 2, 3, 5, 6],
  ]);
  const record = { type: 'ask_live', source: 'ask_friends_dialog_ask_live' };
  expect(game.posted).toEqual(
    [1, 3, 5, 6].map((id) => ['/app_requests.json', { ...record, receiver_id: id }]),
  );

  tick(3);
  expect(boxOf(3)?.isSelected).toBe(true);
  const field = game.find('EditBox') as EditBox;
  field.type('LE');
  expect(inList()).toEqual([4]);
  field.type('sofia');
  expect(inList()).toEqual([]);
  await game.press('send');
  expect(game.boxes).toHaveLength(5);
});

test('if the button is pressed again before the response, it still counts for the friend who was asked', async () => {
  await open(3);
  tick(1);
  await game.press('send');
  tick(1);
  await game.press('send');
  expect(asked()).toEqual([2, 2]);
  await game.closeBox('sent');
  expect([asked(), grey(), game.posted.length]).toEqual([[2, 2, 1], [2], 1]);
  await game.closeBox('failed');
  expect([asked(), grey()]).toEqual([[2, 2, 1], [2]]);
  await game.press('send');
  expect(asked()).toEqual([2, 2, 1, 1]);
});

test('"Select all" follows the check boxes, and they follow it', async () => {
  await open(3);
  const all = () => game.find('selectAll') as CheckboxWithLabel;
  tick(2);
  expect(all().isSelected).toBe(false);
  tick(2);
  expect(all().isSelected).toBe(true);
  all().onButtonEvent('ended');
  expect(inList().filter((id) => boxOf(id)?.isSelected)).toEqual([]);
});

test('without a response the list is empty, and the dialog can be closed', async () => {
  game.answers[list] = 500;
  dialogs.open('AskFriendsDialog', 'send_live');
  await game.play();
  expect([game.isWaiting, inList()]).toEqual([false, []]);
  await game.press('closeButton');
  expect(game.open).toEqual([]);
});
