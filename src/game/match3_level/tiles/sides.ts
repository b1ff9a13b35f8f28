/** The four sides of a cell, each with the step across it. */
export type Pair = readonly [x: number, y: number];

export const sides = {
  left: [-1, 0],
  right: [1, 0],
  top: [0, 1],
  bottom: [0, -1],
} as const satisfies Record<string, Pair>;
export type Side = keyof typeof sides;
