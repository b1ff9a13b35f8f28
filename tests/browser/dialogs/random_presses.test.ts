// A restless player: opens any dialog at any moment, presses buttons and places twice, turns the window, goes back and
// waits, also in the middle of every animation. In the end everything can be closed and the game still answers. Further
// games are played with `SEEDS=2,3,4`.
import { expect, test } from 'vitest';
import { pick, seededRandom } from '../../../src/game/match3_level/model/random';
import { GamePage } from '../game_page';

const steps = 300;
const lying = { width: 480, height: 270 } as const;
const upright = { width: 270, height: 480 } as const;
const buttons = ['Button', 'ImageButton', 'CloseButton', 'ImageCheckBox', 'MenuItemSprite'] as const;

/** The functions of `page_hand.ts`, called in the page. */
async function inPage<Answer>(game: GamePage, call: string): Promise<Answer> {
  return game.page.evaluate(`import('/tests/browser/dialogs/page_hand.ts').then((hand) => hand.${call})`);
}

async function play(seed: number): Promise<void> {
  const random = seededRandom(seed);
  const game = await GamePage.open('index.html', lying);
  const { page } = game;
  const diary: string[] = [];
  const back = () => page.keyboard.press('Escape');
  const press = async (place: { x: number; y: number }) => {
    await page.mouse.click(place.x, place.y, { clickCount: random() < 0.3 ? 2 : 1 });
  };
  const windowSize = () => page.viewportSize() ?? lying;

  const deeds: Record<string, { weight: number; do(): Promise<unknown> }> = {
    button: {
      weight: 6,
      async do() {
        const found = (await Promise.all(buttons.map((name) => game.find(name)))).flat();
        const able = found.filter((spot) => !spot.obstacle);
        if (able.length > 0) await press(pick(random, able));
      },
    },
    place: {
      weight: 3,
      do: () => press({ x: random() * windowSize().width, y: random() * windowSize().height }),
    },
    back: { weight: 2, do: back },
    turn: { weight: 2, do: () => page.setViewportSize(windowSize().width > 300 ? upright : lying) },
    open: {
      weight: 4,
      async do() {
        const name = pick(random, await inPage<string[]>(game, 'names()'));
        diary.push(name);
        await inPage(game, `open('${name}')`);
      },
    },
    wait: { weight: 1, do: () => inPage(game, 'wait()') },
    stopWaiting: { weight: 2, do: () => inPage(game, 'stopWaiting()') },
  };
  const lots = Object.entries(deeds).flatMap(([name, { weight }]) => Array<string>(weight).fill(name));

  try {
    await game.waitFor('Match3Scene', 120_000);
    await game.freeze();
    await game.play(3);
    for (let step = 0; step < steps; step++) {
      const name = pick(random, lots);
      diary.push(name);
      await deeds[name]?.do();
      await game.play(random() * (random() < 0.6 ? 0.2 : 1));
      // A card of the phone, such as an advertisement, lies over the page.
      const card = page.locator('[role=dialog] button').last();
      if (await card.isVisible()) await card.click();
    }
    await inPage(game, 'stopWaiting()');
    for (let left = 40; left > 0 && (await inPage(game, 'top()')); left--) {
      await back();
      await game.play(2);
    }
    expect(await inPage(game, 'top()')).toBeUndefined();
    // A level that is just coming in, or a board that moves, lets the player wait a little.
    for (let left = 15; left > 0 && !(await inPage(game, 'top()')); left--) {
      await press(await inPage(game, 'menuButton()'));
      await game.play(1);
    }
    expect(await inPage(game, 'top()')).toBe('SettingsDialog');
    expect(game.complaints).toEqual([]);
  } catch (error) {
    const state = await inPage(game, 'state()');
    throw new Error(`Seed ${seed}, ${state}, after ${diary.slice(-25).join(', ')}`, { cause: error });
  } finally {
    await game.close();
  }
}

const seeds = process.env.SEEDS?.split(',').map(Number) ?? [1, 2];

test.each(seeds)('the game answers after random presses and turns, seed %i', (seed) => play(seed));
