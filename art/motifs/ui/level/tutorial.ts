/** The heroine who explains the game, and the hand that shows where to tap. */
import { emoji } from '../../../lib/emoji';
import { finish } from '../../../lib/light';
import { panelFace } from '../../../lib/palette';
import { at, circle, clipped, type Drawing, down } from '../../../lib/svg';
import { showing } from '../../people/heroine';
import { boxShadow, framed } from '../widgets/surfaces';

/**
 * A speech bubble of 1000 by 370. She is behind its lower left edge; everything beyond 370 from the left is free for
 * the text.
 */
export const speechPlate = (): Drawing => [
  at(40, 22, 1, boxShadow(900, 300, 60, 10)),
  at(40, 22, 1, framed(912, 312, 64, down(...panelFace), { rim: 12 })),
  clipped('M-500 -209H500V161H-338Q-399 161 -399 100V70H-500Z', at(-290, -8, 0.92, showing())),
];

/**
 * A hand whose fingertip is 50 left of and 44 above the centre. When pressing, it leans back slightly and rings
 * spread from the fingertip.
 */
export const pointingHand = (pressed: boolean): Drawing => [
  pressed &&
    [13, 24].map((r, i) =>
      circle(-50, -44, r, 'none', {
        stroke: i ? '#ffffff' : '#ffe27a',
        strokeWidth: 5,
        opacity: i ? 0.75 : 1,
      }),
    ),
  emoji('1f446-1f3fb', 0, -9, 112, {
    rotate: -42,
    filter: finish({ outline: '#5a2410', width: 3, shadow: 5 }),
  }),
];
