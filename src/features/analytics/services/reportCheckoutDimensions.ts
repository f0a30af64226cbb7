import { AnalyticsServiceHelper } from './AnalyticsServiceHelper';

interface SignInFacts {
  isSignedIn: boolean;
  /** They signed in on the way from the basket. */
  isLoggedInFromCart?: boolean;
}

interface CheckoutFacts extends SignInFacts {
  hasPromotionApplied: boolean;
  hasGiftCard: boolean;
}

const { setCustomDimension } = AnalyticsServiceHelper;

/** Whether the shopper is signed in, and since when. Later events carry it. */
export function reportSignInState({ isSignedIn, isLoggedInFromCart = false }: SignInFacts): void {
  setCustomDimension({ key: 'checkout_login_status', value: isSignedIn ? 'logged_in' : 'guest' });
  if (isSignedIn)
    setCustomDimension({
      key: 'sign_in_touchpoint',
      value: isLoggedInFromCart ? 'checkout' : 'non_checkout',
    });
}

/** The same with facts of the order. */
export function reportCheckoutDimensions(facts: CheckoutFacts): void {
  reportSignInState(facts);
  setCustomDimension({ key: 'promo_applied', value: facts.hasPromotionApplied ? 'yes' : 'no' });
  setCustomDimension({ key: 'ovanti_gift_card', value: facts.hasGiftCard ? 'yes' : 'no' });
}
