/**
 * Keeps a turn from waiting forever. An animation that fails is reported and counts as shown. In test builds a
 * watchdog also reports any operation of the view that does not end.
 */
import { director, log } from '../../../engine';

/** s of frames; the longest cascade step takes a few */
const patience = 15;

/** `isShown` is whether the view is still on stage; off stage nothing has to end. */
export function watched<View extends object>(view: View, isShown: () => boolean): View {
  return new Proxy(view, {
    get(target, name) {
      const member: unknown = Reflect.get(target, name, target);
      if (typeof member !== 'function') return member;
      return (...args: unknown[]) => watch(String(name), () => Reflect.apply(member, target, args), isShown);
    },
  });
}

function watch(name: string, show: () => unknown, isShown: () => boolean): unknown {
  const failed = (error: unknown) => log.error(`The board failed in ${name}`, error);
  try {
    const shown = show();
    if (!(shown instanceof Promise)) return shown;
    if (import.meta.env.MODE !== 'production') awaitEnd(name, shown, isShown);
    return shown.catch(failed);
  } catch (error) {
    failed(error);
    return undefined;
  }
}

function awaitEnd(name: string, shown: Promise<unknown>, isShown: () => boolean): void {
  let waited = 0;
  const stop = director.onStep((seconds) => {
    waited += seconds;
    if (isShown() && waited < patience) return;
    stop();
    if (isShown()) log.error(`The board has not ended ${name}`);
  });
  shown.then(stop, stop);
}
