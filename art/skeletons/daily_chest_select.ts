/** A single static chest in place of one that is picked from three. */
export { default } from './daily_reward_chest';
