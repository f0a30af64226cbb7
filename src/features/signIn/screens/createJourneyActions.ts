import { StackActions } from '@react-navigation/native';
import type { RefObject } from 'react';
import { cancelSessionRequests } from '@/features/session/services/sessionChanges';
import { isSignedIn } from '@/features/session/state/isSignedIn';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import {
  type AuthOutcome,
  type AuthParams,
  finishAuthJourney,
  isFinished,
  type Journey,
} from '../finishAuthJourney';
import type { NumberParams } from './useConfirmNumberScreen';

const currentOutcome = (): AuthOutcome => (isSignedIn() ? 'signed in' : 'closed');

/** Closes the sheet with all screens of the journey, or only this screen if it isn't in that sheet. */
function closeSheet(navigation: AppNavigation): void {
  const sheet = navigation.surroundings()[0].includes('signIn') ? navigation.getParent() : undefined;
  // The target keeps a page open that a link has put above the sheet meanwhile.
  if (sheet) sheet.dispatch({ ...StackActions.pop(), target: sheet.getState().key });
  else navigation.goBack();
}

/** Ways for a screen to continue or end its journey. `latest` has the journey's parameters. */
export function createJourneyActions(navigation: AppNavigation, latest: RefObject<AuthParams & Journey>) {
  /** Another screen continues the journey, so it doesn't end when this one closes. */
  let isContinued = false;

  const hasLeft = () => isContinued || isFinished(latest.current);

  function finish(outcome = currentOutcome(), close = () => closeSheet(navigation)): void {
    // If a link has taken over the sign-in above a form, the form's journey has ended, but it still has to close.
    if (isFinished(latest.current)) {
      close();
      return;
    }
    // Going on as a guest cancels a sign-in that is still running.
    if (outcome !== 'signed in') cancelSessionRequests();
    finishAuthJourney(latest.current, outcome, close);
  }

  function leaveToPrevious(): void {
    isContinued = true;
    if (!isSignedIn()) cancelSessionRequests();
  }

  return {
    /** True once the shopper has left the screen. Late results are ignored then. */
    hasLeft,
    /** Ends the journey and closes all its screens. */
    finish,
    /** Returns to the previous screen, which continues the journey. */
    stepBack(): void {
      if (hasLeft()) return;
      leaveToPrevious();
      navigation.goBack();
    },
    /** Opens the journey's next screen above this one. */
    openNext(route: 'signIn' | 'signUp', extraParams: AuthParams): void {
      navigation.push(route, { ...latest.current, ...extraParams });
    },
    /** Puts the journey's next screen in the place of this one. */
    moveOn(route: 'confirmMobileNumber', extraParams: NumberParams): void {
      isContinued = true;
      navigation.replace(route, { ...latest.current, ...extraParams });
    },
    /** Called when the screen closes, also by a swipe, which asks nobody. */
    onClosing(): void {
      if (hasLeft()) return;
      const { isFromSignIn, isFromSignUp } = latest.current;
      if (isFromSignIn || isFromSignUp) {
        leaveToPrevious();
        // A signed-in shopper doesn't need the form beneath. It closes once the swipe has ended.
        if (isSignedIn()) setTimeout(() => finish());
      } else {
        finish(undefined, () => {});
      }
    },
    /** Called when the screen is gone, or was taken over by another opener: the former one would wait forever. */
    release(journey: Journey): void {
      if (!isContinued) finishAuthJourney(journey, 'closed');
    },
  };
}
