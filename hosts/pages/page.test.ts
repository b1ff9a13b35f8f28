import { readFileSync } from 'node:fs';
import { expect, test } from 'vitest';
import { hostPageHtml } from './page';

const gamePage = readFileSync(new URL('../../index.html', import.meta.url), 'utf8');

test('the host page starts the web build after its values, and no name breaks out of them', () => {
  const html = hostPageHtml(gamePage, 'ok', { playerState: { name: '</script><script>alert(1)//$&' } });
  const scripts = [...html.matchAll(/\bsrc ?= ?["']([^"']+\.ts)/g)].map(([, source]) => source);
  expect(scripts).toEqual(['/src/web.ts', '/hosts/pages/networks/ok.ts']);
  expect(html).not.toContain('<script>alert');
  expect(html).toContain('alert(1)//$&');
});
