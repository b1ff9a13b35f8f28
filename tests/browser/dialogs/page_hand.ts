// Runs in the game's page: opens dialogs over whatever scene runs and tells what lies on top. What would lead out of the
// page is cut off.
import { dialogStack, director, view } from '../../../src/engine';
import { RequestLoader } from '../../../src/game/components/waiting/request_loader';
import { native } from '../../../src/game/lib/native_bridge';
import { positions } from '../../../src/game/lib/positions';
import { dialogs } from '../../../src/game/lib/registry';
import type { Match3Scene } from '../../../src/game/match3_level/match3_scene';
import { dialogClasses } from '../../../src/game/screens';

native.exit = () => {};
native.openUrl = () => {};

const runningLevel = () =>
  director.scene?.name === 'Match3Scene' ? (director.scene as Match3Scene).match3GameLayer.level : undefined;

/** What dialogs are given by those who open them. Those of a level open only in one. */
const given: Readonly<Record<string, (() => readonly unknown[] | undefined) | undefined>> = {
  InternetRequiredDialog: () => [3],
  NotEnoughMoneyDialog: () => [undefined, 100],
  ReportFailedDialog: () => [() => {}],
  RewardDialog: () => [{ reward: { money: 10, ingameBooster: 'hammer' }, caption: 'Regatta' }],
};
const ofLevels = /^(LevelFailed|LevelSuccess|MovesEnded|QuitLevel)/;

export const names = () => Object.keys(dialogClasses);

export function open(name: string): void {
  const level = runningLevel();
  if (ofLevels.test(name)) {
    if (level) dialogs.open(name, level);
  } else dialogs.open(name, ...(given[name]?.() ?? []));
}

/** The dialog, or the waiting overlay, that takes all touches now. */
export const top = () => dialogStack.top?.name;
export const scene = () => director.scene?.name;

export const wait = () => void RequestLoader.showWithDelay();
export const stopWaiting = () => void RequestLoader.hide();

/** Where the button of the menu stands, on the map as in a level. Pixels of the page. */
export function menuButton(): { x: number; y: number } {
  const { x, y } = positions.match3Menu();
  const unit = view.frameSize.width / view.width;
  return { x: x * unit, y: (view.height - y) * unit };
}
