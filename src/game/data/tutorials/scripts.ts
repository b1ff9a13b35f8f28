/**
 * The guided first levels as data: which level has a tutorial, and for each of its steps the cells to use, the cells
 * left bright, and the glowing lines around them. `Tutorial` runs the steps, `TutorialLayer` draws them; their texts
 * are in the language tables under "tutorial." and the script's name.
 *
 * Cells are written "column_row", row 0 at the bottom. The initial boards of these levels are made for their scripts.
 */
import type { IngameBooster } from '../../match3_level/model/constants';

export type CellName = `${number}_${number}`;
type Length = 1 | 2 | 3 | 4 | 5;
export type HighlightPreset =
  `match_highlight_${'horizontal' | 'vertical'}_${Length}` | 'round_highlight_highlight';
/** A particle preset and where it glows, in cells; without a position it belongs to the step's `highlighted_block`. */
export type Highlight = readonly [
  preset: HighlightPreset,
  place: readonly [column: number, row: number] | null,
];
/** Where the pointing hand slides from the pressed cell; "fixed" presses it in place. */
export type PointerDirection = 'up' | 'down' | 'left' | 'right' | 'fixed';

export interface TutorialStep {
  /** Only the cells of `coords` can be used, and all except the `unblocked` ones are dark. */
  readonly blocking?: true;
  /** The two cells to swap or the one to hit with a booster. */
  readonly coords?: readonly CellName[];
  /** The cells of the move, of the resulting match and of what the match should hit. */
  readonly unblocked?: readonly CellName[];
  readonly direction?: PointerDirection | null;
  readonly highlights?: readonly Highlight[];
  /** Replaces `highlights` in portrait. */
  readonly highlights_vertical?: readonly Highlight[];
  readonly highlighted_block?: 'info' | 'boosters';
  readonly animateNotCompletedGoals?: true;
  /** Doesn't ask for anything: ends with the next touch, or on its own. Only for a script's last step. */
  readonly withoutResponse?: true;
  /** The booster to select. */
  readonly booster?: IngameBooster;
}

/** A glowing line of this many cells, by its middle; ".5" is on the border between two cells. */
const across = (length: Length, column: number, row: number): Highlight => [
  `match_highlight_horizontal_${length}`,
  [column, row],
];
const upright = (length: Length, column: number, row: number): Highlight => [
  `match_highlight_vertical_${length}`,
  [column, row],
];

/** The last words of three scripts, beside the open goals. */
const playOn: TutorialStep = {
  highlighted_block: 'info',
  highlights: [
    ['match_highlight_horizontal_2', null],
    ['match_highlight_vertical_4', null],
    ['match_highlight_horizontal_2', null],
    ['match_highlight_vertical_4', null],
  ],
  highlights_vertical: [
    ['match_highlight_vertical_2', null],
    ['match_highlight_horizontal_4', null],
    ['match_highlight_vertical_2', null],
    ['match_highlight_horizontal_4', null],
  ],
  animateNotCompletedGoals: true,
  withoutResponse: true,
};

const mapStep: TutorialStep = { highlights: [['round_highlight_highlight', null]] };

