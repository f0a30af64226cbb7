import type { RootState } from '@/app/store/createStore';
import { isNearQualifyingValue } from '@/features/cart/state/basketRails';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { RailSelector } from '@/features/experiments/state/RailSelector';
import { LoyaltySelector } from '@/features/loyalty/state/LoyaltySelector';

/** Tells whether the upsell page opens before the checkout. Each member sees it once. */
export function isUpsellDue(state: RootState): boolean {
  const cart = CartSelector.getBasketData(state);
  const member = LoyaltySelector.loyalty(state);
  const rail = RailSelector.upsellRecommendation(state);
  return (
    CartSelector.showsUpsell(state) &&
    ExperimentSelector.isUpsellOffered(state) &&
    Boolean(rail?.products.length && cart && isNearQualifyingValue(cart)) &&
    Boolean(member?.isLinkedToUser && member.isTierBenefitEnabled && !member.isCBCCUser) &&
    member?.pendingTranxCount !== 0
  );
}
