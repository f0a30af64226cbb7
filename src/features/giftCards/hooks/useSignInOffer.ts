/*
 * Builds a function that reads the store when it is called, not when the component renders, so the
 * decision rests on the state of that moment. Its promise settles after the sign-in step, so a
 * caller can wait for it.
 */
import { useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { UserSelector } from '@/features/session/state/UserSelector';
import { signInFirst } from '@/navigation/signInFirst';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { GiftCardActions } from '../state/GiftCardActions';
import { GiftCardSelector } from '../state/GiftCardSelector';

/** Suggests once in a purchase that a guest signs in, before the first card. Guests can decline. */
export function useSignInOffer(navigation: AppNavigation) {
  const { dispatch, getState } = useStore<RootState>();
  return async (): Promise<void> => {
    const isOfferDue =
      !UserSelector.isUserLoggedIn(getState()) &&
      !GiftCardSelector.hasShownLoginInGiftCardFlow(getState()) &&
      !GiftCardSelector.giftCardCart(getState());
    if (!isOfferDue) return;
    // Marked before the wait, so that a second call during the sign-in finds the offer already
    // made.
    dispatch(GiftCardActions.setLoginShownInGiftCardFlow());
    await signInFirst('GIFT_CARD', { showCheckoutAsGuest: true }, navigation);
  };
}
