/** What a level scene is opened with. */
import type { LevelId } from '../models/ids';
import type { LevelRecord } from './model/record';

export interface LevelSceneArgs {
  id?: LevelId;
  /** Without it the scene looks the level up by its id. */
  data?: LevelRecord | undefined;
  /** The names of the boosters chosen for the level. */
  startupBoosters?: readonly string[];
  /** "advertising_" and the booster's name. */
  randomStartupBooster?: string | null | undefined;
  skipIntro?: boolean;
}
