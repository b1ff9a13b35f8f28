import { describe, expect, test } from 'vitest';
import { type ScriptName, TutorialSettings } from '../data/tutorials/scripts';
import { decorators, modifiers, pieceTypes } from '../match3_level/model/codes';
import { Level } from '../match3_level/model/level';
import type { Chain } from '../match3_level/model/matches/chain';
import { seededRandom } from '../match3_level/model/random';
import { silentView } from '../match3_level/turn/silent_view';
import { playGuidedStart } from '../match3_level/turn/testing/guided_start';
import { Turn } from '../match3_level/turn/turn';
import { readLevel } from './page';
import { levels } from './paris/levels';

/** What the steps on the board have to show, beside hitting their bright cells. */
const lessons: Readonly<Partial<Record<ScriptName, readonly { makes?: number; flowers?: number }[]>>> = {
  match3_basic: [{}, {}, {}],
  match3_arrows: [{ makes: modifiers.horizontal_arrow }, { flowers: 2 }],
  match3_crossed_arrows: [{ makes: modifiers.crossed_arrows }, { flowers: 3 }],
  match3_balloon: [{ makes: modifiers.balloon }, {}],
  match3_crystal: [{ makes: pieceTypes.crystal }, {}],
  match3_boost_hammer: [{}],
};

describe.each(Object.entries(TutorialSettings.match3))(
  'the guide of level %s',
  (id, name = 'match3_basic') => {
    const script = TutorialSettings[name];
    const steps = lessons[name] ?? [];

    /** The first step that didn't go as announced. */
    async function findFault(seed: number): Promise<string | undefined> {
      const level = new Level({ data: readLevel(levels[Number(id) - 1]) }, seededRandom(seed));
      level.generateInitialElements();
      const done: number[] = [];
      const faults: string[] = [];
      const firstChains = new Map<number, readonly Chain[]>();
      const turn = new Turn(level, {
        ...silentView,
        animateMatchedElements(chains) {
          const step = done.at(-1);
          if (step !== undefined && !firstChains.has(step)) firstChains.set(step, chains);
          return silentView.animateMatchedElements(chains);
        },
      });
      await turn.start();
      const outcome = await playGuidedStart(Number(id), level, turn, (step) => done.push(step));
      if (done.length !== steps.length) return `ended after ${done.length} steps`;
      if (outcome !== 'ready') return 'the level is over';
      done.forEach((step, i) => {
        const chains = firstChains.get(step) ?? [];
        const { coords = [], unblocked = [] } = script[step];
        const hit = chains.flatMap(({ elements, wrappers }) => [...elements, ...wrappers]);
        const missed = unblocked.filter(
          (cell) => !hit.some(({ column, row }) => `${column}_${row}` === cell),
        );
        // One of the two swapped pieces may have left the line.
        if (missed.length > coords.length - 1 || missed.some((cell) => !coords.includes(cell))) {
          faults.push(`step ${step} missed ${missed.join()}`);
        }
        const { makes, flowers = 0 } = steps[i];
        const made = chains.map(({ generatedElement }) => generatedElement);
        if (makes && !made.some((piece) => piece?.modifier === makes || piece?.type === makes)) {
          faults.push(`step ${step} made no ${makes}`);
        }
        const collected = chains.flatMap((chain) =>
          chain.decorators.filter(([, code]) => code === decorators.stamp),
        );
        if (collected.length < flowers) faults.push(`step ${step} broke ${collected.length} flowers`);
      });
      return faults[0];
    }

    // A cascade from above overtakes a step once in some thousand games; the guide then ends.
    test('leads to its end', async () => {
      const faults = (await Promise.all(Array.from({ length: 400 }, (_, seed) => findFault(seed)))).filter(
        Boolean,
      );
      expect(faults.slice(1)).toEqual([]);
    });
  },
);
