/**
 * Writes `index.html` next to a finished web build: what a host's page needs to run the game. The table of values is
 * generated from the comments of `HostPage`, the interface that the game itself uses; the lines that start the game are
 * those of the host pages here.
 */
import { readFileSync } from 'node:fs';
import type { Plugin } from 'vite';
import { startLines } from '../pages/start.ts';

const read = (path: string): string => readFileSync(new URL(path, import.meta.url), 'utf8');

const asText = (text: string): string =>
  text.replaceAll('&', '&amp;').replaceAll('<', '&lt;').replaceAll('>', '&gt;');

export interface HostValue {
  readonly name: string;
  readonly type: string;
  readonly meaning: string;
}

/** The members of an interface in a source file, each with the comment above it. */
export function membersOf(source: string, name: string): HostValue[] {
  const [, body = ''] = new RegExp(`export interface ${name} \\{\\n([\\s\\S]*?)\\n\\}`).exec(source) ?? [];
  const members = body.matchAll(/(?: {2}\/\*\*([\s\S]*?)\*\/\n)? {2}(\w+)\??: ([\s\S]*?);(?=\n {2}[\w/]|$)/g);
  return Array.from(members, ([, comment = '', name = '', type = '']) => ({
    name,
    type: type.replace(/\s+/g, ' '),
    meaning: comment.replace(/\s*\n\s*\*?\s*/g, ' ').trim(),
  }));
}

export function guidePage(): string {
  const source = read('../../src/game/platform/host_page.ts');
  const rows = membersOf(source, 'HostPage').map(
    ({ name, type, meaning }) =>
      `<tr><td><code>${name}</code></td><td><code>${asText(type)}</code></td><td>${asText(meaning)}</td></tr>`,
  );
  const start = startLines('/game_client/game.js?2.31', 'src="…"');
  return read('guide.html')
    .replace('<!-- values -->', () => rows.join('\n        '))
    .replace('<!-- start -->', () => asText(start));
}

export function hostGuide(): Plugin {
  return {
    name: 'tidewend-host-guide',
    apply: 'build',
    generateBundle() {
      this.emitFile({ type: 'asset', fileName: 'index.html', source: guidePage() });
    },
  };
}
