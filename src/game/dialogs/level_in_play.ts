/** Which level a scene is playing, to record what a purchase was made for. */
import type { Node } from '../../engine';
import type { PaymentContext } from '../transport/actions/actions';

type LevelIds = Pick<PaymentContext, 'levelId' | 'revisionId'>;

interface LevelInPlay {
  readonly id?: PaymentContext['levelId'];
  readonly revisionId?: PaymentContext['revisionId'];
}
interface LevelHolder extends LevelIds {
  readonly level?: LevelInPlay;
  readonly match3GameLayer?: { readonly level?: LevelInPlay };
}

/** Nothing on the map. */
export function levelInPlay(scene: Node | undefined): LevelIds {
  const holder = (scene ?? {}) as LevelHolder;
  const level = holder.match3GameLayer?.level;
  const levelId = holder.levelId ?? holder.level?.id ?? level?.id;
  const revisionId = holder.revisionId ?? holder.level?.revisionId ?? level?.revisionId;
  return {
    ...(levelId === undefined ? {} : { levelId }),
    ...(revisionId === undefined ? {} : { revisionId }),
  };
}
