import { expect, test } from 'vitest';
import { randomFrom } from '../../lib/random';
import { places } from '../../pictures/maps';
import { planMap } from './plan';

/** A landmark counts in full width in its lower half; most are narrower above. */
const covers = (
  thing: { left: number; right: number; top: number; bottom: number },
  x: number,
  y: number,
) => {
  const isLow = y > (thing.top + thing.bottom) / 2;
  const half = ((thing.right - thing.left) / 2) * (isLow ? 0.95 : 0.6);
  return Math.abs(x - (thing.left + thing.right) / 2) < half && y > thing.top + 12 && y < thing.bottom - 4;
};

test.each(
  Object.entries(places).flatMap(([episode, place]) => [
    { episode: Number(episode), place, orientation: 'landscape' as const },
    { episode: Number(episode), place, orientation: 'portrait' as const },
  ]),
)(
  'no landmark of map $episode hides its road or its buttons ($orientation)',
  ({ episode, place, orientation }) => {
    const { ways, room } = planMap(place, orientation, episode % 2 === 0, randomFrom(place.seed));
    const buttons = [...ways.buttons, ...ways.bonuses.map(({ to }) => to)];
    const edges = buttons.flatMap(([x, y]) =>
      [-50, 0, 50].flatMap((dx) => [-36, 40].map((dy) => [x + dx, y + dy])),
    );
    const hidden = room.standing
      .filter(({ isLarge, thing }) => isLarge && !thing.afloat)
      .flatMap((thing) =>
        [...ways.road, ...edges]
          .filter(([x = 0, y = 0]) => covers(thing, x, y))
          .map((spot) => [thing.x, thing.y, ...spot]),
      );
    expect(hidden).toEqual([]);
  },
);
