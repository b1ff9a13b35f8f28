/** A single static chest in place of three that swap places. */
export { default } from './daily_reward_chest';
