// What the engine costs on top of PixiJS: a board of 1,500 moving, fading pieces against the same board in bare
// PixiJS, in one run of headless Chromium. Fails when the engine needs more than 1.3 times the script time for a frame,
// when a still board costs more than next to nothing, or when the heap grows while the board moves or pieces come and go.
//
//     npm run bench [-- rounds]
import { openPage } from './browser_page';

const MOST_TIMES = 1.3;
const MOST_STILL_MS = 0.01;
/** What the browser itself needs now and then; a leak of one piece a frame would be far above. */
const MOST_GROWTH = 200_000;

const rounds = Number(process.argv[2] ?? 500);
const { page, close } = await openPage('tools/bench-engine/index.html', {
  switches: ['--js-flags=--expose-gc', '--enable-precise-memory-info'],
});
page.on('pageerror', (error) => console.error(error));
try {
  await page.waitForFunction(() => window.bench !== undefined, undefined, { timeout: 60_000 });
  const result = await page.evaluate((count) => window.bench?.(count), rounds);
  if (!result) throw new Error('The page has no benchmark');
  const { engineMs, bareMs, stillMs, grownMoving, grownReplacing } = result;
  const times = engineMs / bareMs;
  const kilobytes = (bytes: number) => `${Math.round(bytes / 1000)} kB`;
  console.log(`engine        ${engineMs.toFixed(3)} ms of script for a frame`);
  console.log(`bare PixiJS   ${bareMs.toFixed(3)} ms`);
  console.log(`ratio         ${times.toFixed(2)} (at most ${MOST_TIMES})`);
  console.log(`still board   ${stillMs.toFixed(4)} ms (at most ${MOST_STILL_MS})`);
  console.log(`heap grown    ${kilobytes(grownMoving)} in 600 frames of moving`);
  console.log(`              ${kilobytes(grownReplacing)} in 400 frames with 20 pieces replaced in each`);
  const isFine =
    times <= MOST_TIMES && stillMs <= MOST_STILL_MS && Math.max(grownMoving, grownReplacing) <= MOST_GROWTH;
  console.log(isFine ? 'Fine.' : 'Too much.');
  process.exitCode = isFine ? 0 : 1;
} finally {
  await close();
}
