import { packagePrice, priceInParts } from '../packagePrice';
import type { PageFacts } from '../pageFacts';
import { SetForSale } from './SetForSale';

/** Parts of a package. Some packages are only sold in parts. */
export function Packages({ page, product, variant, cost, canBeBought }: PageFacts) {
  const set = page.look.package;
  // The package as a whole has its own price.
  const prices = canBeBought
    ? packagePrice(set.parts, { sumsUp: false, ownPrice: cost.price })
    : priceInParts({ product, variant }, set.parts);
  return <SetForSale {...set} {...prices} page={page} isSoldAbove={canBeBought} name="Package" />;
}
