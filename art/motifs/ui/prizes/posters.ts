/**
 * Offers with a picture of their own: a scene in a golden frame, with cream boards on which the game puts amounts and
 * buttons. Positions are relative to the upper left corner of the picture.
 */
import { blur } from '../../../lib/light';
import { brown, goldLine, goldRim, shadowColour } from '../../../lib/palette';
import { at, type Drawing, down, rect } from '../../../lib/svg';
import { text } from '../../../lib/text';
import { boosters } from '../level/boosters';
import { cropped, titlePlate } from '../widgets/surfaces';

/** The title plate sticks out above the frame. */
export const plateRoom = 46;

interface Poster {
  readonly width: number;
  readonly height: number;
  /** Its width; without a title the frame fills the picture. */
  readonly title?: number;
}

export function poster({ width, height, title = 0 }: Poster, scene: Drawing): Drawing {
  const top = title ? plateRoom : 0;
  const boxHeight = height - top - 8;
  return [
    rect(8, top + 12, width - 16, boxHeight - 6, shadowColour, 60, { opacity: 0.4, filter: blur(7, 5) }),
    rect(0, top, width, boxHeight, brown, 62),
    rect(5, top + 5, width - 10, boxHeight - 10, down(...goldRim), 57),
    rect(10, top + 10, width - 20, boxHeight - 20, 'none', 52, {
      stroke: goldLine,
      strokeWidth: 3.4,
      opacity: 0.85,
    }),
    rect(20, top + 20, width - 40, boxHeight - 40, brown, 42),
    at(
      width / 2,
      top + boxHeight / 2,
      1,
      cropped(width - 47, boxHeight - 47, 38, at(-width / 2, -top - boxHeight / 2, 1, scene)),
    ),
    title > 0 && at(width / 2, top + 6, 1, titlePlate(title, title > 800 ? 116 : 104)),
  ];
}

/** A board for the goods; x and y are its upper left corner. */
export const board = (x: number, y: number, width: number, height: number): Drawing => [
  rect(x, y + 8, width, height, '#06305a', 44, { opacity: 0.32, filter: blur(7, 10) }),
  rect(x, y, width, height, down('#ffffff', '#fff9e8', '#ffefcb'), 44),
  rect(x + 4, y + 4, width - 8, height - 8, 'none', 40, { stroke: '#ffc23c', strokeWidth: 7 }),
  rect(x + 10, y + 10, width - 20, height - 20, 'none', 34, { stroke: goldLine, strokeWidth: 3 }),
];

// What is drawn on them ------------------------------------------------------------------------------

/** Its centre and its scale. */
export type Place = readonly [x: number, y: number, scale: number];

/** The game's own style for text on these boards. */
export const gameLetters = (x: number, y: number, words: string, size: number): Drawing =>
  text(x, y + size * 0.35, words, { size, outline: '#0c2a5c', edge: size * 0.18 });

/** The four boosters of a level fanned out, about 330 wide, with their number in front. */
export const allBoosters = (count?: number): Drawing => [
  at(-108, 14, 1.12, boosters.hammer()),
  at(-38, -24, 1.18, boosters.crystal()),
  at(42, -22, 1.18, boosters.crossed_arrows()),
  at(112, 12, 1.12, boosters.balloon()),
  count !== undefined && gameLetters(0, 66, `×${count}`, 80),
];
