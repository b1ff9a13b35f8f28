/**
 * A game server for tests, and the bad connection between it and the pages: requests get lost, responses get lost or
 * truncated, the server is unavailable for a moment, and a page may be closed before its response arrives.
 */
import { mkdtempSync, rmSync } from 'node:fs';
import { createServer } from 'node:http';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import type { setHttp } from '../../src/engine';
import { seededRandom } from '../../src/game/match3_level/model/random';
import type { GameEventResponse } from '../../src/game/transport/actions/actions';
import { type HostName, pageValues } from '../pages/page';
import { GameServer } from '../server/game_server';

type Send = NonNullable<Parameters<typeof setHttp>[0]>;

const noAnswer = { status: 0, text: '', headers: {} };

export class BadLine {
  /** If set, everything arrives. */
  isCalm = false;
  readonly random: () => number;

  private constructor(
    private readonly server: GameServer,
    readonly platform: HostName,
    private readonly address: string,
    private readonly close: () => Promise<void>,
    seed: number,
  ) {
    this.random = seededRandom(seed);
  }

  static async start(platform: HostName, seed: number): Promise<BadLine> {
    const folder = mkdtempSync(join(tmpdir(), 'players-'));
    const server = new GameServer({ folder, platform });
    const http = createServer((request, response) => server.handle(request, response, () => response.end()));
    await new Promise<void>((resolve) => http.listen(0, '127.0.0.1', resolve));
    const { port } = http.address() as AddressInfo;
    const close = async () => {
      await new Promise((resolve) => http.close(resolve));
      rmSync(folder, { recursive: true });
    };
    return new BadLine(server, platform, `http://127.0.0.1:${port}`, close, seed);
  }

  stop = (): Promise<void> => this.close();

  happens = (share: number): boolean => !this.isCalm && this.random() < share;

  /** The values for a page opened now. */
  page = () => pageValues(this.server, this.platform, new URLSearchParams());

  /** For one page. `told` gets the server's actual responses. */
  connect(told: (answer: Partial<GameEventResponse>, id: string | undefined) => void = () => {}) {
    const line = { isOpen: true, answersDue: 0 };
    const send: Send = async ({ url, method, headers, body }) => {
      line.answersDue += 1;
      const fate = this.isCalm ? 1 : this.random();
      const response =
        fate < 0.2 ? undefined : await fetch(this.address + url, { method, headers, body: body as string });
      const text = (await response?.text()) ?? '';
      if (text.startsWith('{')) told(JSON.parse(text), headers?.['X-Request-Id']);
      line.answersDue -= 1;
      if (!line.isOpen) return new Promise<never>(() => {});
      if (!response || fate < 0.35) return noAnswer;
      if (fate < 0.4) return { status: 503, text: '', headers: {} };
      return { status: response.status, text: fate < 0.5 ? text.slice(0, 20) : text, headers: {} };
    };
    return Object.assign(line, { send });
  }
}
