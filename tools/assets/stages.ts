/**
 * Each contains the one before: what the first minutes need; the whole game with its first places, as its tests want it;
 * everything.
 */
export const stages = ['first', 'early', 'all'] as const;
export type Stage = (typeof stages)[number];
