/**
 * The few requests that the native build sends to a server: the time, the schedule of timed events, and whether a
 * purchase is valid. The responses are generated here, so the game can be played without a server.
 */
import { clock, type HttpRequest, type HttpResponse } from '../engine';
import type { StorePurchase } from '../game/platform/native_bridge';
import schedule from './events.json';
import { isOnline } from './in_app_purchases';

type Answer = (request: HttpRequest) => Record<string, unknown>;

const time = () => Math.floor(clock.now() / 1000);

const answers: Readonly<Record<string, Answer>> = {
  '/time.json': () => ({ event_type: 'time_loaded', time: time() }),
  '/events.json': () => ({ event_type: 'events_data_loaded', time: time(), ...schedule }),
  '/credit_orders/validate_payment.json': ({ body }) => {
    const { orderId, isRefused } = JSON.parse(String(body)) as StorePurchase;
    return { event_type: 'credit_order_validated', result: !isRefused, orderId };
  },
};

export async function answerLocally(request: HttpRequest): Promise<HttpResponse> {
  if (!isOnline()) throw new Error('The browser is offline');
  const path = new URL(request.url, 'http://localhost').pathname;
  const answer = answers[path];
  if (!answer) return { status: 404, text: '', headers: {} };
  return {
    status: 200,
    text: JSON.stringify(answer(request)),
    headers: { 'content-type': 'application/json' },
  };
}
