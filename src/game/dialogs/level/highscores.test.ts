import { afterEach, beforeEach, expect, test } from 'vitest';
import { director, events, frames, input, type Node, Scene, setHttp } from '../../../engine';
import { GameEvents } from '../../events/game_events';
import { positions } from '../../layout/positions';
import { setCurrentLocale } from '../../platform/i18n';
import { services } from '../../platform/services/services';
import { TestGame } from '../../testing/game';
import { textsOf } from '../../testing/screen_game';
import { Highscores, type HighscoresOptions } from './highscores';

let game: TestGame;
let scene: Scene;
let told: unknown[];

function start(platform = 'vk', width = 1920, height = 1080): void {
  game = new TestGame({ build: 'web', platform });
  game.player.id = 3;
  positions.setScreenSize({ width, height });
  services.analytics.logScreen = (path) => told.push(path);
  services.requests.send = (receiver, key) => told.push([receiver, key]);
  services.requests.showInvitation = () => told.push('invitation');
  setHttp(async ({ method, url, body }) => {
    told.push([method, url, JSON.parse(String(body))]);
    return { status: 200, text: '{}', headers: {} };
  });
}

beforeEach(() => {
  told = [];
  frames.define({
    'high_score_bg.png': [470, 680],
    'vertical_high_score_bg.png': [880, 440],
    'live.png': [58, 52],
    'live_sent.png': [58, 52],
    'mail.png': [58, 46],
    'complete.png': [56, 50],
    'button_blue.png': [132, 88],
  });
  scene = new Scene();
  director.run(scene);
});
afterEach(() => {
  director.run(undefined);
  setCurrentLocale('en');
  setHttp();
  game.device.close();
});

const people = (from: number, count: number) =>
  Array.from({ length: count }, (_, i) => ({ id: from + i, name: `Friend ${from + i}` }));
const scores = (count: number) =>
  people(1, count).map((friend) => ({ ...friend, score: 1000 - friend.id, life_sent: friend.id === 2 }));

function strip(played: number, toInvite: number, options?: HighscoresOptions, context = 'StartLevelDialog') {
  const answer = { highscores: scores(played), friends_for_invite: people(20, toInvite) };
  const made = new Highscores(47, context, answer, options);
  made.setPosition(960, 540);
  scene.addChild(made);
  return made;
}

const rows = (made: Highscores) => made.recordList.children.map((row) => textsOf(row).join(' '));
/** The sprite at the end of a row. */
const mark = (made: Highscores, row: number) => made.recordList.children[row]?.children.at(-1);

test('friends who have played are first, then friends to invite, as many as there is room for', () => {
  start();
  expect(rows(strip(8, 4))).toHaveLength(6);
  expect(rows(strip(2, 5))).toEqual([
    '1 Friend 1 999',
    '2 Friend 2 998',
    ...[20, 21, 22, 23].map((id) => `Friend ${id} Invite`),
  ]);
  expect(rows(strip(6, 0, { needHideNumber6: true })).at(-1)).toBe(' Friend 6 994');
  expect(rows(new Highscores(47))).toEqual([]);
});

test('in portrait the strip is shorter, and may leave its first row free', () => {
  start('vk_mobile', 1080, 1920);
  const made = strip(8, 4, { needShift: true });
  const [first] = made.recordList.children;
  expect([rows(made).length, first?.y]).toEqual([2, made.recordList.height - 78]);
});

test.each([
  ['en', 'Александра Константинопольская', 'Александра …'],
  ['en', `Ян${'🦊'.repeat(20)}`, /^Ян(🦊)+…$/u],
  ['fa', 'Александра Константинопольская', '…Александра '],
  ['ja', 'ながいなまえのともだちです', 'ながいなまえ…'],
])('in "%s" the name %s is cut between characters', (locale, name, cut) => {
  start();
  setCurrentLocale(locale);
  const label = new Highscores(47).getRecordLabel(name);
  expect(label.getString()).toMatch(cut);
  expect(label.getString()).not.toMatch(/[\ud800-\udbff](?![\udc00-\udfff])/);
  expect(label.boundingBox().width).toBeLessThanOrEqual(185.01);
});

test('a life is sent once; the row shows it when the network confirms it, whatever was pressed since', async () => {
  start();
  const made = strip(4, 1);
  const press = (node: Node | undefined) => {
    const { x = 0, y = 0 } = node?.toScreen({ x: node.width / 2, y: node.height / 2 }) ?? {};
    input.tap(x, y);
  };
  // The second friend already has a life; the third one is the player.
  for (const row of [0, 1, 2, 3, 4]) press(mark(made, row));
  press(made.inviteButton);
  expect(told).toEqual([
    '/level/47/start/send_life',
    [1, 'send_live'],
    '/level/47/start/send_life',
    [4, 'send_live'],
    [20, 'invite'],
    '/level/47/start/invite_friends',
    'invitation',
  ]);
  told = [];
  events.raise(GameEvents.requestSuccess, [1, 'send_live', 77]);
  events.raise(GameEvents.requestSuccess, [20, 'invite']);
  events.raise(GameEvents.requestSuccess, null);
  await Promise.resolve();
  expect(told).toEqual([
    [
      'POST',
      '/app_requests.json',
      { request_id: 77, receiver_id: 1, type: 'send_live', source: 'highscores' },
    ],
    ['PUT', '/players/update_last_invited_friends', { receiver_ids: 20 }],
  ]);
  const frame = (row: number) => (mark(made, row) as { fileName?: string; frameName?: string }).frameName;
  expect(frame(4)).toBe('complete.png');
  told = [];
  press(mark(made, 0));
  press(mark(made, 4));
  expect(told).toEqual([]);
  made.removeFromParent();
  events.raise(GameEvents.requestSuccess, [1, 'send_live']);
  expect(told).toEqual([]);
});
