/** The heroine in all her poses. Each is drawn round the middle of her face, which is 140 wide. */
import { clay } from '../../lib/light';
import { at, circle, type Drawing, down, mirrored, path, rect, starPath, turned } from '../../lib/svg';
import { type Arm, arm, backpack, type Leg, legs, straps, trunk } from './body';
import { hairBehind, hat, headFront, type Mood } from './head';

interface Pose {
  mood: Mood;
  /** Arms and legs on the left and on the right of the picture. */
  arms: readonly [Arm, Arm];
  legs?: readonly [Leg, Leg];
  /** How far the head leans, in degrees. */
  lean?: number;
  hatted?: boolean;
  /** Things before the trunk and before everything. */
  held?: Drawing;
  over?: Drawing;
}

const standing: readonly [Leg, Leg] = [
  { ankle: [30, 322], turn: 4 },
  { ankle: [30, 322], turn: 4 },
];

function heroine({ mood, arms, legs: stance = standing, lean = 0, hatted, held, over }: Pose): Drawing {
  return [
    backpack(),
    turned(lean, hairBehind()),
    legs(...stance),
    trunk(),
    straps(),
    held,
    mirrored(arm(arms[0])),
    arm(arms[1]),
    turned(lean, headFront(mood, hatted)),
    over,
  ];
}

/** Her guidebook: a compass star on a red cover. */
const guidebook = (): Drawing => [
  clay(
    { light: 3, shade: 6, outline: '#5f0420', outlineWidth: 1.6, shadow: 3 },
    rect(-31, -39, 64, 80, '#fff6e0', 6),
    rect(-35, -42, 66, 82, down('#ff7a5e', '#d92a3e'), 7),
  ),
  rect(-35, -42, 12, 82, '#a81230', 5),
  circle(4, -4, 18, '#ffd24a'),
  path(starPath(4, 16, 4.6, 4, -4), '#c93030'),
  rect(-10, 22, 28, 5, '#ffe6a0', 2.5),
];

const onStrap: Arm = { elbow: [112, 214], wrist: [52, 180], hand: 'fist', turn: -20, size: 46 };

export const smiling = (): Drawing => heroine({ mood: 'happy', arms: [onStrap, onStrap], lean: -4 });

/** She greets whoever looks at her. */
export const waving = (): Drawing =>
  heroine({
    mood: 'happy',
    arms: [{ elbow: [146, 160], wrist: [142, 52], hand: 'open', turn: 14, size: 66 }, onStrap],
    lean: -4,
  });

export const explaining = (): Drawing =>
  heroine({
    mood: 'smile',
    arms: [
      { elbow: [112, 236], wrist: [64, 226], hand: 'fist', turn: -10, size: 44 },
      { elbow: [150, 206], wrist: [126, 110], hand: 'pointingUp', size: 64 },
    ],
    lean: -5,
    held: at(-44, 186, 1, turned(-12, guidebook())),
  });

/** She shows what stands to the right of her. */
export const showing = (): Drawing =>
  heroine({
    mood: 'happy',
    arms: [onStrap, { elbow: [108, 200], wrist: [128, 146], hand: 'pointing', turn: -10, size: 60 }],
    lean: 4,
  });

export const sad = (): Drawing =>
  heroine({
    mood: 'sad',
    arms: [
      { elbow: [96, 190], wrist: [92, 244], hand: 'open', turn: 180, size: 48 },
      { elbow: [120, 232], wrist: [14, 180], hand: 'resting', flip: true, size: 54 },
    ],
    legs: [
      { ankle: [28, 322], turn: -6 },
      { ankle: [28, 322], turn: -6 },
    ],
    lean: 6,
  });

/** She jumps and has thrown her hat up. */
export const cheering = (): Drawing =>
  heroine({
    mood: 'cheer',
    arms: [
      { elbow: [136, 96], wrist: [122, -34], hand: 'open', turn: 12, size: 60 },
      { elbow: [132, 100], wrist: [126, 8], hand: 'fist', size: 52 },
    ],
    legs: [
      { ankle: [52, 306], turn: 30 },
      { ankle: [30, 324], turn: 0 },
    ],
    hatted: false,
    over: at(-58, -164, 1, turned(-16, hat())),
  });
