/**
 * The box of all dialogs, lit from above like everything. The game uses it as a nine-slice picture for every size,
 * landscape and portrait, so all details are within 96 px of a corner.
 */
import { type Drawing, down, rect } from '../../../lib/svg';

const looks = {
  plain: {
    outline: '#6e3507',
    rim: ['#fff0a0', '#ffc840', '#f09a1c'],
    line: '#fffbe0',
    face: ['#fffefa', '#fff4da', '#ffe4b2'],
  },
  hard: {
    outline: '#3c0216',
    rim: ['#ff8e9c', '#cf2449', '#8e0f32'],
    line: '#ffd0c8',
    face: ['#fffaf6', '#ffeedd', '#fbd8bc'],
  },
  bonus: {
    outline: '#33086e',
    rim: ['#e6bcff', '#a55cf2', '#7430cc'],
    line: '#f8e8ff',
    face: ['#fffcff', '#f9eefc', '#e9d6fa'],
  },
} as const;

export type BoxKind = keyof typeof looks;

/** A dialog box whose upper left corner is 0, 0. */
export function dialogBox(width: number, height: number, kind: BoxKind = 'plain'): Drawing {
  const { outline, rim, line, face } = looks[kind];
  const layer = (inwards: number, fill: string, more = {}): string =>
    rect(inwards, inwards, width - 2 * inwards, height - 2 * inwards, fill, 62 - inwards, more);
  return [
    layer(0, outline),
    layer(5, down(...rim)),
    layer(9.5, 'none', { stroke: line, strokeWidth: 3.4, strokeOpacity: 0.85 }),
    layer(20, outline),
    layer(23.5, down(...face)),
    layer(26, 'none', { stroke: '#ffffff', strokeWidth: 5, strokeOpacity: 0.55 }),
  ];
}
