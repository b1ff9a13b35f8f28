/** The heroine's ginger cat, sitting. The middle of its face is 0, 0; it is 150 wide and 290 high. */
import { type Clay, clay } from '../../lib/light';
import {
  at,
  circle,
  clipped,
  type Drawing,
  down,
  ellipse,
  mirrored,
  path,
  radial,
  stroke,
} from '../../lib/svg';

const soft: Clay = { light: 3, shade: 9, lightness: 0.5, darkness: 0.32, tint: '#8a1e2a' };
const fur = ['#ffc46a', '#ff9e3a', '#ee7a22'] as const;
const stripe = '#d85f16';
const cream = ['#fffaf0', '#ffe8cc'] as const;
const ink = '#3a1410';

const headShape = `M-78 10C-80 -30 -52 -56 0 -56C52 -56 80 -30 78 10C86 22 84 36 74 42C54 64 26 68 0 68
  C-26 68 -54 64 -74 42C-84 36 -86 22 -78 10Z`;

const half = (): Drawing => [
  ellipse(-50, 34, 14, 9, radial(['#ff5a5e', 0.55], ['#ff5a5e', 0])),
  circle(-33, 4, 17, '#ffffff'),
  circle(-32, 5, 15.5, down('#3a7a1e', '#7fc83a', '#d8f58a'), { stroke: ink, strokeWidth: 3 }),
  ellipse(-32, 5, 7, 11, '#14200e'),
  stroke('M-51 3Q-47 -14 -32 -14Q-19 -14 -15 0', ink, 4.6),
  stroke('M-56 28L-92 20M-56 36L-94 38', '#fff3e0', 3.4),
];

export const catHead = (): Drawing => {
  const ear = [
    path('M-74 -8Q-84 -66 -70 -78Q-58 -84 -22 -48Z', down(...fur)),
    path('M-64 -22Q-70 -58 -64 -63Q-56 -64 -36 -46Z', '#ff9a8e'),
  ];
  return [
    clay(soft, ear, mirrored(ear), path(headShape, down(...fur))),
    clipped(
      headShape,
      stroke('M0 -60V-34M-18 -60L-14 -38M18 -60L14 -38', stripe, 9),
      stroke('M-92 6L-66 12M-92 24L-70 26M92 6L66 12M92 24L70 26', stripe, 8),
      path('M0 14C-10 26 -46 24 -44 46C-40 66 40 66 44 46C46 24 10 26 0 14Z', down(...cream)),
    ),
    half(),
    mirrored(half()),
    [-33, 33].map((x) => circle(x - 4, -1, 4.6, '#ffffff')),
    path('M-9 19Q0 15 9 19Q8 28 0 30Q-8 28 -9 19Z', '#f0526a'),
    path('M-15 36Q0 42 15 36Q12 54 0 54Q-12 54 -15 36Z', '#8c1836'),
    ellipse(0, 51, 8, 5, '#ff8a92'),
    stroke('M0 30V35M-22 33Q-12 42 0 35Q12 42 22 33', ink, 3.6),
  ];
};

const body = 'M-44 46C-66 90 -78 140 -66 184C-56 206 56 206 66 184C78 140 66 90 44 46Z';

/** Its front paws hold what is given: a thing drawn round 0, 0, some 130 wide. */
export function sittingCat(held?: Drawing): Drawing {
  const foot = clay(soft, ellipse(-42, 192, 30, 17, down(...cream)));
  const paw = clay(
    { ...soft, room: 60 },
    path('M-66 84Q-84 122 -56 136Q-40 142 -34 130Q-32 116 -46 112Q-48 98 -40 78Z', down(...fur)),
    ellipse(-44, 127, 17, 14, down(...cream)),
  );
  return [
    clay(
      { ...soft, room: 60 },
      stroke('M50 178Q112 190 110 138Q108 104 82 108', down(...fur), 27),
      stroke('M97 113Q88 106 82 108', '#fff0dc', 25),
    ),
    clay(soft, path(body, down(...fur))),
    clipped(
      body,
      path('M0 60C-40 66 -44 150 -34 210H34C44 150 40 66 0 60Z', down(...cream)),
      stroke('M-90 120L-56 126M-90 146L-60 148M90 120L56 126M90 146L60 148', stripe, 9),
    ),
    foot,
    mirrored(foot),
    held && at(0, 126, 1, held),
    paw,
    mirrored(paw),
    clay(
      { ...soft, shade: 4 },
      path('M-50 58Q0 88 50 58Q56 70 44 76Q0 98 -44 76Q-56 70 -50 58Z', down('#5aa8ff', '#2563c8')),
    ),
    catHead(),
    circle(0, 86, 11, down('#fff3a6', '#ffcf3a', '#ee8f0c'), { stroke: '#8a4a04', strokeWidth: 2.5 }),
  ];
}
