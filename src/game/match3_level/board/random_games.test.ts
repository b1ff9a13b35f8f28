import { afterEach, expect, test } from 'vitest';
import { Level } from '../model/level';
import { seededRandom } from '../model/random';
import { boardFaults } from './testing/board_faults';
import { BoardStage, playableRecord } from './testing/board_stage';

let stage: BoardStage;
afterEach(() => stage.close());

const moves = 6;
/** ms; what nobody waits for has come to rest by then */
const leftovers = 1500;

test.each(Array.from({ length: 12 }, (_, i) => i + 1))(
  'random game %i: the board shows what the rules hold',
  async (seed) => {
    const level = new Level({ data: playableRecord(seed) }, seededRandom(seed));
    level.generateInitialElements();
    stage = new BoardStage(level, seed);
    expect(boardFaults(stage.view)).toEqual([]);
    let outcome = await played(stage.turn.start());
    for (let move = 0; move < moves && outcome === 'ready'; move++) {
      const pair = level.possibleSwaps[Math.floor(level.random() * level.possibleSwaps.length)];
      outcome = await played(stage.turn.swap(pair));
    }
  },
);

async function played<T>(move: Promise<T>): Promise<T> {
  await stage.until(move);
  await stage.time.play(leftovers);
  expect(boardFaults(stage.view)).toEqual([]);
  expect(stage.complaints).toEqual([]);
  return move;
}
