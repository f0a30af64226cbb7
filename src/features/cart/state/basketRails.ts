import { ConfigHelper } from '@/config/ConfigHelper';
import { RailActions } from '@/features/experiments/state/RailActions';
import type { Cart } from '../models/Cart';

/** True when a little more would make the order count for the tier. */
export function isUpsellCart({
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

const engineLinesOf = ({ entries }: Cart) =>
  entries.map(({ hasEntries, entries: parts, cartEntry }) => ({
    hasEntries,
    entries: parts.map((part) => ({ cartEntry: part.cartEntry ?? undefined })),
    cartEntry: cartEntry ?? undefined,
  }));

/** Asks for products that would make the order count for the tier, when little is missing. */
export function upsellRequest(cart: Cart) {
  if (!isUpsellCart(cart)) return undefined;
  const missing = (cart.thresholdValueForQualifyingTrxn ?? 0) - cart.goodsWorth;
  return RailActions.getUpsellRecommendationRail(engineLinesOf(cart), Math.ceil(missing), cart.code);
}

/** Asks for products that go with the basket, and that reach free delivery. */
export function railsRequest(cart: Cart, missing?: number) {
  const factor = 1 + ConfigHelper.getFreeShippingRailThresholdPercent() / 100;
  const limit = missing === undefined ? undefined : missing * factor;
  return RailActions.getYouMayAlsoLikeProductsForBasket(engineLinesOf(cart), limit, cart.code);
}