const scripts = {
  match3_basic: [
    {
      blocking: true,
      coords: ['4_4', '4_5'],
      direction: 'down',
      unblocked: ['4_4', '4_5', '3_4', '5_4'],
      highlights: [
        across(3, 4, 3.5),
        upright(1, 2.5, 4),
        across(1, 3, 4.5),
        upright(1, 3.5, 5),
        across(1, 4, 5.5),
        upright(1, 4.5, 5),
        across(1, 5, 4.5),
        upright(1, 5.5, 4),
      ],
    },
    {
      blocking: true,
      coords: ['6_3', '6_4'],
      direction: 'up',
      unblocked: ['6_3', '6_4', '5_4', '7_4'],
      highlights: [
        across(1, 6, 2.5),
        across(1, 5, 3.5),
        across(1, 7, 3.5),
        across(3, 6, 4.5),
        upright(1, 4.5, 4),
        upright(1, 5.5, 3),
        upright(1, 6.5, 3),
        upright(1, 7.5, 4),
      ],
    },
    {
      blocking: true,
      coords: ['2_3', '2_4'],
      direction: 'up',
      unblocked: ['2_3', '2_4', '1_4', '3_4'],
      highlights: [
        across(1, 2, 2.5),
        across(1, 1, 3.5),
        across(1, 3, 3.5),
        across(3, 2, 4.5),
        upright(1, 0.5, 4),
        upright(1, 1.5, 3),
        upright(1, 2.5, 3),
        upright(1, 3.5, 4),
      ],
    },
  ],
  match3_arrows: [
    {
      blocking: true,
      coords: ['4_6', '5_6'],
      direction: 'left',
      unblocked: ['4_6', '5_6', '4_7', '4_5', '4_4'],
      highlights: [
        across(1, 4, 3.5),
        across(1, 5, 5.5),
        across(1, 5, 6.5),
        across(1, 4, 7.5),
        upright(4, 3.5, 5.5),
        upright(2, 4.5, 4.5),
        upright(1, 4.5, 7),
        upright(1, 5.5, 6),
      ],
    },
    {
      blocking: true,
      coords: ['4_3', '4_4'],
      direction: 'down',
      unblocked: ['0_3', '4_3', '4_4', '3_3', '5_3', '8_3'],
      highlights: [
        across(1, 0, 2.5),
        across(3, 4, 2.5),
        across(1, 8, 2.5),
        across(1, 0, 3.5),
        across(1, 3, 3.5),
        across(1, 5, 3.5),
        across(1, 8, 3.5),
        across(1, 4, 4.5),
        upright(1, -0.5, 3),
        upright(1, 0.5, 3),
        upright(1, 2.5, 3),
        upright(1, 3.5, 4),
        upright(1, 4.5, 4),
        upright(1, 5.5, 3),
        upright(1, 7.5, 3),
        upright(1, 8.5, 3),
      ],
    },
    playOn,
  ],
  match3_crossed_arrows: [
    {
      blocking: true,
      coords: ['4_5', '4_6'],
      direction: 'down',
      unblocked: ['4_5', '4_6', '4_4', '4_3', '3_5', '5_5'],
      highlights: [
        across(1, 4, 2.5),
        across(1, 3, 4.5),
        across(1, 5, 4.5),
        across(1, 3, 5.5),
        across(1, 5, 5.5),
        across(1, 4, 6.5),
        upright(1, 2.5, 5),
        upright(2, 3.5, 3.5),
        upright(1, 3.5, 6),
        upright(2, 4.5, 3.5),
        upright(1, 4.5, 6),
        upright(1, 5.5, 5),
      ],
    },
    {
      blocking: true,
      coords: ['4_2', '4_3'],
      direction: 'down',
      unblocked: ['4_2', '4_3', '5_2', '6_2', '8_2', '0_2', '4_0'],
      highlights: [
        across(1, 4, -0.5),
        across(1, 4, 0.5),
        across(1, 0, 1.5),
        across(3, 5, 1.5),
        across(1, 8, 1.5),
        across(1, 0, 2.5),
        across(2, 5.5, 2.5),
        across(1, 8, 2.5),
        across(1, 4, 3.5),
        upright(1, -0.5, 2),
        upright(1, 0.5, 2),
        upright(1, 3.5, 0),
        upright(1, 4.5, 0),
        upright(2, 3.5, 2.5),
        upright(1, 4.5, 3),
        upright(1, 6.5, 2),
        upright(1, 7.5, 2),
        upright(1, 8.5, 2),
      ],
    },
    playOn,
  ],
  match3_balloon: [
    {
      blocking: true,
      coords: ['3_6', '4_6'],
      direction: 'right',
      unblocked: ['3_6', '4_6', '5_6', '6_6', '4_5', '4_4'],
      highlights: [
        across(1, 4, 3.5),
        across(1, 3, 5.5),
        across(2, 5.5, 5.5),
        across(3, 4, 6.5),
        across(1, 6, 6.5),
        upright(1, 2.5, 6),
        upright(2, 3.5, 4.5),
        upright(2, 4.5, 4.5),
        upright(1, 6.5, 6),
      ],
    },
    {
      blocking: true,
      coords: ['4_3', '4_4'],
      direction: 'down',
      unblocked: ['4_4', '4_3', '5_3', '6_3'],
      highlights: [
        across(3, 5, 2.5),
        across(2, 5.5, 3.5),
        across(1, 4, 4.5),
        upright(2, 3.5, 3.5),
        upright(1, 4.5, 4),
        upright(1, 6.5, 3),
      ],
    },
    playOn,
  ],
  match3_crystal: [
    {
      blocking: true,
      coords: ['4_3', '4_4'],
      direction: 'up',
      unblocked: ['4_3', '4_4', '5_4', '6_4', '3_4', '2_4'],
      highlights: [
        across(1, 4, 2.5),
        across(2, 2.5, 3.5),
        across(2, 5.5, 3.5),
        across(5, 4, 4.5),
        upright(1, 1.5, 4),
        upright(1, 3.5, 3),
        upright(1, 4.5, 3),
        upright(1, 6.5, 4),
      ],
    },
    {
      blocking: true,
      coords: ['4_3', '4_4'],
      direction: null,
      unblocked: ['4_3', '4_4'],
      highlights: [across(1, 4, 2.5), across(1, 4, 4.5), upright(2, 3.5, 3.5), upright(2, 4.5, 3.5)],
    },
    { direction: null, withoutResponse: true },
  ],
  match3_boost_hammer: [
    {
      blocking: true,
      coords: [],
      direction: null,
      unblocked: [],
      booster: 'hammer',
      highlighted_block: 'boosters',
      highlights: [['round_highlight_highlight', null]],
    },
    {
      blocking: true,
      coords: ['4_4'],
      direction: 'fixed',
      unblocked: ['4_4'],
      highlights: [across(1, 4, 3.5), across(1, 4, 4.5), upright(1, 3.5, 4), upright(1, 4.5, 4)],
    },
    { direction: null, withoutResponse: true },
  ],
  first_bonus_level: [mapStep],
  after_first_bonus_level: [mapStep],
} as const satisfies Readonly<Record<string, readonly TutorialStep[]>>;

export type ScriptName = keyof typeof scripts;

export const TutorialSettings: {
  /** By level id. */
  readonly match3: Readonly<Record<string, ScriptName | undefined>>;
  /** By the name of a map tutorial; there are none yet. */
  readonly map: Readonly<Record<string, ScriptName | undefined>>;
} & Readonly<Record<ScriptName, readonly TutorialStep[]>> = {
  match3: {
    1: 'match3_basic',
    2: 'match3_arrows',
    3: 'match3_crossed_arrows',
    4: 'match3_balloon',
    5: 'match3_crystal',
    7: 'match3_boost_hammer',
  },
  map: {},
  ...scripts,
};
