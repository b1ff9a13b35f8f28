/**
 * The engine's rendering code is fetched by the running game. So that both load at the same time, the page of a
 * finished build preloads it.
 */
import type { Plugin } from 'vite';

export const preloadChunks = (...names: string[]): Plugin => ({
  name: 'tidewend-preload-chunks',
  apply: 'build',
  transformIndexHtml: {
    order: 'post',
    handler: (_html, { bundle = {} }) =>
      Object.values(bundle)
        .filter((file) => file.type === 'chunk' && names.includes(file.name))
        .map(({ fileName }) => ({
          tag: 'link',
          attrs: { rel: 'modulepreload', crossorigin: true, href: `./${fileName}` },
          injectTo: 'head',
        })),
  },
});
