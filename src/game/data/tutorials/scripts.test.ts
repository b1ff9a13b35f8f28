import { expect, test } from 'vitest';
import { type CellName, type Highlight, TutorialSettings, type TutorialStep } from './scripts';

const steps = Object.values(TutorialSettings.match3).flatMap((script) =>
  script ? TutorialSettings[script].map((step, index) => [`${script} ${index}`, step] as const) : [],
);

/** The borders between the cells and the rest of the board, each one cell long and identified by its middle. */
function outline(cells: readonly CellName[]): string[] {
  const isInside = (column: number, row: number) => cells.includes(`${column}_${row}`);
  return cells.flatMap((cell) => {
    const [column = 0, row = 0] = cell.split('_').map(Number);
    return [
      [1, 0],
      [-1, 0],
      [0, 1],
      [0, -1],
    ].flatMap(([x = 0, y = 0]) =>
      isInside(column + x, row + y) ? [] : [`${column + x / 2},${row + y / 2}`],
    );
  });
}

/** The one-cell pieces of a glowing line. */
function pieces([preset, place]: Highlight): string[] {
  const [, way, length] = /(horizontal|vertical)_(\d)$/.exec(preset) ?? [];
  return Array.from({ length: Number(length) }, (_, index) => {
    const [column, row] = place ?? [0, 0];
    const step = index - (Number(length) - 1) / 2;
    return way === 'horizontal' ? `${column + step},${row}` : `${column},${row + step}`;
  });
}

const onBoard = steps.filter(([, { coords = [] }]) => coords.length > 0);

test.each<readonly [string, TutorialStep]>(onBoard)('%s: the lines run round the bright cells', (_, step) => {
  const { coords = [], unblocked = [], highlights = [] } = step;
  expect(highlights.flatMap(pieces).sort()).toEqual(outline(unblocked).sort());
  expect(unblocked).toEqual(expect.arrayContaining([...coords]));
});
