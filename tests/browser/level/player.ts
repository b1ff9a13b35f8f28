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
  argument: Parameters<PageSide[Name]>[0],
): Promise<Awaited<ReturnType<PageSide[Name]>>> {
  return game.page.evaluate(
    async ([member, value, path]) => (await import(/* @vite-ignore */ path))[member](value),
    [name, argument, '/tests/browser/level/look.ts'] as const,
  );
}

/** Nothing while no level is played. */
export const lookAtLevel = (game: GamePage, pick = 0) => inPage(game, 'lookAtLevel', pick);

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
  throw new Error(`${what} never came.\n${[...game.complaints, await game.tree()].join('\n')}`);
}

/** Makes one swap as soon as the level waits for it. Answers with the dialog that came instead, if one did. */
export async function makeMove(game: GamePage, pick = Math.random()): Promise<string | undefined> {
  const next = await playUntil(game, 'The next move', async () => {
    const look = await lookAtLevel(game, pick);
    return look?.dialog ?? (look?.canMove && look.swap);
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
