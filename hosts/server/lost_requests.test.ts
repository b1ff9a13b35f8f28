/**
 * A web build on a bad connection to its game server: requests get lost, responses get lost or truncated, the server
 * refuses for a moment. A player who keeps retrying ends up with the same state as the server, with each coin and
 * life counted once.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { expect, test, vi } from 'vitest';
import { setLog } from '../../src/engine';
import { seededRandom } from '../../src/game/match3_level/model/random';
import { pageValues } from '../pages/page';
import { GameServer } from './game_server';

const noAnswer = { status: 0, text: '', headers: {} };

test.each([1, 2, 3])('a bad line costs time, but neither coins nor lives (%i)', async (seed) => {
  setLog(() => {});
  const folder = mkdtempSync(join(tmpdir(), 'players-'));
  const server = new GameServer({ folder, platform: 'vk' });
  const http = createServer((request, response) => server.handle(request, response, () => response.end()));
  await new Promise<void>((resolve) => http.listen(0, '127.0.0.1', resolve));
  const base = `http://127.0.0.1:${(http.address() as AddressInfo).port}`;

  // The page's game is a separate program: it gets its own modules.
  vi.resetModules();
  const engine = await import('../../src/engine');
  const { TestGame } = await import('../../src/game/testing/game');
  const { setHostPage } = await import('../../src/game/platform/host_page');
  const { services } = await import('../../src/game/platform/services/services');
  const { Player } = await import('../../src/game/models/player/player');
  const { setSignature } = await import('../../src/game/transport/server/request_client');
  const { initiateEvent } = await import('../../src/game/transport/actions/game_events');
  const game = new TestGame({ build: 'web', platform: 'vk' });
  const page = pageValues(server, 'vk', new URLSearchParams());
  setHostPage(page);
  setSignature(page.signatureName, page.signatureValue);
  services.shop.creditPackages.populate(page.creditPackages ?? []);
  const player = Player.setCurrentPlayer(page.playerState);

  const random = seededRandom(seed);
  const faults = { asked: 0, lost: 0 };
  engine.setHttp(async ({ url, method, headers, body }) => {
    faults.asked += 1;
    const fate = random();
    if (fate < 0.2) return noAnswer;
    if (fate < 0.3) return { status: 503, text: '', headers: {} };
    const response = await fetch(base + url, { method, headers, body: body as string });
    const text = await response.text();
    if (fate > 0.6) return { status: response.status, text, headers: {} };
    faults.lost += 1;
    return fate < 0.5 ? noAnswer : { status: 200, text: text.slice(0, 20), headers: {} };
  });

  /** Presses again until the rules have decided. */
  const play = async (...[name, data]: Parameters<typeof initiateEvent>): Promise<boolean> => {
    for (;;) {
      const ends: { granted: boolean; failure?: string }[] = [];
      initiateEvent(name, data, (end) => ends.push(end));
      while (ends.length === 0) {
        await new Promise((resolve) => setImmediate(resolve));
        game.device.advance(500);
      }
      const [end] = ends;
      if (end?.granted || end?.failure === 'not_enough_money') return Boolean(end?.granted);
    }
  };
  for (let round = 1; round <= 4; round += 1) {
    expect(await play('payment_success', { package: 121 })).toBe(true);
    for (const booster of ['hammer', 'balloon']) await play('buy_ingame_booster', { booster });
    await play('start_level', { levelId: round, startupBoosters: '' });
    await play('lose_level', { levelId: round, score: 0 });
  }

  const { playerState } = pageValues(server, 'vk', new URLSearchParams());
  const { money, lives, boosters } = player;
  expect(playerState).toMatchObject({ money, lives, boosters });
  const boosterPrices = 60 + 90;
  expect(money).toBe(25 + 4 * (350 - boosterPrices));
  expect(faults.lost).toBeGreaterThan(10);

  engine.setHttp();
  game.close();
  setLog();
  await new Promise((resolve) => http.close(resolve));
  rmSync(folder, { recursive: true });
});
