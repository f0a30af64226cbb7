import { useEffect, useState } from 'react';
import { report } from '@/features/analytics/services/report';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { Pages } from '@/features/experiments/vocabulary';
import { isHybris } from '@/root';
import type { TokenRecord } from '@/storage/tokenStorage';
import { dispatch } from '@/store/dispatch';
import { getState } from '@/store/getState';
import { withTimeout } from '@/utils/withTimeout';
import { failures } from '../forms/failures';
import { authReports } from './authReports';
import { reportStep } from './reportStep';
import { useAuthJourney } from './useAuthJourney';
import { useSignInWithToken } from './useSignInWithToken';
import { useSocialSignIn } from './useSocialSignIn';

/** Milliseconds to wait for the experiment that decides the order of the page's parts. */
const TIMEOUT_MS = 1000;

const requestLayout = () =>
  new Promise<void>((callback) =>
    dispatch(
      ExperimentActions.getSigninOtpCheckoutFlow({ abTestData: { pageType: Pages.MyAccount }, callback }),
    ),
  );

/** Actions of the sign-in screen. */
export function useSignIn() {
  const journey = useAuthJourney();
  const { navigation, params, isFromBasket, finish } = journey;
  const enter = useSignInWithToken('signIn', journey);
  const [isEmailUnverified, setEmailUnverified] = useState(false);
  const [isSubmitting, setSubmitting] = useState(false);
  const [isReady, setReady] = useState(isHybris);
  const [isFormFirst, setFormFirst] = useState(false);
  const [isMobile, setMobile] = useState(false);

  useEffect(() => authReports.reportSignInView?.(params.showCheckoutAsGuest === true), [params]);
  useEffect(() => {
    if (isHybris) return;
    const showForm = () => {
      setFormFirst(ExperimentSelector.signInUIComponentReorder(getState()));
      setReady(true);
    };
    withTimeout(TIMEOUT_MS, requestLayout()).then(showForm, showForm);
  }, []);

  const onFailure = (error: unknown) => {
    setSubmitting(false);
    setEmailUnverified(failures.isEmailUnverified(error));
    authReports.reportSignInFailure?.(error, isFromBasket);
  };
  const social = useSocialSignIn({ enter, onFailure });

  return {
    ...journey,
    ...social,
    isReady,
    isFormFirst,
    isSubmitting,
    isEmailUnverified,
    form: {
      isMobile,
      setMobile,
      onSubmitClick() {
        setSubmitting(true);
        setEmailUnverified(false);
        authReports.reportSignInPress?.(isFromBasket);
      },
      onSubmitSuccess: (token: TokenRecord) => enter(token, 'email').finally(() => setSubmitting(false)),
      onSubmitFailure: onFailure,
      onForgotPasswordPress: (email: string) => navigation.push('forgotPassword', { email }),
    },
    onClose: () => finish(),
    onSignUpPress() {
      authReports.reportSignUpLinkPress?.();
      journey.openNext('signUp', { isFromSignIn: true });
      reportStep('signIn', isFromBasket, { action: 'click', label: 'sign_up_now' });
    },
    onGuestPress() {
      report('checkout_as_guest_user', 'clicked', 'checkout_as_guest_user');
      finish('guest checkout');
    },
  };
}
