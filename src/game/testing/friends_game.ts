/**
 * The game on the page of a network, for tests of friends' features: the network's boxes stay open until the test
 * closes them, and the game server returns what the test has specified.
 */
import { events, setHttp } from '../../engine';
import { GameEvents } from '../events/game_events';
import { services } from '../platform/services/services';
import type { RequestEnd } from '../transport/friends/send_request';
import type { UserId } from '../transport/server/answers';
import { definePictures } from './layout_faults';
import { ScreenGame } from './screen_game';

const names = ['Mia', 'Noah', 'Sofia', 'Leo', 'Aiko', 'Ivan', 'Elif'] as const;

export const friends = names.map((name, index) => ({
  id: index + 1,
  name,
  gender: index % 2 === 0 ? 'female' : 'male',
}));

export class FriendsGame extends ScreenGame {
  /** The receivers and messages of the network's boxes. */
  readonly boxes: [receiver: UserId, kind: string, message?: string][] = [];
  /** What the game server was sent. */
  readonly posted: [address: string, body: unknown][] = [];
  /** By method and URL. A number is the status of a failed request. */
  readonly answers: Record<string, object | number> = {};
  isWaiting = false;

  constructor(platform = 'vk') {
    super({ build: 'web', platform });
    definePictures();
    services.requests.send = (...box) => this.boxes.push(box);
    services.requestLoader = {
      showWithDelay: () => {
        this.isWaiting = true;
      },
      hide: () => {
        this.isWaiting = false;
      },
    };
    setHttp(async ({ method, url, body }) => {
      const [address = ''] = url.split('?');
      if (method !== 'GET') this.posted.push([address, JSON.parse(String(body))]);
      const answer = this.answers[`${method} ${address}`] ?? { event_type: 'taken' };
      return typeof answer === 'number'
        ? { status: answer, text: '', headers: {} }
        : { status: 200, text: JSON.stringify(answer), headers: {} };
    });
  }

  /** Closes the box that was opened last, or the one for another friend. */
  async closeBox(end: RequestEnd, [receiver, kind] = this.boxes.at(-1) ?? []): Promise<void> {
    if (end === 'sent') events.raise(GameEvents.requestSuccess, [receiver, kind] as never);
    else if (end === 'cancelled') events.raise(GameEvents.requestCancelled);
    else events.raise(GameEvents.requestFailed, 'refused');
    await this.play();
  }

  override close(): void {
    setHttp();
    super.close();
  }
}
