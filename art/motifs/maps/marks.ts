/** Small marks on open ground. Each takes a number from 0 to 1 and draws something else for most of them. */
import { darker, lighter } from '../../lib/colours';
import { circle, type Drawing, ellipse, path, stroke } from '../../lib/svg';

export type Mark = (kind: number) => Drawing;

const stoneMark = (colour: string): Drawing => [
  ellipse(0, 2, 9, 5, darker(colour, 0.35), { opacity: 0.5 }),
  ellipse(0, 0, 9, 5, colour),
];

/** A star of light on snow or water. */
const sparkle = path('M0 -9l2.4 6.6 6.6 2.4 -6.6 2.4 -2.4 6.6 -2.4 -6.6 -6.6 -2.4 6.6 -2.4z', '#ffffff', {
  opacity: 0.9,
});

/** Grass, small flowers or a stone. */
export const meadow =
  (grass = '#4fa63c', flowers: readonly string[] = ['#ffffff', '#ffe04a', '#ff8fb0']): Mark =>
  (kind) => {
    if (kind < 0.62) {
      return path('M-8 0q1 -9 -3 -13q7 3 9 13q0 -12 5 -17q3 8 1 17q4 -8 10 -9q-4 4 -4 9z', grass, {
        opacity: 0.55,
      });
    }
    if (kind > 0.92) return stoneMark('#efe6cc');
    const petals = flowers[Math.floor((kind - 0.62) * 3.3 * flowers.length)] ?? flowers[0];
    return [
      [0, -5, 5],
      [13, 2, 4],
    ].map(([x = 0, y = 0, r = 0]) => [circle(x, y, r, petals), circle(x, y, r * 0.4, '#f59a1e')]);
  };

/** Ripples of sand, pebbles and dry tufts, in tones of the ground. */
export const sand =
  (ground: string, tuft = '#b8b04a'): Mark =>
  (kind) => {
    if (kind < 0.6) {
      return stroke('M-24 0q12 -7 24 0t24 0', kind < 0.3 ? darker(ground, 0.14) : lighter(ground, 0.5), 4, {
        opacity: 0.7,
      });
    }
    if (kind < 0.86) return stoneMark(darker(ground, 0.06));
    return path('M-9 0q0 -8 -5 -13q8 4 10 13q0 -12 4 -17q3 8 2 17q4 -9 11 -11q-4 5 -4 11z', tuft, {
      opacity: 0.75,
    });
  };

/** Drifts, small heaps and sparkles. */
export const snow: Mark = (kind) => {
  if (kind < 0.5) {
    return stroke('M-22 0q11 -6 22 0t22 0', kind < 0.25 ? '#b4cdee' : '#ffffff', 4, { opacity: 0.8 });
  }
  if (kind > 0.8) return sparkle;
  return [ellipse(0, 0, 11, 5, '#b4cdee', { opacity: 0.8 }), ellipse(0, -2, 10, 4.4, '#ffffff')];
};

/** Ripples and sparkles on a lagoon. */
export const waves: Mark = (kind) =>
  kind < 0.8 ? stroke('M-30 0q15 -9 30 0t30 0', '#ffffff', 4, { opacity: 0.3 + kind * 0.4 }) : sparkle;

/** Tufts and stones that barely show, and fireflies. */
export const night =
  (ground: string, light = '#ffe9a8'): Mark =>
  (kind) => {
    if (kind < 0.5) {
      const colour = kind < 0.25 ? darker(ground, 0.25) : lighter(ground, 0.25);
      return stroke('M-22 0q11 -6 22 0t22 0', colour, 3.4, { opacity: 0.6 });
    }
    if (kind < 0.75) return stoneMark(lighter(ground, 0.2));
    return [circle(0, 0, 9, light, { opacity: 0.3 }), circle(0, 0, 3.4, light)];
  };
