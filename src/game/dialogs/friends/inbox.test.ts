/*
 * Drives the inbox through its buttons and compares three records of the simulated game: the boxes
 * opened for sending, the requests posted to the server and the texts still shown. `open` supplies
 * what the server has found, and the tests then close the boxes one by one as sent, cancelled or
 * failed. This makes the order of sending visible, as well as what remains in the inbox after an
 * interruption.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { Node } from '../../../engine';
import { dialogs } from '../../platform/registry';
import { FriendsGame, friends } from '../../testing/friends_game';
import { textsOf } from '../../testing/screen_game';
import type { AppRequest, ServerAnswers } from '../../transport/server/answers';
import { DialogManager } from '../dialog_manager';
import { InboxDialog } from './inbox_dialog';

let game: FriendsGame;
beforeEach(() => {
  game = new FriendsGame();
});
afterEach(() => game.close());

const load = 'GET /app_requests.json';
const accept = 'PUT /app_requests/accept.json';

/** From different friends, newest first. */
const requests = (type_name: AppRequest['type_name'], count: number): AppRequest[] =>
  friends
    .slice(0, count)
    .map((sender, index) => ({ id: 100 + sender.id, type_name, created_at: index, sender }))
    .toReversed();

/**
 * Values in `found` replace the defaults. The inbox is created twice on purpose: the second call
 * comes before the first has loaded and must not lead to a second dialog.
 */
async function open(found: Partial<ServerAnswers['app_requests_loaded']>): Promise<void> {
  game.answers[load] = { event_type: 'app_requests_loaded', inboxCount: 2, appRequests: [], ...found };
  InboxDialog.create();
  InboxDialog.create();
  await game.play();
  expect(game.open).toEqual(['InboxDialog']);
}

/** The first text of each block. */
const shown = () => textsOf(game.find('InboxDialog') ?? new Node()).filter((text) => / /.test(text));
/**
 * The request ids match those made by `requests`: friend 3 has the request 103.
 */
const life = (id: number) => ({
  from_request_id: 100 + id,
  receiver_id: id,
  type: 'send_live',
  source: 'inbox_dialog',
});
const sentTo = (...ids: number[]) => ids.map((id) => ['/app_requests.json', life(id)]);
const invitation = "Invite friends and they'll send you free lives!";

// The list arrives as friends 7 to 1, yet Mia, friend 1, is named in the header and gets the first
// box.
test('one press sends a life to everybody who has asked for one, the oldest request first', async () => {
  await open({ appRequests: requests('ask_live', 7) });
  expect(game.player.inboxCount).toBe(2);
  expect(shown()).toEqual(['Mia and 6 other friends asked to send them a life', invitation]);
  await game.press('send');
  for (const id of [1, 2, 3, 4, 5, 6, 7]) {
    expect(game.boxes.at(-1)?.[0]).toBe(id);
    // Cancelling for friend 3 skips only this friend: the next box still opens, no life is posted
    // for 3, and the request doesn't stay in the inbox.
    await game.closeBox(id === 3 ? 'cancelled' : 'sent');
  }
  expect(game.posted).toEqual(sentTo(1, 2, 4, 5, 6, 7));
  expect([game.boxes.length, shown()]).toEqual([7, [invitation]]);
});

test('a very long name is cut, and one that looks like a placeholder is not filled in', async () => {
  const [request] = requests('ask_live', 1);
  if (!request) throw new Error('There is no request');
  const from = (name: string) => ({ ...request, sender: { ...request.sender, name } });
  await open({ appRequests: [from('Maximilian Alexander von Hohenberg-Lichtenstein')] });
  expect(shown()[0]).toMatch(/^Maximilian [^…]*… asked you to send her a life$/);
  await game.press('closeButton');
  // The name itself looks like a placeholder of the translated sentence. If it were filled in, the
  // count of other friends, 0, would appear instead.
  await open({ appRequests: [from('%{count}')] });
  expect(shown()[0]).toBe('%{count} asked you to send her a life');
});

// Unlike a cancelled box, a failed one ends the sequence and keeps the friend. The boxes are
// therefore for 1, 2, then 2 again and 3, whose box is still open at the end.
test('a failed request stops the sequence; the next press starts with the same friend', async () => {
  await open({ appRequests: requests('ask_live', 3) });
  await game.press('send');
  await game.closeBox('sent');
  await game.closeBox('failed');
  expect([game.boxes.length, game.posted]).toEqual([2, sentTo(1)]);
  await game.press('send');
  await game.closeBox('sent');
  expect([game.boxes.map(([id]) => id), game.posted]).toEqual([[1, 2, 2, 3], sentTo(1, 2)]);
});

