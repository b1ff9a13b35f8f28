/**
 * Cells and frame of the board. The frame is made up of straight pieces, joints and corners that are 22 px thick. A
 * straight piece fills only the middle of its edge; joints and round corners do the rest, so the corners can be
 * properly round although every piece is a fixed picture. The band is symmetrical, because the same piece is used on
 * the left and right, and at the top and bottom.
 */
import { cellColours } from '../lib/palette';
import type { DrawFrame, Frames } from '../lib/sources';
import { clipped, type Drawing, path, rect, stretched, stroke } from '../lib/svg';
import { holdingBar } from '../motifs/board/floors';

const half = 57;
const thickness = 22;
/** Inner radius of a round corner. */
const radius = 26;
/** Straight pieces extend this far from their centre; joints and corners cover the rest. */
const reach = 30;
/** This much of it isn't overlapped by other pieces. */
const own = 28;
const joint = half - own;

/** The lines of the band, each a little narrower than the one below it. */
const lines = [
  ['#6e3507', thickness],
  ['#f2a01c', 15],
  ['#ffc53a', 12.6],
  ['#ffd558', 8.6],
  ['#ffe892', 5],
] as const;

const band = (d: string): Drawing =>
  lines.map(([colour, width]) => stroke(d, colour, width, { strokeLinecap: 'butt' }));

/**
 * The drop shadow of a band, on cells and background alike. Each piece only shows its own part of it, so that
 * neighbouring pieces make one even shadow.
 */
const shadow = (d: string, own: string): Drawing =>
  clipped(
    own,
    [2, 4, 6, 8, 10, 12].map((fall) =>
      stroke(d, '#04142e', thickness, {
        strokeLinecap: 'butt',
        strokeOpacity: 0.085,
        transform: `translate(0 ${fall})`,
      }),
    ),
  );

/** A horizontal piece; `clear` is half the length that no other piece overlaps. */
const level = (half: number, clear: number): Drawing => [
  shadow('M-60 0H60', `M${-clear} -24H${clear}V40H${-clear}Z`),
  band(`M${-half} 0H${half}`),
];

const vertical = (half: number): Drawing => band(`M0 ${-half}V${half}`);

/** Small arrows on the band where pieces come in or fall through. */
const arrows = (): Drawing =>
  [-13, 0, 13].map((x) => [stroke(`M${x - 4} -2.2L${x} 1.8L${x + 4} -2.2`, '#c9780f', 2.8)]);

/** The upper left or lower left corner, with 0, 0 at the corner point; the cells are on the right. */
const corner = (below: 1 | -1): Drawing => {
  const middle = -thickness / 2;
  const turn = (end: number): string =>
    `M${middle} ${below * end}V${below * radius}A${radius - middle} ${radius - middle} 0 0 ${below > 0 ? 1 : 0}
      ${radius} ${below * middle}H${end}`;
  const [top, bottom] = below > 0 ? [-40, joint] : [-joint, 40];
  return [shadow(turn(60), `M-40 ${top}H${joint}V${bottom}H-40Z`), band(turn(joint + 3))];
};

/**
 * Where the band goes around a missing cell: its upper left or lower left corner, centred on the band. The cells
 * extend into the curve of the band.
 */
const innerCorner = (below: 1 | -1): Drawing => {
  const edge = thickness / 2;
  const bend = radius - edge;
  const turn = (end: number): string =>
    `M0 ${below * end}V${below * bend}A${bend} ${bend} 0 0 ${below > 0 ? 1 : 0} ${bend} 0H${end}`;
  const end = joint - edge;
  const clear = below > 0 ? `M-40 -40H${end}V40H${edge}V${end}H-40Z` : `M-40 ${-end}H${end}V40H-40Z`;
  const filling = `M${-edge - 1} ${-below * (edge + 1)}H${bend}V0H0V${below * bend}H${-edge - 1}Z`;
  return [path(filling, cellColours[0]), shadow(turn(60), clear), band(turn(end + 3))];
};

const tile =
  (shade: 0 | 1): DrawFrame =>
  () => [
    rect(-60, -60, 120, 120, cellColours[shade]),
    clipped(
      'M-57 -57H57V57H-57Z',
      rect(-half, -half, 114, 114, 'none', 0, { stroke: '#ffffff', strokeWidth: 2, opacity: 0.025 }),
    ),
  ];

export default {
  'tile_0.png': tile(0),
  'tile_1.png': tile(1),
  'frame_side.png': () => vertical(reach),
  'frame_bottom.png': { draw: () => level(reach, own), overhang: true },
  'frame_top.png': { draw: () => level(reach, own), overhang: true },
  'frame_bottom_open.png': { draw: () => [level(reach, own), arrows()], overhang: true },
  'frame_top_open.png': { draw: () => [level(reach, own), arrows()], overhang: true },
  'frame_side_small.png': { size: [22, 2 * joint], draw: () => vertical(joint) },
  'frame_bottom_small.png': { size: [2 * joint, 22], draw: () => level(joint, joint), overhang: true },
  'angle_top_left.png': { draw: () => corner(1), overhang: true },
  'angle_top_right.png': { draw: () => stretched(-1, 1, corner(1)), overhang: true },
  'angle_bottom_left.png': { draw: () => corner(-1), overhang: true },
  'angle_bottom_right.png': { draw: () => stretched(-1, 1, corner(-1)), overhang: true },
  'angle_inner.png': { draw: () => innerCorner(1), overhang: true },
  'angle_inner_bottom.png': { size: [22, 22], draw: () => innerCorner(-1), overhang: true },
  'tile_separator.png': holdingBar,
} satisfies Frames;
