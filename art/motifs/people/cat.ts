/** The heroine's ginger cat, sitting or lying down. The centre of its face is 0, 0, and its head is 160 wide. */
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
  turned,
} from '../../lib/svg';

const soft: Clay = { light: 3, shade: 9, lightness: 0.5, darkness: 0.32, tint: '#8a1e2a' };
const fur = ['#ffc46a', '#ff9e3a', '#ee7a22'] as const;
const stripe = '#d85f16';
const cream = ['#fffaf0', '#ffe8cc'] as const;
const ink = '#3a1410';

const headShape = `M-78 10C-80 -30 -52 -56 0 -56C52 -56 80 -30 78 10C86 22 84 36 74 42C54 64 26 68 0 68
  C-26 68 -54 64 -74 42C-84 36 -86 22 -78 10Z`;

/** The joke of a picture is in its eyes. */
export type CatMood = 'glad' | 'proud' | 'startled' | 'bored';

/** The eye on the right. */
const eyes: Readonly<Record<CatMood, () => Drawing>> = {
  glad: () => [openEye(11), stroke('M-51 3Q-47 -14 -32 -14Q-19 -14 -15 0', ink, 4.6)],
  proud: () => stroke('M-50 2Q-33 20 -15 2M-50 2L-57 -3', ink, 5.4),
  startled: () => [
    circle(-33, 2, 21, '#ffffff'),
    circle(-33, 2, 19, down('#3a7a1e', '#7fc83a', '#d8f58a'), { stroke: ink, strokeWidth: 3 }),
    ellipse(-33, 2, 4.4, 9, '#14200e'),
  ],
  bored: () => [
    openEye(8),
    clipped('M-54 -18H-12V3H-54Z', circle(-32, 5, 17.5, fur[1])),
    stroke('M-51 3H-14', ink, 5),
  ],
};

const openEye = (pupil: number): Drawing => [
  circle(-33, 4, 17, '#ffffff'),
  circle(-32, 5, 15.5, down('#3a7a1e', '#7fc83a', '#d8f58a'), { stroke: ink, strokeWidth: 3 }),
  ellipse(-32, 5, 7, pupil, '#14200e'),
];

const half = (mood: CatMood): Drawing => [
  ellipse(-50, 34, 14, 9, radial(['#ff5a5e', 0.55], ['#ff5a5e', 0])),
  eyes[mood](),
  stroke('M-56 28L-92 20M-56 36L-94 38', '#fff3e0', 3.4),
];

const mouths: Readonly<Record<CatMood, Drawing>> = {
  glad: [
    path('M-15 36Q0 42 15 36Q12 54 0 54Q-12 54 -15 36Z', '#8c1836'),
    ellipse(0, 51, 8, 5, '#ff8a92'),
    stroke('M0 30V35M-22 33Q-12 42 0 35Q12 42 22 33', ink, 3.6),
  ],
  proud: stroke('M0 30V37M-24 34Q-12 47 0 38Q12 47 24 34', ink, 4),
  startled: [stroke('M0 30V36', ink, 3.6), ellipse(0, 45, 8, 9, '#8c1836', { stroke: ink, strokeWidth: 3 })],
  bored: stroke('M0 30V40M-16 44Q0 36 16 44', ink, 4),
};

export const catHead = (mood: CatMood = 'glad'): Drawing => {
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
    half(mood),
    mirrored(half(mood)),
    mood !== 'proud' && [-33, 33].map((x) => circle(x - 4, mood === 'bored' ? 8 : -1, 4.6, '#ffffff')),
    path('M-9 19Q0 15 9 19Q8 28 0 30Q-8 28 -9 19Z', '#f0526a'),
    mouths[mood],
  ];
};

const body = 'M-44 46C-66 90 -78 140 -66 184C-56 206 56 206 66 184C78 140 66 90 44 46Z';