test('if another button is pressed before the response, the life still counts for the friend who got it', async () => {
  const friendsJoined = friends.slice(4, 6);
  await open({ appRequests: requests('ask_live', 2), friendsJoined });
  await game.press('send');
  // Kept because `help` opens a newer box, and the older one is the one to be closed first.
  const [first] = game.boxes;
  await game.press('help');
  await game.closeBox('sent', first);
  // Mia has her life and is gone, but Noah remains: the late response counts without continuing
  // the interrupted sequence.
  expect(shown()).toEqual([
    'Noah asked you to send him a life',
    'Aiko and another friend joined Tidewend!',
    invitation,
  ]);
  await game.closeBox('sent');
  await game.closeBox('sent');
  // New friends haven't asked for anything, so their lives are posted without a request id.
  const { from_request_id: _, ...help } = life(5);
  expect(game.posted).toEqual([
    ...sentTo(1),
    ['/app_requests.json', help],
    ['/app_requests.json', { ...help, receiver_id: 6 }],
  ]);
  expect(shown()).toEqual(['Noah asked you to send him a life', invitation]);
});

test("on VK's mobile page new friends get their lives without a box", async () => {
  // The platform is chosen when the game is created, so the one from `beforeEach` is closed and
  // replaced; `afterEach` then closes the new one.
  game.close();
  game = new FriendsGame('vk_mobile');
  await open({ friendsJoined: friends.slice(0, 2) });
  await game.press('help');
  expect([game.boxes, game.posted.length, game.find('help_friends')]).toEqual([[], 2, undefined]);
});

test('only the missing lives are accepted; refused ones reappear', async () => {
  game.player.setLives(3);
  // After a refusal all four friends must be back in the block and the lives unchanged, so that
  // the next press can post the same two requests again.
  game.answers[accept] = 500;
  await open({ appRequests: requests('send_live', 4) });
  await game.press('accept');
  const all = 'Mia and 3 other friends sent you a life';
  expect([shown()[0], game.player.lives]).toEqual([all, 3]);

  // `lives` is the number added, not the new total: 3 + 2 = 5. Only requests 101 and 102 are used
  // up, and the other two stay.
  game.answers[accept] = { event_type: 'app_requests_accepted', lives: 2, inboxCount: 5 };
  await game.press('accept');
  const taken = ['/app_requests/accept.json', { type_name: 'send_live', request_ids: [101, 102] }];
  expect(game.posted).toEqual([taken, taken]);
  expect([shown()[0], game.player.lives, game.player.inboxCount]).toEqual([
    'Sofia and another friend sent you a life',
    5,
    5,
  ]);
  // With 5 lives none is missing, so another press must not post anything.
  await game.press('accept');
  expect(game.posted).toHaveLength(2);
});

test('a message can be hidden once its link has been followed; then the next one appears', async () => {
  const message = { id: 1, text: 'New places!', url: '', displayed: false };
  const next = { ...message, id: 2, text: 'Old places!' };
  await open({ adminMessages: [message, next] });
  // The message hasn't been displayed yet, so its hide button is disabled and the press must not
  // reach the server.
  await game.press('hide');
  expect(game.posted).toEqual([]);
  game.answers['PUT /admin_messages/mark_displayed.json'] = {
    event_type: 'admin_message_displayed',
    inboxCount: 1,
    message: { id: 1, displayed: true },
  };
  // The answer brings the messages that are left, and the block is built anew from the first of
  // them.
  game.answers['PUT /admin_messages/hide.json'] = {
    event_type: 'admin_message_hidden',
    inboxCount: 1,
    adminMessages: [next],
  };
  await game.press('more');
  await game.press('hide');
  expect(shown()).toContain('Old places!');
});

test('an inbox that can not be loaded makes way for the next dialog, and can be opened later', async () => {
  game.answers[load] = 500;
  DialogManager.addToQueue('RateDialog');
  dialogs.open('InboxDialog', true);
  // Checked before any time passes: while loading, the inbox already counts as running and the
  // game waits for it.
  expect([game.isWaiting, InboxDialog.isRunning]).toEqual([true, true]);
  await game.play();
  expect([game.isWaiting, game.open]).toEqual([false, ['RateDialog']]);
  await game.press('closeButton');
  // Works only if the failed attempt no longer counts as running. The single logged screen also
  // shows that the automatic opening, which never appeared, wasn't logged.
  await open({});
  expect([shown(), game.screens.filter((path) => path.startsWith('/inbox/'))]).toEqual([
    [invitation],
    ['/inbox/open/manual'],
  ]);
});
