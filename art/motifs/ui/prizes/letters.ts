/** Air mail letters and the cards for their rewards. All centred on 0, 0. */
import { clay } from '../../../lib/light';
import { at, type Drawing, down, mirrored, path, rect, starPath, stroke } from '../../../lib/svg';
import { airBalloon } from '../../places/common';
import { framed } from '../widgets/surfaces';
import { sparkles } from './treasures';

/** A sealed letter, 200 by 140. */
export const letter = (): Drawing => [
  clay(
    { light: 3, shade: 8, tint: '#7a3a10', outline: '#8a4a1c', outlineWidth: 3.4, shadow: 5 },
    rect(-98, -66, 196, 132, down('#fffef8', '#fff0d0', '#ffe0a8'), 14),
  ),
  stroke('M-92 58L-26 0M92 58L26 0', '#e0a75a', 4.5),
  path('M-92 -60H92L10 16Q0 24 -10 16Z', down('#ffffff', '#fff3d8'), {
    stroke: '#d99a4a',
    strokeWidth: 4.5,
    strokeLinejoin: 'round',
  }),
  clay(
    { light: 2, shade: 5, outline: '#5f0420', outlineWidth: 2.4, shadow: 2 },
    path(starPath(12, 31, 27, 0, 14), down('#ff7a86', '#d8264c')),
  ),
  path(starPath(5, 16, 8, 0, 15), '#ffd6da'),
];

/** A letter with wings; 140 by 140. */
export const wingedLetter = (): Drawing => {
  const wing = clay(
    { light: 0, shade: 5, tint: '#4a6ab0', outline: '#3c4a7a', outlineWidth: 2.4, shadow: 3 },
    path(
      'M26 -6C34 -44 64 -52 68 -40C64 -34 64 -30 68 -24C62 -18 60 -14 64 -6C58 0 56 4 58 12C44 20 32 16 26 8Z',
      down('#ffffff', '#d3e6ff'),
    ),
  );
  return [wing, mirrored(wing), at(0, 10, 0.5, letter())];
};

/** A large shining letter; 520 by 380. */
export const shiningLetter = (): Drawing => [
  at(0, 0, 2.3, letter()),
  sparkles('-232 -120 30, 230 -96 24, 214 122 28, -226 112 20'),
];

/** A balloon carrying a letter; 200 by 320. */
export const letterByAir = (): Drawing => [
  at(0, 72, 0.94, airBalloon('#ff7a5a')),
  stroke('M-16 66L-30 96M16 66L30 96', '#8a5a34', 3.4),
  at(0, 118, 0.62, letter()),
];

/** The slot for a reward: a nine-slice card as white as a cloud, golden once it is won. */
export const rewardCard = (size: number, won: boolean): Drawing =>
  won
    ? framed(size, size, 38, down('#fff6c0', '#ffdc6a', '#ffc23a'), { rim: 9 })
    : framed(size, size, 38, down('#ffffff', '#eef7ff', '#d3e8fb'), {
        rim: 9,
        colours: ['#ffffff', '#cfe4fa', '#8fb8e6'],
        outline: '#2a5aa0',
        line: '#ffffff',
      });
