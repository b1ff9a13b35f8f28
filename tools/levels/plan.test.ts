import { expect, test } from 'vitest';
import { journey, levelsPerEpisode } from '../../src/game/data/locations/places';
import { isHardByPlan } from '../../src/game/levels/hard_levels';
import { wantedMoves, wantedWins } from './plan';

const levels = Array.from({ length: journey.length * levelsPerEpisode }, (_, index) => index + 1);

test('the levels marked as hard are the ones planned to be lost most', () => {
  for (let first = 1; first <= levels.length; first += levelsPerEpisode) {
    const place = levels.slice(first - 1, first - 1 + levelsPerEpisode);
    const hardest = place.toSorted((a, b) => wantedWins(a) - wantedWins(b));
    const hard = place.filter(isHardByPlan);
    expect(hardest.slice(0, hard.length).sort((a, b) => a - b)).toEqual(hard);
  }
});

test('quick, normal and long levels alternate', () => {
  const isLikeNextTwo = (id: number) =>
    [1, 2].every((step) => id + step > levels.length || wantedMoves(id)[0] === wantedMoves(id + step)[0]);
  expect(levels.slice(0, -2).filter(isLikeNextTwo)).toEqual([]);
});
