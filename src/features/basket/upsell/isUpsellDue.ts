import type { RootState } from '@/app/store/createStore';
import { isUpsellCart } from '@/features/cart/state/basketQuestions';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { RecommendationSelector } from '@/features/experiments/state/RecommendationSelector';
import { LoyaltySelector } from '@/features/loyalty/state/LoyaltySelector';

/** Tells whether the upsell page opens before the checkout. Each member sees it once. */
export function isUpsellDue(state: RootState): boolean {
  const cart = CartSelector.getBasketData(state);
  const member = LoyaltySelector.loyalty(state);
  const rail = RecommendationSelector.upsellRecommendation(state);
  return (
    CartSelector.showUpsellScreen(state) &&
    RecommendationSelector.isUpsellOffered(state) &&
    Boolean(rail?.products.length && cart && isUpsellCart(cart)) &&
    Boolean(member?.isLinkedToUser && member.isTierBenefitEnabled && !member.isCBCCUser) &&
    member?.pendingTranxCount !== 0
  );
}
