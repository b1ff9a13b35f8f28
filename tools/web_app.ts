/**
 * What a finished game's page tells phones, search engines and chats about the game: an icon for the home screen, a
 * manifest, a description and a preview picture.
 */
import type { HtmlTagDescriptor, Plugin } from 'vite';

const name = 'Tidewend';
const description =
  'A match-3 journey around the world: swap, match three in a row, and travel from Paris to the sea.';
const sky = '#2f97ee';

const manifest = {
  name,
  short_name: name,
  description,
  start_url: './',
  display: 'fullscreen',
  background_color: sky,
  theme_color: sky,
  icons: [
    { src: 'res/preloader/app_icon.png', sizes: '512x512', type: 'image/png', purpose: 'any maskable' },
  ],
};

const link = (rel: string, href: string): HtmlTagDescriptor => ({ tag: 'link', attrs: { rel, href } });
const property = (property: string, content: string): HtmlTagDescriptor => ({
  tag: 'meta',
  attrs: { property, content },
});

export const webApp = (): Plugin => ({
  name: 'tidewend-web-app',
  apply: 'build',
  transformIndexHtml: () => [
    { tag: 'meta', attrs: { name: 'description', content: description } },
    property('og:type', 'website'),
    property('og:title', name),
    property('og:description', description),
    property('og:image', 'res/preloader/preview.jpg'),
    { tag: 'meta', attrs: { name: 'twitter:card', content: 'summary_large_image' } },
    link('manifest', 'manifest.webmanifest'),
    link('apple-touch-icon', 'res/preloader/app_icon.png'),
  ],
  generateBundle() {
    const source = JSON.stringify(manifest, undefined, 2);
    this.emitFile({ type: 'asset', fileName: 'manifest.webmanifest', source });
  },
});
