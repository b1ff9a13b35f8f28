/**
 * The game's first script may get lost on the way. The page of a finished game then loads again as soon as the script can
 * be had, since some browsers never ask twice for lost code; if that doesn't help, it tells the player in the browser's
 * language. Nothing else that the page may load is worth a word: the game runs without it.
 */
import type { Plugin } from 'vite';
import { showPlainText } from '../src/game/preloader/plain_text.ts';
import type { LocaleCode } from '../src/locales/languages.ts';
import { noConnection } from '../src/locales/no_connection.ts';

/** Runs in the page, so it only uses its arguments. */
function watchScript(game: string, words: typeof noConnection, show: typeof showPlainText): void {
  const [visit] = performance.getEntriesByType('navigation') as PerformanceNavigationTiming[];
  const tries = visit?.type === 'reload' ? 0 : 3;
  addEventListener(
    'error',
    async ({ target }) => {
      if (!(target instanceof HTMLScriptElement && target.src.endsWith(game))) return;
      for (let seconds = 1; seconds <= tries; seconds++) {
        await new Promise((next) => setTimeout(next, seconds * 1000));
        const isThere = await fetch(target.src).then(
          ({ ok }) => ok,
          () => false,
        );
        if (isThere) {
          location.reload();
          return;
        }
      }
      show(...(words[navigator.language.slice(0, 2) as LocaleCode] ?? words.en));
    },
    true,
  );
}

export const lostCode = (): Plugin => ({
  name: 'tidewend-lost-code',
  apply: 'build',
  transformIndexHtml: (_html, { chunk }) => [
    {
      tag: 'script',
      children: `(${watchScript})(${JSON.stringify(chunk?.fileName)}, ${JSON.stringify(noConnection)}, ${showPlainText})`,
      injectTo: 'head-prepend',
    },
  ],
});
