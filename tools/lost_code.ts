/**
 * The game's first script may get lost on the way. The page of a finished game requests it again, and if it never arrives,
 * it tells the player in the browser's language. Nothing else that the page may load is worth a word: the game runs
 * without it.
 */
import type { Plugin } from 'vite';
import { showPlainText } from '../src/game/preloader/plain_text.ts';
import type { LocaleCode } from '../src/locales/languages.ts';
import { noConnection } from '../src/locales/no_connection.ts';

/** Runs in the page, so it only uses its arguments. */
function watchScript(game: string, words: typeof noConnection, show: typeof showPlainText): void {
  let attempts = 0;
  addEventListener(
    'error',
    ({ target }) => {
      if (!(target instanceof HTMLScriptElement && target.src.endsWith(game))) return;
      attempts += 1;
      if (attempts > 3) {
        show(...(words[navigator.language.slice(0, 2) as LocaleCode] ?? words.en));
        return;
      }
      setTimeout(() => {
        const again = document.createElement('script');
        again.type = 'module';
        again.crossOrigin = target.crossOrigin;
        again.src = target.src;
        document.head.append(again);
      }, attempts * 1000);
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
