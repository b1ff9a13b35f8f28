/** The boosters chosen for the level appear on their pieces; one won by watching an ad arrives in a gift. */
import { BigGift } from '../../../components/rewards/big_gift';
import type { Element } from '../../model/objects/element';
import { animateGeneratedElement } from '../effects/generated_element';
import type { Match3ElementsLayer } from '../match3_elements_layer';
import { motions } from '../timing';

/** Resolves when the last one has grown. */
export async function animateStartupBoosters(view: Match3ElementsLayer): Promise<void> {
  const { level } = view;
  await Promise.all(
    level.startupBoosterData.map(async ([name, column, row]) => {
      const element = level.elementByPosition(column, row);
      if (!element) return;
      if (name.startsWith('advertising')) await openGift(view, element);
      await animateGeneratedElement(view, element);
    }),
  );
}

/** Resolves when the lid flies off. */
function openGift(view: Match3ElementsLayer, element: Element): Promise<void> {
  const gift = new BigGift();
  gift.scale = motions.boosterGift.scale;
  gift.position = view.positionForElement(element);
  view.animationLayer.addChild(gift, 1);
  return new Promise((opened) => {
    gift.runDropOpenAnimation(opened, () => gift.removeFromParent());
  });
}
