import { expect, test } from 'vitest';
import type { LevelRecord } from '../model/record';
import { board } from '../model/testing/picture_level';
import { boardFrame, type FramePiece } from './board_frame';

/** `v`: pieces fall through this edge. */
const signs: Readonly<Record<string, string>> = {
  'frame_side.png': '│',
  'frame_side_small.png': '│',
  'frame_top.png': '─',
  'frame_bottom.png': '─',
  'frame_bottom_small.png': '─',
  'frame_top_open.png': 'v',
  'frame_bottom_open.png': 'v',
  'angle_top_left.png': '╭',
  'angle_top_right.png': '╮',
  'angle_bottom_left.png': '╰',
  'angle_bottom_right.png': '╯',
};

function signOf({ frame, flipped }: FramePiece): string {
  if (frame === 'angle_inner.png') return flipped ? '┐' : '┌';
  if (frame === 'angle_inner_bottom.png') return flipped ? '┘' : '└';
  return signs[frame] ?? '?';
}

/** The frame of a board, drawn with one character per piece; two pieces in one place make a `╳`. */
function frameOf(picture: string, record: Partial<LevelRecord> = {}): string[] {
  const lines = picture.trim().split('\n');
  const width = lines[0]?.trim().split(/\s+/).length ?? 0;
  const drawn = Array.from({ length: 2 * lines.length + 1 }, () =>
    new Array<string>(2 * width + 1).fill(' '),
  );
  for (const piece of boardFrame(board(picture, record))) {
    const line = drawn[2 * (lines.length - piece.row) - 1];
    const x = 2 * piece.column + 1;
    if (line) line[x] = line[x] === ' ' ? signOf(piece) : '╳';
  }
  return drawn.map((line) => line.join('').trimEnd());
}

test('a full board has a smooth frame; a column without a source is closed at the top', () => {
  expect(frameOf('. . .\n. . .', { sources: [1, 0, 1] })).toEqual([
    '╭v───v╮',
    '│     │',
    '│     │',
    '│     │',
    '╰─────╯',
  ]);
});

test('holes and notches are framed too, and show whether pieces fall through them', () => {
  expect(
    frameOf(`
      .  .  r! -  .
      .  -  -  .  .
      .  .  .  .  -`),
  ).toEqual([
    '╭v─v─v╮ ╭v╮',
    '│     │ │ │',
    '│ ┌v──╳v┘ │',
    '│ │   │   │',
    '│ └v──┘ ┌─╯',
    '│       │',
    '╰───────╯',
  ]);
});
