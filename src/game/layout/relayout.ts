/** Whatever covers the window is laid out again when the screen is rotated or the window changes. */
import { CustomEvents } from '../events/custom_events';
import { GameEvents } from '../events/game_events';

export interface RelayoutOptions {
  readonly orientationChanged?: boolean;
  readonly localeChanged?: boolean;
}

/** Calls `update` at every such change, until the returned function is called. */
export function onRelayout(update: (options: RelayoutOptions) => void): () => void {
  const changed = () => update({});
  const turned = () => update({ orientationChanged: true });
  CustomEvents.bind(GameEvents.fullScreenChanged, changed);
  CustomEvents.bind(GameEvents.screenOrientationChanged, turned);
  return () => {
    CustomEvents.unbind(GameEvents.fullScreenChanged, changed);
    CustomEvents.unbind(GameEvents.screenOrientationChanged, turned);
  };
}
