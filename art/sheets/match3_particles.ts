/**
 * Lights, drops and crumbs for particle effects. Most are white and are tinted by the effect. Anything that flies
 * points right. Light fades out completely before the edge of its frame: the effects enlarge these pictures, and a
 * hard edge would show.
 */
import { blur, clay, small } from '../lib/light';
import { randomFrom } from '../lib/random';
import type { Frames } from '../lib/sources';
import {
  across,
  at,
  circle,
  type Drawing,
  down,
  ellipse,
  group,
  path,
  radial,
  type Stop,
  spots,
  starPath,
  stretched,
  stroke,
  turned,
} from '../lib/svg';

/** Light that falls off from `brightness` to nothing; a higher `steepness` keeps it closer to the middle. */
const falloff = (brightness: number, steepness: number): Stop[] =>
  Array.from({ length: 9 }, (_, i) => [
    '#ffffff',
    Number((brightness * (1 - i / 8) ** steepness).toFixed(3)),
  ]);

const glow = (radius: number, brightness = 1, steepness = 2): Drawing =>
  circle(0, 0, radius, radial(...falloff(brightness, steepness)));

/** A ring of light, brightest at `crest`, a fraction of the radius. */
const ring = (radius: number, crest: number, width: number, brightness: number): Drawing => {
  const steps = 24;
  const stops = Array.from({ length: steps + 1 }, (_, i): Stop => {
    const distance = Math.abs(i / steps - crest) / width;
    const light = i === steps ? 0 : brightness * Math.exp(-distance * distance);
    return ['#ffffff', Number(light.toFixed(3))];
  });
  return circle(0, 0, radius, radial(...stops));
};

/** A star with a soft halo; its points are slightly rounded. */
const star = (outer: number, inner: number, halo: number, softness: number): Drawing => [
  glow(halo, 0.55),
  path(starPath(5, outer, inner), '#ffffff', {
    stroke: '#ffffff',
    strokeWidth: outer * 0.16,
    strokeLinejoin: 'round',
    filter: softness > 0 && blur(softness),
  }),
];

/** A point of light with four long, curved rays. */
const twinkle = (reach: number): string =>
  `M0 ${-reach}C0 0 0 0 ${reach} 0C0 0 0 0 0 ${reach}C0 0 0 0 ${-reach} 0C0 0 0 0 0 ${-reach}Z`;

const burst = (): Drawing => {
  const random = randomFrom(16);
  const rays = Array.from({ length: 18 }, (_, i) => {
    const [length, width] = [58 + random() * 34, 3.4 + random() * 3.6];
    return turned(
      i * 20 + random() * 9,
      path(`M8 0L${length * 0.45} ${-width}L${length} 0L${length * 0.45} ${width}Z`, '#ffffff', {
        opacity: 0.6 + random() * 0.4,
      }),
    );
  });
  return [glow(88, 0.5, 2.4), group({ filter: blur(1.2, 20) }, rays), glow(34, 1, 1.4)];
};

const cloud = (): Drawing => {
  const puffs = spots('-38 -6 46, -14 -34 48, 24 -30 46, 42 2 44, 22 34 48, -18 32 46, 0 0 78');
  return puffs.map(([x, y, r]) => at(x, y, 1, glow(r, 0.4, 1.4)));
};

/** A splash of water: a soft body and a few flying drops. */
const splash = (): Drawing => {
  const body = 'M-34 12Q-40 -10 -22 -20Q-10 -42 6 -30Q26 -36 30 -14Q44 4 28 20Q12 38 -8 32Q-28 34 -34 12Z';
  return [
    path(body, '#ffffff', { opacity: 0.9, filter: blur(3) }),
    path(body, '#ffffff', { transform: 'translate(-2 -3) scale(.74)', opacity: 0.7, filter: blur(2) }),
    spots('-44 -26 6, -6 -50 5, 38 -36 7, 50 6 4.5, -48 28 5').map(([x, y, r]) =>
      circle(x, y, r, '#ffffff', { filter: blur(0.8) }),
    ),
  ];
};

/** A crumb with three facets; the effect tints it like the stone it comes from. */
const crumb = (): Drawing =>
  clay(
    { light: 1.5, shade: 2, tint: '#20242e', outline: '#3a3f4c', outlineWidth: 1.4 },
    path('M-16 4L-9 -13L8 -16L18 -3L11 14L-7 16Z', '#e4e4e4'),
    path('M-9 -13L8 -16L3 -2L-16 4Z', '#ffffff'),
    path('M3 -2L18 -3L11 14L-7 16Z', '#bcbcbc'),
  );

