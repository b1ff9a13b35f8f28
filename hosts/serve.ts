/**
 * `npm run host vk`: opens the web build of a platform on this machine. Players are stored in `build/hosts`, or in
 * the folder given by `--players`; `--port` sets another port.
 */
import { parseArgs } from 'node:util';
import { drawFirst, drawTheRest } from '../tools/assets/while_playing';
import { openHost } from './host';
import { type HostName, hosts } from './pages/page';

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: { port: { type: 'string', default: '5180' }, players: { type: 'string' } },
});
// The first word is the command itself.
const [, name = 'vk'] = positionals;

if (Object.hasOwn(hosts, name)) {
  await drawFirst();
  await drawTheRest();
  const { url } = await openHost(name as HostName, { port: Number(values.port), folder: values.players });
  console.log(`Tidewend on ${name}: ${url}`);
} else {
  console.error(`There is no host named "${name}". Choose one of: ${Object.keys(hosts).join(', ')}`);
  process.exitCode = 1;
}
