/** The player's settings, and completed tutorial steps. */
import type { Outcomes } from './outcome';

export const settingsOutcomes = {
  toggle_music: (player, { music }) => player.updateAttributes({ music }),
  toggle_sound: (player, { sound }) => player.updateAttributes({ sound }),
  change_locale: (player, { locale }) => player.updateAttributes({ locale }),

  learn_tutorial(player, { step }) {
    // A new player's record is an empty string.
    player.updateAttributes({ tutorial: { ...(player.tutorial || {}), [step]: 1 } });
  },
} satisfies Outcomes;
