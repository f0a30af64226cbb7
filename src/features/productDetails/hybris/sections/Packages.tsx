import { packagePrice, priceInParts } from '../packagePrice';
import type { PageFacts } from '../pageFacts';
import { SetForSale } from './SetForSale';

/** What a package is made of. Some are sold in their parts only. */
export function Packages({ page, product, variant, cost, canBeBought }: PageFacts) {
  const set = page.look.package;
  // Who buys it as a whole pays its own price.
  const prices = canBeBought
    ? packagePrice(set.parts, { sumsUp: false, ownPrice: cost.price })
    : priceInParts(product, variant, set.parts);
  return <SetForSale {...set} {...prices} page={page} isSoldAbove={canBeBought} name="Package" />;
}
