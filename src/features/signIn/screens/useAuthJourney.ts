import { StackActions } from '@react-navigation/native';
import { useEffect, useMemo, useRef } from 'react';
import { useLatest } from '@/components/base/useLatest';
import { CartActions } from '@/features/cart/state/CartActions';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { cancelSessionRequests } from '@/features/session/services/sessionChanges';
import { isSignedIn } from '@/features/session/state/isSignedIn';
import type { RouteKey } from '@/navigation/RouteKey';
import { type AppNavigation, useAppNavigation, useParams } from '@/navigation/useAppNavigation';
import { dispatch } from '@/store/dispatch';
import { getState } from '@/store/getState';
import {
  type AuthOpener,
  type AuthOutcome,
  finishAuthJourney,
  isFinished,
  nextScreenParams,
} from '../finishAuthJourney';

/** Parameters of sign-in, sign-up and verification. */
export interface AuthParams extends AuthOpener {
  fromBasket?: boolean;
  showCheckoutAsGuest?: boolean;
  isFromSignIn?: boolean;
  isFromSignUp?: boolean;
  /** Known already when a guest's order becomes an account. */
  fullName?: string;
  emailId?: string;
  mobileNumber?: string;
  orderCode?: string;
}

/** Closes the sheet with all screens of the visit, or only this screen if it isn't in that sheet. */
function closeVisit(navigation: AppNavigation): void {
  const sheet = navigation.surroundings()[0].includes('signIn') ? navigation.getParent() : undefined;
  // The target keeps a page open that a link has put above the sheet meanwhile.
  if (sheet) sheet.dispatch({ ...StackActions.pop(), target: sheet.getState().key });
  else navigation.goBack();
}

/** After a start, only the number of pieces is known. Promo codes have to be, because a merge of baskets drops them. */
function readGuestBasket(): void {
  const hasUnreadPieces = CartSelector.isCartDirty(getState()) && CartSelector.getBasketCount(getState()) > 0;
  if (hasUnreadPieces && !isSignedIn()) dispatch(CartActions.getCart({}));
}

/** The visit to sign-in or sign-up that a screen belongs to. Each visit has one outcome. */
export function useAuthJourney<Params extends AuthParams = AuthParams>() {
  const navigation = useAppNavigation();
  const params = useParams<Params>();
  const isMovingOn = useRef(false);
  // A copy: some openers hand over the same object at every visit.
  const opener = useMemo(() => nextScreenParams({ ...params }), [params]);
  // A link may take over the open screen for another opener, who then gets the result of a running sign-in.
  const latest = useLatest(opener);

  const journey = useMemo(() => {
    const currentOutcome = (): AuthOutcome => (isSignedIn() ? 'signed in' : 'closed');
    /** True once the shopper has left the screen. Late results are ignored then. */
    const hasLeft = () => isMovingOn.current || isFinished(latest.current);
    return {
      hasLeft,
      finish(outcome = currentOutcome(), close = () => closeVisit(navigation)) {
        // If a link has taken over the sign-in above a form, the form's visit has ended, but it still has to close.
        if (isFinished(latest.current)) return close();
        // Going on as a guest cancels a sign-in that is still running.
        if (outcome !== 'signed in') cancelSessionRequests();
        finishAuthJourney(latest.current, outcome, close);
      },
      /** Returns to the previous screen of the same visit. */
      stepBack(close = () => navigation.goBack()) {
        if (hasLeft()) return;
        isMovingOn.current = true;
        if (!isSignedIn()) cancelSessionRequests();
        close();
      },
      /** Puts the next screen of the same visit in the place of this one. */
      moveOn(route: RouteKey, extraParams: object) {
        isMovingOn.current = true;
        navigation.replace(route, { ...latest.current, ...extraParams });
      },
    };
  }, [navigation, latest]);

  useEffect(readGuestBasket, []);

  useEffect(() => {
    /** A signed-in shopper doesn't need the form beneath. It closes once the swipe has ended. */
    const closeForm = () => isSignedIn() && setTimeout(() => journey.finish());
    // A swipe closes the screen without asking it. The form beneath, if there is one, continues the visit.
    const stopListening = navigation.addListener('beforeRemove', () => {
      if (params.isFromSignIn || params.isFromSignUp) journey.stepBack(closeForm);
      else if (!isMovingOn.current) journey.finish(undefined, () => {});
    });
    return () => {
      stopListening();
      // If another opener has taken over the screen, the former one would wait forever.
      if (!isMovingOn.current) finishAuthJourney(opener, 'closed');
    };
  }, [navigation, params, opener, journey]);

  const isFromBasket = params.fromBasket === true || params.loginOriginSource === 'BASKET';
  return { navigation, params, isFromBasket, opener, ...journey };
}
