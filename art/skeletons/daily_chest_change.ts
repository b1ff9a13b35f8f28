/** Stands for three chests that change places: one still chest. */
export { default } from './daily_reward_chest';
