/** The level on phones and portrait screens: larger goals, panels, stars and boosters. */
import { type Frames, type SizedFrame, scaledFrames } from '../lib/sources';
import { at, type Drawing } from '../lib/svg';
import * as boosters from '../motifs/ui/level/boosters';
import { goals } from '../motifs/ui/level/goals';
import * as panels from '../motifs/ui/level/panels';
import * as treasures from '../motifs/ui/prizes/treasures';

const phonePanel = (hard: boolean): Drawing =>
  panels.uprightPanel({
    width: 288,
    height: 1000,
    top: 944,
    moves: [19, 170],
    goals: [204, 712],
    hard,
    trim: 24,
  });

/** Smaller than the tables allow, so that they don't cover the goals below them in portrait. */
const progressStar = (state: treasures.StarState, ...more: Drawing[]): SizedFrame => ({
  size: [152, 146],
  draw: () => [at(0, 0, 1.52, treasures.star(state)), ...more],
});

/** The booster bar and the start dialog use different names for the same buttons. */
const slots = (name: string, state: boosters.SlotState): Frames => {
  const frame = { draw: () => boosters.slot(172, 175, state), overhang: true };
  return { [`${name}_vertical.png`]: frame, [`vertical_${name}.png`]: frame };
};

export default {
  ...scaledFrames(goals, (name) => `goals/vertical_${name}.png`, 160 / 114),
  'level_info_bg_mobile.png': { draw: () => phonePanel(false), overhang: true },
  'level_info_bg_hard_mobile.png': { draw: () => phonePanel(true), overhang: true },
  'level_info_bg_vertical.png': { draw: () => panels.lyingPanel(), overhang: true },
  'level_info_bg_hard_vertical.png': { draw: () => panels.lyingPanel(true), overhang: true },
  'level_star_locked_vertical.png': progressStar('empty'),
  'level_star_locked_hard_vertical.png': progressStar('emptyHard'),
  'level_star_full_vertical.png': progressStar('plain'),
  'level_star_vertical.png': progressStar('won', treasures.sparkles('52 -45 14, -56 36 10')),

  ...slots('boost_base', 'free'),
  ...slots('boost_base_selected', 'chosen'),
  ...slots('boost_locked', 'locked'),
  ...scaledFrames(boosters.boosters, (name) => `boost_${name}_vertical.png`, 1.04),
  ...scaledFrames(boosters.startupBoosters, (name) => `vertical_startup_${name}.png`, 1.22),

  'vertical_ribbon_hard.png': () => at(0, 0, 980 / 644, panels.hardRibbon()),
  'vertical_ribbon_bonuslevel.png': () => at(0, 0, 980 / 644, panels.bonusRibbon()),
  'vertical_score.png': { draw: () => panels.ticket(640, 400), overhang: true },
} satisfies Frames;
