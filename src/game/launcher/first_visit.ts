/**
 * A new player begins with level 1, which shows a small part of all pictures. The loading screen waits for these alone;
 * the others come while the player looks for the first move, and until then their sizes keep their places.
 */
import { loader } from '../../engine';
import { resources } from '../assets/resource_manager';
import { positions } from '../layout/positions';
import { getCurrentPlayer } from '../models/player/current_player';
import { Integration } from '../platform/integration';
import { findKeptWin } from '../transport/kept_win';

export function isFirstVisit(): boolean {
  const { episode, level } = getCurrentPlayer();
  return episode === 1 && level === 1 && !findKeptWin();
}

const shownAtOnce = (): string[] => [
  'match3_png',
  'match3_frames_png',
  'match3_particles_png',
  'ui_2_png',
  ...(Integration.isSupported('mobile_view') ? ['vertical_0_png', 'vertical_1_png'] : ['ui_0_png']),
  positions.isVerticalOrientation() ? 'match3_bg_vertical' : 'match3_bg',
];

/** What comes next, in this order; then the other pictures as they are listed, and the other music last. */
const neededSoon = ['text_png', 'ui_0_png', 'dialog_bg', 'level_music_loop', 'glow_png', 'animations_png'];

/** The loading screen goes on without the files of its list that the first level doesn't need at once. */
export function postponeOthers(files: readonly string[]): void {
  const pathsOf = (keys: readonly string[]) => keys.map((key) => resources.path(key) ?? '');
  const atOnce = pathsOf(shownAtOnce());
  const soon = pathsOf(neededSoon);
  const isMusic = (path: string) => path.includes('/audio/');
  const rank = (path: string) =>
    soon.includes(path) ? soon.indexOf(path) : soon.length + Number(isMusic(path));

  // Things of later levels, which every level asks for, and what is asked for as soon as the time is known.
  const asked = [...resources.getResources('match3'), ...pathsOf(['special_offer_newbie_png'])];
  const others = [...files, ...asked].filter((path) => !atOnce.includes(path));
  for (const path of others.sort((a, b) => rank(a) - rank(b))) loader.postpone(path);
}
