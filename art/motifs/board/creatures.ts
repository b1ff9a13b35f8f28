/**
 * Mouse and spider. The mouse is small and stays in the lower half of the cell, so that the piece below it can still
 * be recognised. It is drawn from the front, the side and behind; `step` goes from 0 to 1 twice per run.
 */
import { clay } from '../../lib/light';
import {
  at,
  circle,
  type Drawing,
  down,
  ellipse,
  mirrored,
  path,
  radial,
  stretched,
  stroke,
} from '../../lib/svg';

// Mouse ------------------------------------------------------------------------------------------

const fur = down('#e3e8f4', '#aab4cc', '#8a94b2');
const darkFur = '#8f99b8';
const pink = down('#ffc4d4', '#ff8fb0');
const wave = (step: number, shift = 0): number => Math.sin((step + shift) * 2 * Math.PI);

/** The mouse has slightly violet shadows and the dark blue outline of grey things. */
const furry = (...shapes: Drawing[]): Drawing =>
  clay(
    { light: 2.5, shade: 5, tint: '#3a2a6a', outline: '#1c2748', outlineWidth: 2.4, shadow: 3 },
    ...shapes,
  );

const eye = (x: number, y: number): Drawing => [
  circle(x, y, 5.2, '#1a1630'),
  circle(x - 1.6, y - 2, 2, '#ffffff'),
  circle(x + 1.8, y + 1.8, 0.9, '#ffffff', { opacity: 0.7 }),
];

const ear = (x: number, y: number, r: number): Drawing => [
  circle(x, y, r, fur),
  circle(x, y + 1, r * 0.64, pink),
];

function fromFront(step: number): Drawing {
  const bob = Math.abs(wave(step)) * -3;
  const foot = (side: 1 | -1): Drawing =>
    ellipse(side * 11, 39 + Math.min(0, side * wave(step)) * 6, 9, 5.5, pink);
  const whiskers = 'M13 6L31 2M13 9L31 11';
  return [
    furry(
      stroke(`M14 30Q40 38 42 20Q42 ${10 + wave(step) * 4} 34 12`, '#f08fae', 5),
      foot(1),
      foot(-1),
      at(0, bob, 1, ellipse(0, 25, 21, 16, fur)),
    ),
    at(
      0,
      bob,
      1,
      ellipse(0, 28, 12, 10, '#f4f6fc', { opacity: 0.85 }),
      furry(ear(-25, -22, 16), ear(25, -22, 16), ellipse(0, -2, 29, 23, fur)),
      stroke(whiskers, '#5a6486', 1.7),
      mirrored(stroke(whiskers, '#5a6486', 1.7)),
      ellipse(0, 8, 11, 7.5, '#f4f6fc'),
      eye(-12, -4),
      eye(12, -4),
      ellipse(0, 3.5, 4.6, 3.4, '#ff6f96'),
      stroke('M0 7v3.4M-5 11q5 4 10 0', '#5a4060', 1.8),
      ellipse(-19, 6, 4.5, 3, '#ff9ab4', { opacity: 0.7 }),
      ellipse(19, 6, 4.5, 3, '#ff9ab4', { opacity: 0.7 }),
      ellipse(-9, -17, 9, 4, '#ffffff', { opacity: 0.45 }),
      furry(ellipse(-9, 25, 5, 4.4, pink), ellipse(9, 25, 5, 4.4, pink)),
    ),
  ];
}

/** Running to the right. */
function fromSide(step: number): Drawing {
  const bob = -2.5 * Math.abs(wave(step));
  const leg = (x: number, shift: number): Drawing => {
    const swing = wave(step, shift);
    const lift = Math.max(0, wave(step, shift + 0.25)) * -6;
    return [
      stroke(`M${x} 26L${x + swing * 11} ${37 + lift}`, darkFur, 8),
      ellipse(x + 3 + swing * 12, 39 + lift, 7, 4.4, pink),
    ];
  };
  return [
    furry(
      stroke(
        `M-34 20Q-48 ${16 + wave(step) * 8} -46 2Q-44 -8 -52 ${-12 + wave(step, 0.3) * 5}`,
        '#f08fae',
        5,
      ),
      leg(-20, 0.5),
      leg(12, 0),
      at(0, bob, 1, ellipse(-11, 16, 29, 19, fur)),
      leg(-14, 0.1),
      leg(17, 0.6),
    ),
    at(
      0,
      bob,
      1,
      furry(
        ear(6, -18, 13),
        path('M-2 -2Q0 -22 20 -21Q38 -19 49 2Q51 9 43 12Q30 20 14 18Q-2 14 -2 -2Z', fur),
        ear(14, -19, 15),
      ),
      path('M24 16Q40 16 48 7Q44 12 36 9Q28 8 24 16Z', '#f4f6fc', { opacity: 0.8 }),
      eye(31, -3),
      circle(48, 4, 4.4, '#ff6f96'),
      stroke('M36 8L22 10M36 11L24 16', '#5a6486', 1.7),
      ellipse(-14, 4, 14, 4.5, '#ffffff', { opacity: 0.45 }),
    ),
  ];
}

