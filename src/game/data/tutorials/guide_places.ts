/**
 * Where the tutorials' guide is while she explains a step: clear of the cells that the step is about and of the
 * display beside the board. Positions are relative to the middle of the board's lower left cell. Lines that glow
 * beside the board, around the goals or a booster, are relative to that block.
 */
import type { Pair } from '../layout/table';
import type { ScriptName } from './scripts';

interface GuidePlace {
  readonly landscape: Pair;
  readonly portrait: Pair;
}

const place = (landscape: Pair, portrait: Pair): GuidePlace => ({ landscape, portrait });

/** Beside the board's corner, so that the player can see the goals and keep playing. */
const lastWords = place([310, 110], [420, 820]);

export const guidePlaces: Readonly<Partial<Record<ScriptName, readonly GuidePlace[]>>> = {
  match3_basic: [place([310, 160], [420, 160]), place([310, 110], [420, 120]), place([310, 110], [420, 90])],
  match3_arrows: [place([310, 160], [420, 160]), place([467, 110], [420, 90]), lastWords],
  match3_crossed_arrows: [place([310, 100], [420, 120]), place([390, 680], [420, 650]), lastWords],
  match3_balloon: [place([310, 100], [420, 120]), place([310, 100], [420, 120]), lastWords],
  match3_crystal: [place([310, 100], [420, 120]), place([310, 100], [420, 90]), place([310, 100], [420, 90])],
  match3_boost_hammer: [
    place([390, 506], [420, 506]),
    place([310, 100], [420, 180]),
    place([310, 100], [420, 180]),
  ],
};

/** In the order of a step's highlights: around the goals of the display, around the first booster of the bar. */
export const blockHighlights: Readonly<
  Record<'normal' | 'mobile' | 'vertical', Readonly<Record<'info' | 'boosters', readonly Pair[]>>>
> = {
  normal: {
    info: [
      [40, 320],
      [-68, 89],
      [40, -142],
      [148, 89],
    ],
    boosters: [[-70, 195]],
  },
  mobile: {
    info: [
      [-60, 370],
      [-188, 89],
      [-60, -142],
      [88, 89],
    ],
    boosters: [[-20, 292]],
  },
  vertical: {
    info: [
      [-234, -10],
      [0, -112],
      [234, -10],
      [0, 92],
    ],
    boosters: [[-288, 90]],
  },
};
