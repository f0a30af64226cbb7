import { isSignedIn } from '@/features/session/state/isSignedIn';
import { signInFirst } from '@/navigation/signInFirst';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { dispatch } from '@/store/dispatch';
import { getState } from '@/store/getState';
import { GiftCardActions } from './state/GiftCardActions';
import { GiftCardSelector } from './state/GiftCardSelector';

/** Suggests once in a purchase that a guest signs in, before the first card. Guests can decline. */
export async function offerSignIn(navigation: AppNavigation): Promise<void> {
  const { hasShownLoginInGiftCardFlow, giftCardCart } = GiftCardSelector;
  if (isSignedIn() || hasShownLoginInGiftCardFlow(getState()) || giftCardCart(getState())) return;
  dispatch(GiftCardActions.setLoginShownInGiftCardFlow());
  await signInFirst('GIFT_CARD', { showCheckoutAsGuest: true }, navigation);
}
