/** How the game's pages are served and built. The local game server uses it too, in Vite's middleware mode. */
import { defineConfig } from 'vite';
import { gameFiles } from './tools/game_files.ts';

export default defineConfig({
  publicDir: false,
  plugins: [gameFiles()],
  build: {
    outDir: 'build/game',
    // Dialogs are told apart by their classes' names.
    rolldownOptions: { output: { keepNames: true } },
  },
  // What is drawn anew must not load the page anew while somebody plays.
  server: { watch: { ignored: ['**/build/**', '**/art/**'] } },
  optimizeDeps: { include: ['pixi.js', 'howler', 'i18n-js'] },
});
