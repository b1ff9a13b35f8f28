/*
 * Runs the game server behind a real HTTP server on this machine and checks its answers, with
 * players stored in a temporary folder that each test gets anew. The helpers sign a request with
 * the current server, send it and unpack the response, so most tests are a series of actions
 * followed by a look at the stored state. The last test loads a second copy of the game's modules
 * as the page, plays through the same HTTP route, and compares the page's player with the
 * server's.
 */
import { mkdtempSync, readFileSync, rmSync } from 'node:fs';
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { setClock, setLog } from '../../src/engine';
import type { PlayerState } from '../../src/game/models/player/player_record';
import { pageValues } from '../pages/page';
import { GameServer } from './game_server';

/**
 * Shared by the helpers. A restart within a test replaces the other three but keeps the folder,
 * which is how players outlive a server.
 */
let folder: string;
let game: GameServer;
let http: Server;
let base: string;

async function start(): Promise<void> {
  game = new GameServer({ folder, platform: 'vk' });
  // The third argument is what the server calls for requests it leaves alone; the text makes such
  // a 404 recognisable.
  http = createServer((request, response) =>
    game.handle(request, response, () => response.writeHead(404).end('not the game')),
  );
  // Port 0 lets the system choose a free port, so the address can only be built once listening has
  // begun.
  await new Promise<void>((resolve) => http.listen(0, '127.0.0.1', resolve));
  base = `http://127.0.0.1:${(http.address() as AddressInfo).port}`;
}

const stop = () => new Promise((resolve) => http.close(resolve));

beforeEach(async () => {
  setLog(() => {});
  folder = mkdtempSync(join(tmpdir(), 'players-'));
  await start();
});
// The last test replaces the clock, so it is reset here, where a failed test gets too. The folder
// goes last, when the server no longer takes requests.
afterEach(async () => {
  setClock();
  setLog();
  await stop();
  rmSync(folder, { recursive: true });
});

/**
 * The signature is made at the time of the call because a restarted server has a new secret and
 * refuses older ones. Only text starting with "{" is parsed: a refusal has an empty body and stays
 * a string.
 */
async function send(method: string, address: string, { body = {}, player = '1', id = '' } = {}) {
  const headers = { 'X-Game-Signature': game.signatureOf(player), ...(id ? { 'X-Request-Id': id } : {}) };
  const response = await fetch(base + address, {
    method,
    headers,
    ...(method === 'GET' ? {} : { body: JSON.stringify(body) }),
  });
  const text = await response.text();
  return { status: response.status, answer: text.startsWith('{') ? JSON.parse(text) : text };
}

/**
 * Without an id no X-Request-Id is sent; the server then keeps no answer, and a repeated action is
 * executed again.
 */
const act = (eventName: string, data: object = {}, id?: string) =>
  send('PUT', '/game/initiate_event.json', { body: { eventName, data }, id });
const stored = async (player?: string): Promise<PlayerState> =>
  (await send('GET', '/game.json', { player })).answer.state;

describe('who may ask', () => {
  // The server takes the text before the first dot as the player's name, so "../1.abc" gives an
  // empty name. "1." names a real player but is too short, which has to be found before
  // timingSafeEqual, as that throws for unequal lengths.
  test.each([
    ['no signature', {}],
    ['a signature of somebody else', { 'X-Game-Signature': 'other' }],
    ['a name without a signature', { 'X-Game-Signature': '1.' }],
    ['a name that leads out of the folder', { 'X-Game-Signature': '../1.abc' }],
  ])('%s is refused', async (_case, headers) => {
    expect((await fetch(`${base}/game.json`, { headers: headers as Record<string, string> })).status).toBe(
      403,
    );
  });

  test('a signature is only valid for its own player', async () => {
    // The seal is hexadecimal and has no dot, so the split is exact. With the name "2" the forged
    // value is as long as the right one, so the comparison of the bytes decides.
    const [, seal] = game.signatureOf('1').split('.');
    const forged = { 'X-Game-Signature': `2.${seal}` };
    expect((await fetch(`${base}/game.json`, { headers: forged })).status).toBe(403);
  });

  test("requests that aren't the game's are passed on to the page server", async () => {
    expect(await send('GET', '/src/web.ts')).toEqual({ status: 404, answer: 'not the game' });
    const headers = { 'X-Game-Signature': game.signatureOf('1') };
    // The signature has to be right here: it is checked before the body is read, and would
    // otherwise give 403 instead of 400.
    const torn = await fetch(`${base}/game/initiate_event.json`, { method: 'PUT', headers, body: '{"event' });
    expect(torn.status).toBe(400);
    // "//" can't be parsed as a URL even with an origin, and is answered before any route is
    // looked up.
    expect((await fetch(`${base}//`)).status).toBe(400);
  });
});

