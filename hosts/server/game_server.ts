/**
 * The local game server: takes the requests of the web builds, checks the page's signature, and responds with
 * `routes`. It is a stand-in for development and tests. A request that arrives twice, such as after a lost response,
 * is executed once: the responses to the last requests, and to all payments and gifts, are stored with the player, in
 * the same write as what they changed.
 */
import { createHmac, randomBytes, timingSafeEqual } from 'node:crypto';
import type { IncomingMessage, ServerResponse } from 'node:http';
import { log } from '../../src/engine';
import { GameEvents } from '../../src/game/events/game_events';
import { loadAllLevels, provideLevels } from '../../src/game/levels/levels';
import { openShop } from '../../src/game/models/shop/shop';
import { readJson, writeJson } from '../../src/game/models/storage/json_record';
import { provideServices } from '../../src/game/platform/services/services';
import { levelFiles } from '../../tools/levels/files';
import { creditPackagesIn } from './credit_packages';
import { isPlayerId, Players } from './players';
import { drawPortrait } from './portraits';
import { routes } from './routes';

/** The page passes this name to the game; as a header its "_" are "-". */
export const signatureName = 'X_Game_Signature';
const signatureHeader = signatureName.replaceAll('_', '-').toLowerCase();

const answersKept = 30;
const longestBody = 1_000_000;

type Next = () => void;

class Refusal extends Error {
  constructor(readonly status: number) {
    super(`Refused with status ${status}`);
  }
}

async function readBody(request: IncomingMessage): Promise<Record<string, unknown>> {
  const parts: Buffer[] = [];
  let length = 0;
  for await (const part of request as AsyncIterable<Buffer>) {
    parts.push(part);
    length += part.length;
    if (length > longestBody) throw new Refusal(413);
  }
  try {
    const body: unknown = JSON.parse(Buffer.concat(parts).toString('utf8') || '{}');
    if (typeof body === 'object' && body && !Array.isArray(body)) return body as Record<string, unknown>;
  } catch {
    // Logged below.
  }
  throw new Refusal(400);
}

export class GameServer {
  readonly players: Players;
  /** Signatures are valid until the server restarts; older pages have to be reloaded. */
  private readonly secret = randomBytes(32);
  private readonly levels: Promise<unknown>;

  constructor({ folder, platform }: { folder: string; platform: string }) {
    this.players = new Players(folder, platform);
    provideLevels(levelFiles);
    this.levels = loadAllLevels();
    const shop = openShop();
    shop.creditPackages.populate(creditPackagesIn());
    provideServices({ shop });
  }

  signatureOf(playerId: string): string {
    return `${playerId}.${createHmac('sha256', this.secret).update(playerId).digest('hex')}`;
  }

  /** Handles the requests of the game and leaves all others to `next`. */
  readonly handle = (request: IncomingMessage, response: ServerResponse, next: Next): void => {
    const origin = 'http://localhost';
    if (!URL.canParse(request.url ?? '/', origin)) {
      response.writeHead(400).end();
      return;
    }
    const url = new URL(request.url ?? '/', origin);
    const [, portrait] = /^\/portraits\/(\d{1,9})\.png$/.exec(url.pathname) ?? [];
    if (portrait) {
      response.writeHead(200, { 'content-type': 'image/png' }).end(drawPortrait(Number(portrait)));
      return;
    }
    const address = `${request.method} ${url.pathname}`;
    if (!Object.hasOwn(routes, address)) {
      next();
      return;
    }
    this.answer(request, address, url.searchParams).then(
      (text) => response.writeHead(200, { 'content-type': 'application/json; charset=utf-8' }).end(text),
      (error: unknown) => {
        if (!(error instanceof Refusal)) log.error(`${address} failed`, error);
        response.writeHead(error instanceof Refusal ? error.status : 500).end();
      },
    );
  };

  private async answer(request: IncomingMessage, address: string, query: URLSearchParams): Promise<string> {
    const playerId = this.signer(request);
    const body = await readBody(request);
    await this.levels;
    const requestId = request.headers['x-request-id'];

    // Everything from here on is synchronous: the rules only know one player at a time.
    const player = this.players.enter(playerId);
    // Pages that were closed too early report these when the player comes back, however late.
    const isLasting = body.eventName === GameEvents.paymentSuccess || address === 'POST /app_requests.json';
    const key = isLasting ? 'lastingAnswers' : 'answers';
    const kept = readJson<[id: string, answer: string][]>(key) ?? [];
    const known = kept.find(([id]) => id === requestId);
    if (known) return known[1];
    const text = JSON.stringify(routes[address]?.({ player, query, body }));
    if (typeof requestId === 'string') {
      writeJson(key, [...kept, [requestId, text]].slice(isLasting ? 0 : -answersKept));
    }
    this.players.save(playerId);
    return text;
  }

  /** The player whose page has signed the request. */
  private signer(request: IncomingMessage): string {
    const given = Buffer.from(String(request.headers[signatureHeader] ?? ''));
    const [playerId = ''] = given.toString().split('.');
    const right = Buffer.from(this.signatureOf(playerId));
    if (!isPlayerId(playerId) || given.length !== right.length || !timingSafeEqual(given, right)) {
      throw new Refusal(403);
    }
    return playerId;
  }
}
