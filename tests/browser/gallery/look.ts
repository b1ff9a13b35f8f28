// Hangs a few exhibits only, for whoever works on them:
//
//     npx tsx tests/browser/gallery/look.ts widgets buttons,prices [--window portrait] [--at 0.5,2] [--locale de]
//
// The pictures go where the gallery's own go. Exits with 1 when something was wrong with them.
import { parseArgs } from 'node:util';
import { Gallery, type WindowName, windows } from './gallery';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    window: { type: 'string', default: 'landscape' },
    at: { type: 'string', default: '0' },
    locale: { type: 'string', default: 'en' },
  },
});
const [module, exhibits] = positionals;
if (!module || !exhibits) throw new Error('Name the module and its exhibits');

for (const window of values.window.split(',')) {
  if (!(window in windows)) throw new Error(`The windows are ${Object.keys(windows).join(', ')}`);
  const gallery = await Gallery.open(window as WindowName);
  try {
    for (const exhibit of exhibits.split(',')) {
      const at = values.at.split(',').map(Number);
      await gallery.show({
        module: `tests/browser/gallery/${module}.ts`,
        exhibit,
        locale: values.locale,
        at,
      });
    }
    const faults = await gallery.faults();
    for (const fault of faults) console.error(fault);
    if (faults.length > 0) process.exitCode = 1;
  } finally {
    await gallery.close();
  }
}
