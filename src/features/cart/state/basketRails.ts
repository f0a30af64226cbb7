import { ConfigHelper } from '@/config/ConfigHelper';
import { RailActions } from '@/features/experiments/state/RailActions';
import type { Cart } from '../models/Cart';

/** True when the order is just below the value that counts towards the next loyalty tier. */
export function isNearQualifyingValue({
  goodsWorth,
  thresholdPercentageForCartUpsell: percentage,
  thresholdValueForQualifyingTrxn: goal,
}: Pick<
  Cart,
  'goodsWorth' | 'thresholdPercentageForCartUpsell' | 'thresholdValueForQualifyingTrxn'
>): boolean {
  if (percentage === undefined || goal === undefined) return false;
  return Math.floor((percentage / 100) * goal) <= goodsWorth && goodsWorth < goal;
}

/** The lines of a basket or an order, for the engine. */
export const toEngineLines = ({ entries }: Pick<Cart, 'entries'>) =>
  entries.map(({ hasEntries, entries: parts, cartEntry }) => ({
    hasEntries,
    entries: parts.map((part) => ({ cartEntry: part.cartEntry ?? undefined })),
    cartEntry: cartEntry ?? undefined,
  }));

/** Asks for products that would make the order count for the tier, when little is missing. */
export function createTierUpsellRequest(cart: Cart) {
  if (!isNearQualifyingValue(cart)) return undefined;
  const missingAmount = (cart.thresholdValueForQualifyingTrxn ?? 0) - cart.goodsWorth;
  return RailActions.getUpsellRecommendationRail(toEngineLines(cart), Math.ceil(missingAmount), cart.code);
}

/** Asks for products that go with the basket, and that reach free delivery. */
export function createRailsRequest(cart: Cart, missingAmount?: number) {
  const factor = 1 + ConfigHelper.getFreeShippingRailThresholdPercent() / 100;
  const limit = missingAmount === undefined ? undefined : missingAmount * factor;
  return RailActions.getYouMayAlsoLikeProductsForBasket(toEngineLines(cart), limit, cart.code);
}
