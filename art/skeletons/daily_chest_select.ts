/** Stands for a chest that is lifted out of three: one still chest. */
export { default } from './daily_reward_chest';
