// Shows one of the scenes beside it. Tests call `show(name)`; in a browser the name stands after "#".
import { director, type Scene, startRenderer, view } from '../../../src/engine';

export type SceneMaker = () => Scene | Promise<Scene>;

const makers = import.meta.glob<SceneMaker>('./scenes/*.ts', { import: 'default' });

async function show(name: string): Promise<void> {
  const load = makers[`./scenes/${name}.ts`];
  if (!load) throw new Error(`No scene "${name}"`);
  const make = await load();
  director.run(await make());
  // Twice, since the first frame may be under way.
  for (let i = 0; i < 2; i++) await new Promise(requestAnimationFrame);
}

declare global {
  interface Window {
    show: typeof show;
    isReady?: boolean;
  }
}

view.setDesignSize(800, 600);
await startRenderer();
window.show = show;
window.isReady = true;
if (location.hash) await show(location.hash.slice(1));
