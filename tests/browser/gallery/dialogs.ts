// Every dialog in every state, from the list that the test of layouts uses too.
import { loader } from '../../../src/engine';
import { resources } from '../../../src/game/assets/resource_manager';
import { registerScreens } from '../../../src/game/screens';
import { openState, stateNames } from '../../../src/game/testing/dialog_states';
import type { Exhibits } from './stage_hand';

registerScreens();

const pictures = ['dialog_bg', 'dialog_bg_hard', 'dialog_bg_bonus', 'maintenance_bg'] as const;

const showing = (state: string) => async () => {
  await loader.load(pictures.flatMap((key) => resources.path(key) ?? []));
  openState(state);
};

export const exhibits: Exhibits = Object.fromEntries(stateNames.map((state) => [state, showing(state)]));
