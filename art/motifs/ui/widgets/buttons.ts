/**
 * Buttons and switches. A push button has a lip below its face, so that it looks like it can be pressed. All fill
 * exactly the size they are given; their symbols are white with a dark outline.
 */
import { blur } from '../../../lib/light';
import { type ButtonColours, buttons, shadowColour } from '../../../lib/palette';
import { at, circle, type Drawing, down, ellipse, rect, stroke } from '../../../lib/svg';
import { gleam } from './surfaces';

export type ButtonColour = keyof typeof buttons;

/** Darker versions of two colours, for hard levels. */
export const hardRed: ButtonColours = {
  top: '#f0607a',
  bottom: '#b3123c',
  lip: '#6e0626',
  outline: '#3c0216',
  pressed: '#98102f',
};

const coloursOf = (colour: ButtonColour | ButtonColours): ButtonColours =>
  typeof colour === 'string' ? buttons[colour] : colour;

/**
 * A wide push button. Its middle third is stretched, so nothing there changes from left to right, and its shadow is
 * inside.
 */
export function pushButton(
  width: number,
  height: number,
  colour: ButtonColour | ButtonColours,
  radius = height * 0.34,
): Drawing {
  const { top, bottom, lip, outline } = coloursOf(colour);
  const unit = height / 124;
  const edge = 5 * unit;
  const [left, upper] = [-width / 2 + edge + unit, -height / 2 + edge + 2 * unit];
  const [w, h] = [-2 * left, height - 21 * unit];
  const lipHeight = 9 * unit;
  return [
    rect(left - edge, upper, w + 2 * edge, h + lipHeight + edge + 3 * unit, shadowColour, radius + edge, {
      opacity: 0.3,
    }),
    rect(left - edge, upper - edge, w + 2 * edge, h + lipHeight + 2 * edge, outline, radius + edge),
    rect(left, upper, w, h + lipHeight, lip, radius),
    rect(left, upper, w, h, down(top, bottom), radius),
    rect(left + 4 * unit, upper + 4 * unit, w - 8 * unit, h - 8 * unit, 'none', radius - 4 * unit, {
      stroke: down(['#ffffff', 0.75], ['#ffffff', 0.18]),
      strokeWidth: 3.4 * unit,
    }),
    rect(left + radius * 0.42, upper + 8 * unit, w - radius * 0.84, h * 0.33, '#ffffff', h * 0.165, {
      opacity: 0.32,
    }),
  ];
}

/** A round push button with a white ring, for corners. */
export function roundButton(diameter: number, colour: ButtonColour | ButtonColours, sign: Drawing): Drawing {
  const { top, bottom, lip, outline } = coloursOf(colour);
  return at(
    0,
    -1,
    diameter / 88,
    circle(0, 7, 41, shadowColour, { opacity: 0.35, filter: blur(4) }),
    circle(0, 3.5, 40.5, outline),
    circle(0, -0.5, 40.5, outline),
    circle(0, -0.5, 37, down('#ffffff', '#f4ecf4', '#d9cfe4')),
    circle(0, 1, 31.5, lip),
    circle(0, -1.5, 31, down(top, bottom)),
    ellipse(0, -16.5, 20, 9.5, '#ffffff', { opacity: 0.38 }),
    sign,
  );
}

/** A plain disc with a thin light edge, for badges, counts and small symbols. */
export function disc(diameter: number, colour: ButtonColour, sign?: Drawing): Drawing {
  const { top, bottom, outline } = buttons[colour];
  return at(
    0,
    0,
    diameter / 64,
    circle(0, 1.5, 30.4, outline),
    circle(0, 0, 27, '#ffffff'),
    circle(0, 0.5, 24, down(top, bottom)),
    ellipse(0, -11, 16, 8, '#ffffff', { opacity: 0.4 }),
    sign,
  );
}

/** A round switch for the settings: a raised rim around a face with a symbol. */
export function toggle(diameter: number, colour: ButtonColour, sign?: Drawing): Drawing {
  const { top, bottom, lip, outline } = buttons[colour];
  return at(
    0,
    -2,
    diameter / 140,
    circle(0, 9, 63, shadowColour, { opacity: 0.35, filter: blur(4) }),
    circle(0, 5, 64, outline),
    circle(0, 0, 64, outline),
    circle(0, 5, 59, lip),
    circle(0, -1, 59, down(top, bottom)),
    circle(0, -1, 54.5, 'none', { stroke: down(['#ffffff', 0.8], ['#ffffff', 0.15]), strokeWidth: 3.4 }),
    ellipse(0, -29, 38, 20, '#ffffff', { opacity: 0.3 }),
    sign,
  );
}

/** A square push button with rounded corners. */
export function squareButton(size: number, colour: ButtonColour, sign: Drawing): Drawing {
  const { top, bottom, lip, outline } = buttons[colour];
  return at(
    0,
    -3,
    size / 96,
    rect(-41, -35, 82, 88, shadowColour, 28, { opacity: 0.34, filter: blur(4) }),
    rect(-44, -43, 88, 95, outline, 29),
    rect(-39.5, -38.5, 79, 86, lip, 25),
    rect(-39.5, -38.5, 79, 78, down(top, bottom), 25),
    rect(-36, -35, 72, 71, 'none', 22, {
      stroke: down(['#ffffff', 0.75], ['#ffffff', 0.15]),
      strokeWidth: 2.6,
    }),
    gleam(58, 24, -32),
    sign,
  );
}

// Signs ------------------------------------------------------------------------------------------

/** A white line on a thicker dark one. */
export const sign = (d: string, edge: string, width: number): Drawing => [
  at(0, width * 0.16, 1, stroke(d, edge, width * 1.75)),
  stroke(d, '#ffffff', width),
];

/** Symbols as path data, each about 30 px wide. */
export const signs = {
  cross: 'M-11 -11L11 11M11 -11L-11 11',
  plus: 'M-12 0H12M0 -12V12',
  tick: 'M-12.5 1L-3.5 10.5L13 -9.5',
  left: 'M7 -14L-8 0L7 14',
  right: 'M-7 -14L8 0L-7 14',
} as const;
