import { useEffect, useState } from 'react';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { SignInType } from '@/features/session/AuthConstants';
import { RouteNames } from '@/navigation/RouteNames';
import { isHybris } from '@/root';
import type { TokenRecord } from '@/storage/tokenStorage';
import { GAActions, GAEvents, GALabel } from '@/utils/AppConstants';
import { failures } from '../forms/failures';
import { signInToCome } from '../toCome';
import { authReports } from './authReports';
import { reportStep } from './reportStep';
import { useAuthJourney } from './useAuthJourney';
import { useEntry } from './useEntry';
import { useSocialEntry } from './useSocialEntry';

/** What the shopper can do on the sign-in screen. */
export function useSignIn() {
  const journey = useAuthJourney();
  const { navigation, params, isFromBasket, opener, finish } = journey;
  const enter = useEntry('signIn', journey);
  const [isEmailUnverified, setEmailUnverified] = useState(false);
  const [isSubmitting, setSubmitting] = useState(false);
  const [isReady, setReady] = useState(isHybris);

  useEffect(() => authReports.signInViewed(params.showCheckoutAsGuest === true), [params]);
  useEffect(() => {
    if (!isHybris) signInToCome.askSignInExperience().finally(() => setReady(true));
  }, []);

  const onFailure = (error: unknown) => {
    setSubmitting(false);
    setEmailUnverified(failures.isEmailUnverified(error));
    authReports.signInFailed(error, isFromBasket);
  };
  const social = useSocialEntry({ enter, onFailure });

  return {
    ...journey,
    ...social,
    isReady,
    isSubmitting,
    isEmailUnverified,
    form: {
      onSubmitClick() {
        setSubmitting(true);
        setEmailUnverified(false);
        authReports.signInPressed(isFromBasket);
      },
      onSubmitSuccess: (token: TokenRecord) =>
        enter(token, SignInType.email).finally(() => setSubmitting(false)),
      onSubmitFailure: onFailure,
      onForgotPasswordPress: (email: string) => navigation.push(RouteNames.forgotPassword, { email }),
    },
    onClose: () => finish(),
    onSignUpPress() {
      authReports.signUpLinkPressed();
      navigation.push(RouteNames.signUp, { ...opener, isFromSignIn: true });
      reportStep('signIn', isFromBasket, { action: GAActions.click, label: GALabel.signUpNow });
    },
    onGuestPress() {
      const { checkoutAsGuestUser: event } = GAEvents;
      const eventLabel = GAActions.checkoutAsGuestUser;
      AnalyticsServiceHelper.trackEvent({ event, eventAction: GAActions.clicked, eventLabel });
      finish('guest checkout');
    },
  };
}
