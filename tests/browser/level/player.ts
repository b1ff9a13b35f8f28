// A player for browser tests: looks which swaps are possible, as a person sees them on the board, and drags a piece with
// the real pointer. The game is frozen meanwhile and its time passes undrawn, so a level takes seconds, not minutes.
import type { GamePage } from '../game_page';

/** s of the game between two looks */
const glance = 0.2;
/** s of the game; the longest turn, a won level's banner included, is far shorter */
const patience = 60;

type PageSide = typeof import('./look');

/** Calls a function of `look.ts` inside the page. */
function inPage<Name extends keyof PageSide>(
  game: GamePage,
  name: Name,
  argument?: Parameters<PageSide[Name]>[0],
): Promise<Awaited<ReturnType<PageSide[Name]>>> {
  return game.page.evaluate(
    async ([member, value, path]) => (await import(/* @vite-ignore */ path))[member](value),
    [name, argument, '/tests/browser/level/look.ts'] as const,
  );
}

/** Nothing while no level is played. */
export const lookAtLevel = (game: GamePage) => inPage(game, 'lookAtLevel');

export const passTime = (game: GamePage, seconds: number) => inPage(game, 'passTime', seconds);

/** Plays on until `find` finds something. */
export async function playUntil<Found>(
  game: GamePage,
  what: string,
  find: () => Promise<Found | undefined | false>,
): Promise<Found> {
  for (let time = 0; time < patience; time += glance) {
    const found = await find();
    if (found) return found;
    await passTime(game, glance);
  }
  const look = JSON.stringify(await lookAtLevel(game));
  throw new Error(`${what} never came.\n${[look, ...game.complaints, await game.tree()].join('\n')}`);
}

/** Presses a node once it stands still and can hear. */
export async function press(game: GamePage, path: string): Promise<void> {
  let before = '';
  const { x, y } = await playUntil(game, `A chance to press "${path}"`, async () => {
    const spot = (await game.find(path)).find(({ obstacle }) => obstacle === undefined);
    const place = JSON.stringify(spot);
    const stoodStill = place === before;
    before = place;
    return stoodStill && spot;
  });
  await game.page.mouse.click(x, y);
}

/** Makes one swap as soon as the level waits for it. Answers with the dialog that came instead, if one did. */
export async function makeMove(game: GamePage): Promise<string | undefined> {
  const next = await playUntil(game, 'The next move', async () => {
    const look = await lookAtLevel(game);
    return look?.dialog ?? look?.swap;
  });
  if (typeof next === 'string') return next;
  await game.drag(next[0], next[1], 3);
  return undefined;
}

/** Plays a level as far as the first dialog and gives its name. */
export async function playLevel(game: GamePage): Promise<string> {
  for (;;) {
    const dialog = await makeMove(game);
    if (dialog) return dialog;
  }
}
