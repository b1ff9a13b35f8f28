// `npm start`: sets up what playing needs on a machine that has nothing but Node.js, and serves the game.
import { installPackages } from './setup.mjs';

installPackages();
// From here on there are packages, so the rest is TypeScript.
const { register } = await import('tsx/esm/api');
register();
await import(new URL('play.ts', import.meta.url).href);