test('the rules decide, and the response is the request with what they add', async () => {
  expect((await act('buy_lives')).answer).toEqual({
    event_type: 'event_initiated',
    eventName: 'buy_lives',
    data: { failure: 'not_enough_money', target: 'buy_lives' },
  });
  expect((await act('win_level', { levelId: 1, stars: 3, score: 5000 })).answer.data).toMatchObject({
    levelId: 1,
    failure: null,
    lastHighscore: 0,
    lives: 6,
  });
  expect(await stored()).toMatchObject({ level: 2 });

  const bonus = { levelId: '1_2', startupBoosters: '' };
  expect((await act('start_level', bonus)).answer.data.failure).toBeNull();
  // The first start has locked the bonus level. The refusal comes before the rules run, so the
  // answer holds the request's data and two more fields, without level data.
  expect((await act('start_level', bonus)).answer.data).toEqual({
    ...bonus,
    failure: 'bonus_level_unavailable',
    bonusLevelUnlocker: { '1_2': expect.any(Number) },
  });
});

test('an action that arrives twice is applied once, even if the server was restarted in between', async () => {
  await act('payment_success', { package: 122 });
  const first = await act('buy_ingame_booster', { booster: 'hammer' }, 'a-1');
  expect(await act('buy_ingame_booster', { booster: 'hammer' }, 'a-1')).toEqual(first);
  // The new server has nothing in memory, so the same answer can only come from the player's
  // stored data.
  await stop();
  await start();
  expect(await act('buy_ingame_booster', { booster: 'hammer' }, 'a-1')).toEqual(first);
  // 60 was paid once for three hammers: 25 + 1000 - 60 = 965, and 3 + 3 = 6. A new id is a new
  // purchase, which makes 9.
  expect(await stored()).toMatchObject({ money: 25 + 1000 - 60, boosters: { hammer: 3 + 3 } });
  await act('buy_ingame_booster', { booster: 'hammer' }, 'a-2');
  expect(await stored()).toMatchObject({ boosters: { hammer: 9 } });
});

test('a win counts for the level that was won, even if another page has started one since', async () => {
  const start = (levelId: number) => act('start_level', { levelId, startupBoosters: '' });
  const win = (levelId: number) => act('win_level', { levelId, stars: 3, score: 5000 });
  await win(1);
  await start(1);
  await start(2);
  // Level 2 was started last, but level 1 is won again, so the player stays at level 2. Counting
  // the win for the last start would give 3.
  await win(1);
  expect(await stored()).toMatchObject({ level: 2 });
  await start(1);
  await win(2);
  expect(await stored()).toMatchObject({ level: 3 });
});

test('each player has their own game', async () => {
  await act('payment_success', { package: 120 });
  expect([(await stored('1')).money, (await stored('2')).money]).toEqual([85, 25]);
  expect(readFileSync(join(folder, '2.json'), 'utf8')).toContain('state');
});

test('friends: scores, lives in the inbox, and who was overtaken', async () => {
  const { highscores } = (await send('GET', '/players/highscores.json?level=1')).answer;
  expect(highscores.length).toBeGreaterThan(3);
  // Friends' scores stay below 13,000, so this one overtakes them and also leads the list
  // afterwards.
  const won = await act('win_level', { levelId: 1, stars: 3, score: 99_999 });
  expect(won.answer.data.overtakeData.byScore).toMatchObject({ ownScore: 99_999, level: 1 });
  expect((await send('GET', '/players/highscores.json?level=1')).answer.highscores[0]).toMatchObject({
    id: 1,
    score: 99_999,
  });

  for (let loss = 0; loss < 3; loss += 1) await act('start_level', { levelId: 2 });
  const { appRequests, inboxCount } = (await send('GET', '/app_requests.json')).answer;
  // In the first inbox, requests to give and gifts of a life alternate, so these are the ids 2 and
  // 4. No more lives are accepted than there is room for, hence the unfinished starts above.
  const request_ids = appRequests
    .filter(({ type_name }: { type_name: string }) => type_name === 'send_live')
    .map(({ id }: { id: number }) => id);
  const accepted = await send('PUT', '/app_requests/accept.json', { body: { request_ids } });
  expect(accepted.answer).toMatchObject({ lives: 2, inboxCount: inboxCount - 2 });
  expect((await stored()).lives).toBe(4);

  // Friend 105 sent nothing in the first inbox, so a life from them must be the immediate reply to
  // this request.
  const asked = { receiver_id: 105, type: 'ask_live', source: 'ask_friends_dialog_ask_live' };
  await send('POST', '/app_requests.json', { body: asked });
  const inbox = (await send('GET', '/app_requests.json')).answer.appRequests;
  expect(inbox.at(-1)).toMatchObject({ type_name: 'send_live', sender: { id: 105 } });
});

