/** A process of the level workshop: plays one level many times. */
import { type LevelPage, readLevel } from '../../src/game/levels/page';
import type { LevelId } from '../../src/game/match3_level/model/record';
import { type Game, playGame, type Rules } from '../../src/game/match3_level/turn/testing/play_game';
import { serveJobs } from '../pool';

export interface Games {
  readonly id: LevelId;
  readonly page: LevelPage;
  readonly rules: Rules;
  readonly firstSeed: number;
  readonly count: number;
}

const jobs = {
  async play({ id, page, rules, firstSeed, count }: Games): Promise<Game[]> {
    const record = readLevel(page);
    const games: Game[] = [];
    for (let i = 0; i < count; i++) games.push(await playGame(id, record, firstSeed + i, rules));
    return games;
  },
};
export type Jobs = typeof jobs;

serveJobs(jobs);
