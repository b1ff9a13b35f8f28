/**
 * Puts `licences.txt` next to a finished build: what the authors of its libraries, typefaces and emoji pictures
 * require to be passed on. Libraries are found from the modules in the build, so the list can't go out of date.
 */
import { existsSync, readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';
import type { Plugin } from 'vite';

const root = fileURLToPath(new URL('..', import.meta.url));

/** Used in drawings rather than in the code. */
const artPackages = [
  '@expo-google-fonts/rubik',
  '@expo-google-fonts/m-plus-rounded-1c',
  '@lobehub/fluent-emoji-3d',
];

const packageOf = (module: string): string | undefined =>
  /.*node_modules\/((?:@[^/]+\/)?[^/]+)/.exec(module.replaceAll('\\', '/'))?.[1];

/** A typeface's package has a separate licence for the typeface; some packages omit the text. */
function licenceOf(name: string): string {
  const folder = join(root, 'node_modules', name);
  const files = existsSync(folder) ? readdirSync(folder) : [];
  const file =
    files.find((file) => file === 'LICENSE_FONT') ?? files.find((file) => /^licen[cs]e/i.test(file));
  const ours = join(root, 'art/licences', `${name.replace(/^@.*\//, '')}.txt`);
  if (!file && !existsSync(ours)) throw new Error(`No licence text for the package ${name}`);
  return readFileSync(file ? join(folder, file) : ours, 'utf8').trim();
}

export function licences(file = 'licences.txt'): Plugin {
  return {
    name: 'tidewend-licences',
    apply: 'build',
    generateBundle(_options, bundle) {
      const modules = Object.values(bundle).flatMap((part) => (part.type === 'chunk' ? part.moduleIds : []));
      const libraries = new Set(modules.flatMap((module) => packageOf(module) ?? []));
      const entries = [...[...libraries].sort(), ...artPackages].map(
        (name) => `${name}\n${'-'.repeat(name.length)}\n\n${licenceOf(name)}\n`,
      );
      const source = `Tidewend uses the work of others with thanks.\n\n${entries.join('\n\n')}`;
      this.emitFile({ type: 'asset', fileName: file, source });
    },
  };
}
