/**
 * A new player begins with level 1, which shows a small part of all pictures. The loading screen waits only for a sheet
 * with copies of these; the others come while the player looks for the first move, and until then their sizes keep their
 * places.
 */
import { loader } from '../../engine';
import { resources } from '../assets/resource_manager';
import { addSheets, removeSpriteFrames } from '../assets/sprite_sheets';
import { positions } from '../layout/positions';
import { getCurrentPlayer } from '../models/player/current_player';
import { findKeptWin } from '../transport/kept_win';

export function isFirstVisit(): boolean {
  const { episode, level } = getCurrentPlayer();
  return episode === 1 && level === 1 && !findKeptWin();
}

/** Added after all others, it counts in their place. */
export const firstSheet = 'first_level_png';

/** After the first moves the board shows more. */
const neededNext = ['match3_png', 'match3_particles_png'];

/** What comes then, in this order; after it the other pictures as they are listed, and the other music last. */
const neededSoon = [
  ...['text_png', 'vertical_1_png', 'ui_2_png', 'vertical_0_png', 'ui_0_png', 'dialog_bg'],
  ...['level_music_loop', 'glow_png', 'animations_png'],
];

const pathsOf = (keys: readonly string[]) => keys.flatMap((key) => resources.path(key) ?? []);

/** Of a list that the game can't start without, what level 1 needs at once; all else is postponed. */
export function postponeOthers(files: readonly string[]): string[] {
  const background = positions.isVerticalOrientation() ? 'match3_bg_vertical' : 'match3_bg';
  const atOnce = pathsOf([firstSheet, background]);
  const soon = pathsOf([...neededNext, ...neededSoon]);
  const isMusic = (path: string) => path.includes('/audio/');
  const rank = (path: string) =>
    soon.includes(path) ? soon.indexOf(path) : soon.length + Number(isMusic(path));

  // Things of later levels, which every level asks for, and what is asked for as soon as the time is known.
  const asked = [...resources.getResources('match3'), ...pathsOf(['special_offer_newbie_png'])];
  const others = [...files, ...asked].filter((path) => !atOnce.includes(path));
  for (const path of others.sort((a, b) => rank(a) - rank(b))) loader.postpone(path);
  return [...atOnce, ...files];
}

/** Begins with what is missed first; gives the rest. */
export async function loadNext(): Promise<string[]> {
  const others = loader.takePostponed();
  await loader.load(others.slice(0, neededNext.length));
  return others;
}

/** The frames of the big sheets, which have come by now, take over. */
export function retireFirstSheet(sheets: readonly string[]): void {
  removeSpriteFrames(resources.path(firstSheet));
  addSheets(sheets);
}
