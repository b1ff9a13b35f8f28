import { afterEach, beforeEach, expect, test } from 'vitest';
import { director, type HttpRequest, Node, Scene, setHttp } from '../../../engine';
import type { BuildKind } from '../../platform/integration';
import { TestGame } from '../../testing/game';
import { initiateWithServerTime } from './with_server_time';

let game: TestGame;
let dialog: Node;
let sent: HttpRequest[];
let answer: { status: number; text: string };

const settled = () => new Promise((resolve) => setImmediate(resolve));

function open(build: BuildKind): void {
  game?.close();
  game = new TestGame({ build });
  [dialog, sent] = [new Node(), []];
  const scene = new Scene();
  scene.addChild(dialog);
  director.run(scene);
  setHttp(async (request) => {
    sent.push(request);
    return { ...answer, headers: {} };
  });
}

beforeEach(() => {
  open('native');
  answer = { status: 200, text: JSON.stringify({ event_type: 'time_loaded', time: game.device.now / 1000 }) };
});
afterEach(() => {
  setHttp();
  director.run(undefined);
  game.close();
});

/** The result so far of picking the daily reward. */
async function pickReward(meanwhile = () => {}) {
  let end: object | undefined;
  void initiateWithServerTime(dialog, () => 'get_daily_reward').then((ended) => {
    end = ended;
  });
  meanwhile();
  await settled();
  game.device.advance(10);
  await settled();
  return end;
}

test('a phone requests the time and sends the action once, with it', async () => {
  game.player.updateAttributes({ level: 5 });
  game.player.setDailyRewardAvailable(true);
  expect(await pickReward()).toMatchObject({ granted: true, data: { currentTime: game.device.now - 10 } });
  expect(sent.map(({ url }) => new URL(url).pathname)).toEqual(['/time.json']);
  expect(game.forget().filter((name) => name === 'get_daily_reward')).toHaveLength(1);
});

test('without a time nothing is sent, and the asker is notified', async () => {
  for (const [status, text, failure] of [
    [0, '', 'connection_lost'],
    [500, '', 'request_failed'],
    [200, '{"event_type": "time_loaded", "time": "soon"}', 'answer_unreadable'],
  ] as const) {
    answer = { status, text };
    expect(await pickReward()).toEqual({ granted: false, failure });
  }
  expect(game.forget()).not.toContain('get_daily_reward');
});

test('nothing is sent for a dialog that was closed meanwhile', async () => {
  expect(await pickReward(() => dialog.removeFromParent())).toBeUndefined();
  expect(game.forget()).not.toContain('get_daily_reward');
});

test('a game server is sent the action immediately', async () => {
  open('web');
  await pickReward();
  expect(sent.map(({ url, body }) => [url, JSON.parse(String(body))])).toEqual([
    ['/game/initiate_event.json', { eventName: 'get_daily_reward', data: {} }],
  ]);
});
