import { expect, test } from 'vitest';
import { courseOf, journey, mapOf, placeNames } from './places';
import { coveredByMenus, type Orientation, type Spot } from './roads';

/** What is wrong with the buttons of a map: under a menu, cut off by the edge, or too close to each other. */
function faultsOf(place: (typeof placeNames)[number], orientation: Orientation): string[] {
  const { levels, bonusLevels, width, height } = mapOf(place, orientation);
  const buttons: readonly Spot[] = [...levels, ...bonusLevels.map(({ to }) => to)];
  const isCovered = ([x, y]: Spot) =>
    coveredByMenus[orientation].some(
      ({ left, right, top, bottom }) => x > left && x < right && y > top && y < bottom,
    );
  const isAtEdge = ([x, y]: Spot) => x < 90 || x > width - 90 || y < 480 || y > height - 80;
  const isClose = ([x, y]: Spot, [a, b]: Spot) => Math.hypot(x - a, y - b) < 140;
  return buttons.flatMap((spot, i) => [
    ...(isCovered(spot) || isAtEdge(spot) ? [`${place} ${orientation}: ${i + 1} at ${spot}`] : []),
    ...buttons
      .slice(i + 1)
      .flatMap((other) => (isClose(spot, other) ? [`${place}: ${spot} by ${other}`] : [])),
  ]);
}

test.each(['landscape', 'portrait'] as const)(
  'every level button can be seen and touched (%s)',
  (orientation) => {
    expect(placeNames.flatMap((place) => faultsOf(place, orientation))).toEqual([]);
  },
);

test('on the journey the same road is repeated after four places at the earliest', () => {
  const roads = journey.map((place) => JSON.stringify(courseOf(place)));
  const early = journey.filter((_, i) => roads.slice(Math.max(0, i - 3), i).includes(roads[i] ?? ''));
  expect(early).toEqual([]);
});
