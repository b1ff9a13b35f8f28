/** The finished web build: the game's code and files in `game_client/`, and a page that explains how to embed it. */
import { defineConfig } from 'vite';
import { gameFiles } from '../tools/game_files.ts';
import { licences } from '../tools/licences.ts';
import game from '../vite.config.ts';
import { hostGuide } from './guide/host_guide.ts';

const client = 'game_client';

export default defineConfig({
  ...game,
  plugins: [gameFiles(client), licences(`${client}/licences.txt`), hostGuide()],
  build: {
    ...game.build,
    outDir: 'build/web',
    rolldownOptions: {
      input: 'src/web.ts',
      output: {
        keepNames: true,
        entryFileNames: `${client}/game.js`,
        chunkFileNames: `${client}/code/[name]-[hash].js`,
        assetFileNames: `${client}/code/[name]-[hash][extname]`,
      },
    },
  },
});
