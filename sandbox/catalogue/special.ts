/**
 * Products with peculiarities, by the names in tests and journeys. A new row needs only what makes it special; the
 * rest is generated.
 */
import { type Recipe, recipeOf, type Written } from './Recipe';
import { choices } from './special/choices';
import { delivery } from './special/delivery';
import { offers } from './special/offers';
import { prices } from './special/prices';

export const specialRecipes = { ...choices, ...prices, ...delivery, ...offers } satisfies Record<
  string,
  Written
>;

/**
 * The delivery of other products is random. Special products come by courier and can be collected, unless their row says
 * otherwise.
 */
export const asStated = (written: Written): Recipe => {
  const recipe = recipeOf(written);
  const isVirtual = recipe.delivery?.virtual ?? recipe.shape === 'giftcard';
  const delivery = { storeFulfilled: false, international: false, clickAndCollect: !isVirtual };
  return { ...recipe, delivery: { ...delivery, ...recipe.delivery } };
};

export type SpecialName = keyof typeof specialRecipes;

export { unknownCode } from './special/delivery';