/** Running up: back, ears and tail. */
function fromBehind(step: number): Drawing {
  const bob = Math.abs(wave(step)) * -3;
  const foot = (side: 1 | -1): Drawing =>
    ellipse(side * 14, 38 + Math.min(0, side * wave(step)) * 7, 8, 6, pink);
  return [
    furry(foot(1), foot(-1)),
    at(
      0,
      bob,
      1,
      furry(
        circle(-22, -24, 15, darkFur),
        circle(22, -24, 15, darkFur),
        ellipse(0, -10, 24, 19, fur),
        ellipse(0, 16, 27, 23, fur),
      ),
      ellipse(0, 0, 15, 5, '#ffffff', { opacity: 0.4 }),
      clay(
        { light: 1.5, shade: 2, outline: '#1c2748', outlineWidth: 2, room: 60 },
        stroke(`M0 28Q${wave(step) * 18} 38 ${wave(step, 0.1) * 22} 47`, '#f08fae', 5),
      ),
    ),
  ];
}

export type MouseView = 'front' | 'right' | 'left' | 'behind';

export function mouse(view: MouseView = 'front', step = 0): Drawing {
  const drawn =
    view === 'front'
      ? fromFront(step)
      : view === 'behind'
        ? fromBehind(step)
        : view === 'right'
          ? fromSide(step)
          : mirrored(fromSide(step));
  return at(0, 13, 0.88, drawn);
}

// Spider -----------------------------------------------------------------------------------------

/** Hip and knee of the four legs on one side, from the head backwards. The spider faces left. */
export const spiderLegs = [
  { hip: [-8, -13], leg: 'M0 0Q-10 -20 -30 -23' },
  { hip: [-1, -15], leg: 'M0 0Q-3 -22 -17 -31' },
  { hip: [7, -15], leg: 'M0 0Q8 -22 4 -33' },
  { hip: [14, -13], leg: 'M0 0Q16 -12 22 -29' },
] as const;

const violet = { light: 2, shade: 4, tint: '#1c0a4a', outline: '#1f0f4a', room: 60 };

export const spiderLeg = (i: 0 | 1 | 2 | 3): Drawing =>
  clay(violet, stroke(spiderLegs[i].leg, '#6a34b4', 6.5));

export const spiderBody = (): Drawing => [
  clay(
    { ...violet, shade: 5, light: 2.5, shadow: 3 },
    ellipse(0, 0, 29, 25, radial('#b48aff', '#8a4cf0', '#6a30cc')),
  ),
  ['M-5 -12L1 0L-5 12', 'M7 -14L13 0L7 14'].map((line) => stroke(line, '#ffd24a', 4.5)),
  ellipse(-6, -16, 9, 4, '#ffffff', { opacity: 0.55 }),
];

export const spiderHead = (blinking = false): Drawing => [
  clay({ ...violet, shade: 5, light: 2.5 }, circle(0, 0, 18, radial('#c29cff', '#9458f4'))),
  [-9, 9].map((y) =>
    blinking
      ? stroke(`M-9 ${y - 5}Q-4 ${y} -9 ${y + 5}`, '#1c1038', 3)
      : [circle(-7, y, 8, '#ffffff'), circle(-9.5, y, 4.2, '#1c1038'), circle(-11, y - 2, 1.5, '#ffffff')],
  ),
];

/** A small friendly spider, seen from above, facing left. */
export function spider(): Drawing {
  const legs = spiderLegs.map(({ hip: [x, y] }, i) => at(x, y, 1, spiderLeg(i as 0 | 1 | 2 | 3)));
  return [legs, stretched(1, -1, legs), at(14, 0, 1, spiderBody()), at(-22, 0, 1, spiderHead())];
}