const jellyBlob = (): Drawing => [
  clay(
    { light: 2.5, shade: 4, tint: '#a0005c', outline: '#a80f68', outlineWidth: 1.6 },
    path(
      'M-20 -8C-18 -22 -4 -22 6 -19C20 -17 24 -6 21 6C20 18 8 23 -4 20C-18 20 -24 6 -20 -8Z',
      down('#ffa8da', '#ff5fb4', '#f0389a'),
    ),
  ),
  ellipse(-8, -9, 6, 3.6, '#ffffff', { opacity: 0.9, transform: 'rotate(-30 -8 -9)' }),
  circle(9, 9, 2.4, '#ffd8ec', { opacity: 0.8 }),
];

const leafWithEarth = (): Drawing => [
  small(path('M-22 8Q-24 22 -12 23Q0 24 0 14Q-2 6 -12 5Q-20 4 -22 8Z', down('#b07a4c', '#7a4a2a'))),
  clay(
    { light: 2, shade: 3, tint: '#0a3a2a', outline: '#0f4420', outlineWidth: 1.6 },
    path('M-14 12C-18 -12 2 -24 24 -22C26 0 12 20 -14 12Z', down('#b4ee58', '#4fae38')),
  ),
  stroke('M-12 10Q2 -2 17 -15M-2 1V-9M6 -5H15', '#ffffff', 2, { opacity: 0.55 }),
];

export default {
  'particle_8.png': () => [
    stretched(1, 0.28, glow(126, 0.34, 1.5)),
    [-58, 58].map((x) => at(x, 0, 1, stretched(1, 0.3, glow(66, 0.2, 1.5)))),
    stretched(1, 0.06, glow(126, 0.75, 0.7)),
  ],
  'particle_15.png': () => [glow(31, 0.8, 2.2), glow(13, 1, 0.9)],
  'particle_16.png': burst,
  'particle_18.png': () => [
    path('M-62 0L34 -9Q52 -8 56 0Q52 8 34 9Z', across(...falloff(0.85, 1.3).reverse()), {
      filter: blur(2.4),
    }),
    path('M-48 0L40 -3.6Q50 0 40 3.6Z', across(...falloff(1, 0.9).reverse())),
    at(42, 0, 1, glow(20, 0.9)),
  ],
  'particle_19.png': () => [ring(95, 0.62, 0.2, 0.8), glow(70, 0.25, 1.4)],
  'particle_34.png': () => [
    glow(30, 0.4, 2.4),
    path(twinkle(46), '#ffffff', { filter: blur(0.7) }),
    turned(45, path(twinkle(20), '#ffffff', { opacity: 0.8, filter: blur(0.7) })),
  ],
  'particle_38.png': () => [ring(127, 0.9, 0.035, 1), ring(127, 0.84, 0.12, 0.4)],
  'particle_40.png': () => [
    glow(23, 0.5, 1.3),
    circle(0, 0, 11, radial(['#ffffff', 0.35], ['#ffffff', 0.6], ['#ffffff', 1]), { filter: blur(0.6) }),
    circle(-3.5, -4, 3, '#ffffff'),
  ],
  'particle_42.png': cloud,
  'particle_45.png': () => star(19, 9, 31, 0.4),
  'particle_59.png': () => [
    path('M-22 0Q-2 -2 6 -8A9 9 0 1 1 6 8Q-2 2 -22 0Z', across(['#ffffff', 0.1], '#ffffff', '#ffffff'), {
      filter: blur(0.6),
    }),
  ],
  'particle_77.png': crumb,
  'particle_78.png': () => glow(63, 0.8, 2.2),
  'particle_79.png': () => [
    stretched(1, 0.3, glow(46, 0.6, 1.6)),
    path('M-40 0L6 -7L45 0L6 7Z', across(...falloff(1, 0.7).reverse()), { filter: blur(0.8) }),
  ],
  'particle_82.png': () => star(26, 12.5, 47, 1.6),
  'particle_83.png': () => [
    path('M-30 0Q2 -12 14 -9A9.5 9.5 0 0 1 14 9Q2 12 -30 0Z', across(...falloff(1, 1).reverse()), {
      filter: blur(1.4),
    }),
    at(13, 0, 1, glow(17, 1, 1.5)),
  ],
  'particle_92.png': splash,
  'particle_jelly.png': jellyBlob,
  'particle_leaf.png': leafWithEarth,
} satisfies Frames;
