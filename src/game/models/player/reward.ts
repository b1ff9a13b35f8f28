/** What a reward gives. Every reward in the game is such a record; unknown members are ignored. */

/** A booster's name, meaning one of them, or its name and count. */
export type BoosterGrant = string | readonly [name: string, count: number];

export function nameAndCount(grant: BoosterGrant): readonly [name: string, count: number] {
  return typeof grant === 'string' ? [grant, 1] : grant;
}

export interface RewardBundle {
  /** coins */
  readonly money?: number | null;
  /** ms */
  readonly unlimitedLives?: number | null;
  readonly ingameBooster?: BoosterGrant | null;
  readonly startupBooster?: BoosterGrant | null;
  readonly boosterPack?: readonly BoosterGrant[] | null;
  readonly startupBoosterPack?: readonly BoosterGrant[] | null;
}
