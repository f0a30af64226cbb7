import { AnalyticsServiceHelper } from './AnalyticsServiceHelper';

interface CheckoutFacts {
  isSignedIn: boolean;
  isLoggedInFromCart: boolean;
  hasPromotionApplied: boolean;
  hasGiftCard: boolean;
}

/** Attributes of the shopper and the order, which later events carry. */
export function reportCheckoutDimensions(facts: CheckoutFacts): void {
  const { setCustomDimension } = AnalyticsServiceHelper;
  setCustomDimension({ key: 'checkout_login_status', value: facts.isSignedIn ? 'logged_in' : 'guest' });
  if (facts.isSignedIn) {
    const value = facts.isLoggedInFromCart ? 'checkout' : 'non_checkout';
    setCustomDimension({ key: 'sign_in_touchpoint', value });
  }
  setCustomDimension({ key: 'promo_applied', value: facts.hasPromotionApplied ? 'yes' : 'no' });
  setCustomDimension({ key: 'ovanti_gift_card', value: facts.hasGiftCard ? 'yes' : 'no' });
}
