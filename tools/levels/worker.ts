/** A process of the level workshop: plays one level many times. */
import { episodes } from '../../src/game/levels/levels';
import { type Game, playFairly } from '../../src/game/match3_level/turn/testing/fair_player';
import { serveJobs } from '../pool';

export interface Games {
  readonly episode: string;
  readonly id: string;
  /** In place of the level's own. */
  readonly moves?: number;
  readonly firstSeed: number;
  readonly count: number;
}

const jobs = {
  async play({ episode, id, moves, firstSeed, count }: Games): Promise<Game[]> {
    const record = episodes[episode][id];
    const games: Game[] = [];
    for (let i = 0; i < count; i++) {
      games.push(await playFairly(id, { ...record, moves: moves ?? record.moves }, firstSeed + i));
    }
    return games;
  },
};
export type Jobs = typeof jobs;

serveJobs(jobs);
