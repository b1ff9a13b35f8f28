/** What the host page of a web build requests at startup. The native build has no page, so it requests nothing. */
import type { LevelRecord } from '../match3_level/model/record';
import type { EpisodeId } from '../models/ids';
import type { RewardBundle } from '../models/player/reward';
import { hostPage } from '../platform/host_page';

export interface PageWishes {
  /** A level under test: it is the first scene. */
  levelAttributes?: LevelRecord | undefined;
  /** The map editor opens with this episode. */
  episodeToEdit?: EpisodeId | undefined;
  openInbox?: boolean | undefined;
  /** On the native build the reward arrives with the server's time. */
  rewardForReturn?: RewardBundle | undefined;
  updateInstalledFriends?: boolean | undefined;
  updateUninstalledFriends?: boolean | undefined;
  similarAppIds?: readonly unknown[] | undefined;
}

/** The scene that gets the level record checks it before it builds a board. */
export function readPageWishes(): PageWishes {
  const page = hostPage();
  return {
    levelAttributes: page.levelAttributes as LevelRecord | undefined,
    episodeToEdit: page.episodeToEdit ?? undefined,
    openInbox: page.openInbox,
    rewardForReturn: page.rewardForReturn as RewardBundle | undefined,
    updateInstalledFriends: page.updateInstalledFriends,
    updateUninstalledFriends: page.updateUninstalledFriends,
    similarAppIds: page.similarAppIds,
  };
}