/** Page and server record the same moments milliseconds apart, and a visit makes the daily gift available again. */
function withoutTimes(state: object | undefined): object {
  const { id: _, dailyRewardAvailable: __, ...rest } = { ...state } as Record<string, unknown>;
  // Times in seconds and in milliseconds both exceed 1e9. The detour through JSON also drops
  // undefined fields, so a missing field equals an undefined one.
  const text = JSON.stringify(rest, (_key, value) => (Number(value) > 1e9 ? 'a time' : value));
  return JSON.parse(text);
}

test('a web build plays against the server, and the next page has the same player', async () => {
  // The page's game is a separate program: it gets its own modules.
  vi.resetModules();
  const engine = await import('../../src/engine');
  const { TestDevice } = await import('../../src/game/testing/device');
  const { setHostPage } = await import('../../src/game/platform/host_page');
  const { Player } = await import('../../src/game/models/player/player');
  const { connectBoardToGame } = await import('../../src/game/transport/levels/board_environment');
  const { setSignature, bind } = await import('../../src/game/transport/server/request_client');
  const { onEventInitiated, initiateEvent } = await import('../../src/game/transport/actions/game_events');

  const device = new TestDevice(undefined, 'web', 'vk');
  // This is the setClock imported at the top, so the server's clock follows the page's device.
  setClock(() => device.now);
  const page = pageValues(game, 'vk', new URLSearchParams());
  setHostPage(page);
  connectBoardToGame();
  setSignature(page.signatureName, page.signatureValue);
  // The server's answers carry this event type; the binding applies them to the page's player.
  bind('event_initiated', onEventInitiated);
  engine.setHttp(async ({ url, method, headers, body }) => {
    const response = await fetch(base + url, { method, headers, body: body as string });
    return { status: response.status, text: await response.text(), headers: {} };
  });
  const player = Player.setCurrentPlayer(page.playerState);
  player.adjustCurrentEpisode();

  const play = async (...[name, data]: Parameters<typeof initiateEvent>) => {
    let granted: boolean | undefined;
    initiateEvent(name, data, (end) => {
      granted = end.granted;
    });
    // The response arrives through real input and output, which needs the event loop, while the
    // device's time only moves when advanced. Each round does both until the action has ended.
    while (granted === undefined) {
      await new Promise((resolve) => setImmediate(resolve));
      device.advance(1);
    }
    return granted;
  };
  for (let level = 1; level <= 21; level += 1) {
    await play('start_level', { levelId: level, startupBoosters: '' });
    // Levels 5, 10, 15 and 20 are lost once first, so that losses are compared too.
    if (level % 5 === 0) {
      await play('lose_level', { levelId: level, score: 10 });
      await play('start_level', { levelId: level, startupBoosters: '' });
    }
    await play('win_level', { levelId: level, stars: 3, score: 4000 + level });
  }
  expect(await play('buy_moves', { times: 9 })).toBe(false);
  for (const starsIndex of [0, 1, 2]) await play('collect_stars_reward', { episode: 1, starsIndex });
  await play('spin_gacha');
  await play('toggle_music', { music: false });
  await play('change_locale', { locale: 'de' });

  // Read from the server after all actions, as a reloaded page would get it.
  const next = pageValues(game, 'vk', new URLSearchParams());
  expect(player).toMatchObject({ level: 22, episode: 2, music: false });
  expect(next.locale).toBe('de');
  expect(withoutTimes(player.state())).toEqual(withoutTimes(next.playerState));
  expect([player.progress, player.eventProgress]).toEqual([next.playerProgress, next.playerEventProgress]);
  // The hook after each test only resets the engine imported at the top, so the page's own copy is
  // reset here.
  engine.setHttp();
  device.close();
});
