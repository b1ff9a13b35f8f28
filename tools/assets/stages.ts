/**
 * Each includes the previous one: what the first minutes need; the entire game with its first places, for tests;
 * everything.
 */
export const stages = ['first', 'early', 'all'] as const;
export type Stage = (typeof stages)[number];
