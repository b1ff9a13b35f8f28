/** The boosters that the player has brought along show themselves on their pieces. */
import { animateGeneratedElement } from '../effects/generated_element';
import type { Match3ElementsLayer } from '../match3_elements_layer';

/** Ends when the last has grown. */
export async function animateStartupBoosters(view: Match3ElementsLayer): Promise<void> {
  const { level } = view;
  await Promise.all(
    level.startupBoosterData.map(async ([, column, row]) => {
      const element = level.elementByPosition(column, row);
      if (element) await animateGeneratedElement(view, element);
    }),
  );
}