export interface CatPose {
  mood?: CatMood;
  /** What it holds in its front paws, centred on 0, 0 and about 130 wide. Only a sitting cat can hold things. */
  held?: Drawing;
  /** Raises both front legs, this many degrees outwards. */
  lifted?: number;
  /** What it wears on its head, and what hangs down behind. */
  worn?: Drawing;
  wornBehind?: Drawing;
}

const collar = (): Drawing =>
  clay(
    { ...soft, shade: 4 },
    path('M-50 58Q0 88 50 58Q56 70 44 76Q0 98 -44 76Q-56 70 -50 58Z', down('#5aa8ff', '#2563c8')),
  );

const bell = (): Drawing =>
  circle(0, 86, 11, down('#fff3a6', '#ffcf3a', '#ee8f0c'), { stroke: '#8a4a04', strokeWidth: 2.5 });

/** A raised front leg on the right of the picture; its shoulder is at 0, 0, the paw 64 to the right and 138 above. */
export const catArm = (): Drawing =>
  clay(
    { ...soft, room: 60 },
    path('M-24 14C-14 -40 26 -70 42 -128Q52 -152 72 -146Q90 -138 84 -116C74 -56 44 0 14 34Z', down(...fur)),
    ellipse(64, -132, 22, 18, down(...cream)),
  );

export function sittingCat({ mood, held, lifted, worn, wornBehind }: CatPose = {}): Drawing {
  const foot = clay(soft, ellipse(-42, 192, 30, 17, down(...cream)));
  const paw =
    lifted === undefined
      ? clay(
          { ...soft, room: 60 },
          path('M-66 84Q-84 122 -56 136Q-40 142 -34 130Q-32 116 -46 112Q-48 98 -40 78Z', down(...fur)),
          ellipse(-44, 127, 17, 14, down(...cream)),
        )
      : mirrored(at(44, 100, 1, turned(lifted, catArm())));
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
    wornBehind,
    collar(),
    catHead(mood),
    bell(),
    worn,
  ];
}

const lyingBack = 'M20 70C70 34 170 40 220 84C262 124 262 176 236 188H-10Z';
const lyingChest = 'M-52 44C-78 92 -78 150 -66 188H58C70 146 66 90 46 44Z';

/** Lying down, front paws stretched out to the left; 450 wide, with the ground at 190. */
export function lyingCat({ mood, worn, wornBehind }: Omit<CatPose, 'held'> = {}): Drawing {
  const leg = (x: number, y: number): Drawing =>
    clay(
      soft,
      path(
        `M${x} ${y - 34}H${x + 150}V${y}H${x}Q${x - 22} ${y} ${x - 22} ${y - 17}Q${x - 22} ${y - 34} ${x} ${y - 34}Z`,
        down(...fur),
      ),
      path(
        `M${x + 12} ${y - 34}Q${x + 2} ${y - 17} ${x + 12} ${y}H${x}Q${x - 22} ${y} ${x - 22} ${y - 17}Q${x - 22} ${y - 34} ${x} ${y - 34}Z`,
        down(...cream),
      ),
    );
  return [
    clay(
      { ...soft, room: 60 },
      stroke('M232 168Q292 168 284 108Q278 76 254 78', down(...fur), 27),
      stroke('M266 82Q260 77 254 78', '#fff0dc', 25),
    ),
    clay(soft, path(lyingBack, down(...fur))),
    clipped(lyingBack, stroke('M112 30L108 70M144 34L142 78M176 42L178 84M206 60L214 98', stripe, 10)),
    clay(soft, ellipse(186, 142, 62, 50, down(...fur)), ellipse(150, 180, 44, 15, down(...cream))),
    clay(soft, path(lyingChest, down(...fur))),
    clipped(lyingChest, path('M-6 60C-44 66 -50 150 -42 200H30C40 150 34 66 -6 60Z', down(...cream))),
    leg(-160, 180),
    leg(-116, 192),
    wornBehind,
    collar(),
    catHead(mood),
    bell(),
    worn,
  ];
}
