import { afterEach, beforeEach, expect, test } from 'vitest';
import { director, events, type HttpRequest, input, Scene, setHttp } from '../../../engine';
import { ResponseEvents } from '../../events/response_events';
import { Player } from '../../models/player/player';
import { services } from '../../platform/services/services';
import { TestDevice } from '../../testing/device';
import { bind, unbind } from '../server/request_client';
import { ask } from './ask';
import { onEventInitiated } from './game_events';

let device: TestDevice;
let scene: Scene;
let sent: HttpRequest[];
let answers: [status: number, answer?: object][];
const overlay = { isShown: false };
let touches: number;

beforeEach(() => {
  device = new TestDevice(undefined, 'web');
  Player.createCurrentPlayer();
  services.requestLoader = {
    showWithDelay: () => Object.assign(overlay, { isShown: true }),
    hide: () => Object.assign(overlay, { isShown: false }),
  };
  bind(ResponseEvents.eventInitiated, onEventInitiated);
  sent = [];
  setHttp(async (request) => {
    sent.push(request);
    const [status, answer] = answers.shift() ?? [0];
    return { status, text: answer ? JSON.stringify(answer) : '', headers: {} };
  });
  scene = new Scene();
  touches = 0;
  scene.onTouch({ began: () => Boolean(++touches) });
  director.run(scene);
});

afterEach(() => {
  director.run(undefined);
  unbind(ResponseEvents.eventInitiated);
  setHttp();
  device.close();
});

const settled = () => new Promise((resolve) => setImmediate(resolve));

/** Sends a request, taps the screen before and after the response, and returns how it ended. */
async function askForLives(options?: Parameters<typeof ask>[3]) {
  let end: object | undefined;
  void ask('buy_lives', {}, undefined, options).then((answer) => {
    end = answer;
  });
  expect(overlay.isShown).toBe(true);
  input.tap(5, 5);
  for (let i = 0; i < 5 && !end; i++) {
    await settled();
    device.advance(5000);
  }
  await settled();
  input.tap(5, 5);
  expect([overlay.isShown, touches]).toEqual([false, 1]);
  return end;
}

const granted = { event_type: 'event_initiated', eventName: 'buy_lives', data: {} };

test.each<[string, typeof answers, object]>([
  ['granted', [[200, granted]], { granted: true }],
  [
    'refused',
    [[200, { ...granted, data: { failure: 'not_enough_money' } }]],
    { failure: 'not_enough_money' },
  ],
  ['failed', [[500, {}]], { failure: 'request_failed' }],
  ['lost twice', [[0], [0]], { failure: 'connection_lost' }],
  [
    'answered with what no player can be given',
    [[200, { ...granted, eventName: 'spin_gacha' }]],
    { failure: 'answer_unreadable' },
  ],
  ['answered with trouble', [[200, { event_type: 'server_error' }]], { failure: 'server_error' }],
])("the asker's input is paused under the overlay until the action is %s", async (_, given, end) => {
  answers = given;
  expect(await askForLives()).toMatchObject(end);
});

test('a quiet request raises no notices; when sent again it has the same id', async () => {
  const notices: string[] = [];
  for (const name of ['connectionLost', 'server_error'] as const)
    events.on(name, () => notices.push(name), notices);
  bind(ResponseEvents.serverError, () => notices.push('trouble'));
  answers = [[500, {}], [0], [0], [200, { event_type: 'server_error' }]];
  for (let i = 0; i < 3; i++) {
    touches = 0;
    await askForLives({ quiet: true, id: 'report 1' });
  }
  expect(notices).toEqual([]);
  expect(new Set(sent.map(({ headers }) => headers?.['X-Request-Id']))).toEqual(new Set(['report 1']));
  unbind(ResponseEvents.serverError);
  events.offAll(notices);
});
