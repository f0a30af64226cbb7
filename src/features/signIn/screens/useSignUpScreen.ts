import { useEffect, useState } from 'react';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { report } from '@/features/analytics/services/report';
import { OtpOriginSource } from '@/features/session/AuthConstants';
import { isSignedIn } from '@/features/session/state/isSignedIn';
import { I18nService } from '@/i18n/I18nService';
import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';
import type { TokenRecord } from '@/storage/tokenStorage';
import { failures } from '../forms/failures';
import { useNumberProof } from '../forms/useNumberProof';
import { authReports } from './authReports';
import { reportStep } from './reportStep';
import { useAuthJourney } from './useAuthJourney';
import { useSignInWithToken } from './useSignInWithToken';
import { useSocialSignIn } from './useSocialSignIn';

const { t } = I18nService;

function reportPress(isFromBasket: boolean): void {
  const hasPhone = LocaleService.current().isRegionGCC && ConfigHelper.isMobileVerificationEnabled();
  report(
    isHybris ? 'sign_up' : 'user_sign_up',
    hasPhone ? 'action_sign_up_phone' : 'action_sign_up_without_phone',
    'sign_up',
  );
  reportStep('signUp', isFromBasket, { type: 'email', action: 'button_click', label: 'sign_up' });
}

/** Actions of the sign-up screen. */
export function useSignUpScreen() {
  const journey = useAuthJourney();
  const { params, isFromBasket, finish, stepBack } = journey;
  const enter = useSignInWithToken('signUp', journey);
  const [isEmailInUse, setEmailInUse] = useState(false);
  const [isSubmitting, setSubmitting] = useState(false);
  const number = useNumberProof(OtpOriginSource.SIGN_UP_GUEST, params.mobileVerified);

  useEffect(() => authReports.reportSignUpView?.(params.showCheckoutAsGuest === true), [params]);

  const onFailure = (error: unknown) => {
    setSubmitting(false);
    setEmailInUse(!isHybris && failures.isEmailInUse(error));
    authReports.reportSignUpFailure?.(error, isFromBasket);
  };
  /** The account exists, but nobody is signed in before the address is confirmed. */
  const explainEmail = () =>
    AlertHelper.showAlert(t('myAccount:confirmEmailTitle'), t('myAccount:confirmEmailMessage'), {
      text: t('common:close'),
      onPress: () => finish('closed'),
    });
  const social = useSocialSignIn({ enter, onFailure });

  return {
    ...journey,
    ...social,
    isLoading: social.isLoading || number.isLoading,
    isSubmitting,
    number,
    isEmailInUse,
    form: {
      onSubmitClick() {
        setSubmitting(true);
        setEmailInUse(false);
        reportPress(isFromBasket);
      },
      async onSubmitSuccess(token: TokenRecord | undefined) {
        if (token) await enter(token, 'email', number.proof.linksFoundAccount !== undefined);
        else explainEmail();
        setSubmitting(false);
      },
      onSubmitFailure: onFailure,
    },
    /** A shopper who is signed in by now doesn't need the form beneath. */
    onClose: () => (params.isFromSignIn && !isSignedIn() ? stepBack() : finish()),
    onSignInPress() {
      journey.openNext('signIn', { isFromSignUp: true });
      reportStep('signUp', isFromBasket, { action: 'click', label: 'sign_in_now' });
    },
  };
}
