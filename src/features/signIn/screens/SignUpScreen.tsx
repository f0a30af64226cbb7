import { useMemo } from 'react';
import { ConfigHelper } from '@/config/ConfigHelper';
import { hasNumberVerification, joinsAtSignUp } from '@/features/session/registrationRules';
import { useTranslation } from '@/i18n/useTranslation';
import { AuthScreen } from '../components/AuthScreen';
import { ErrorNote } from '../components/ErrorNote';
import { Separator } from '../components/Separator';
import { SignInFooterLink } from '../components/SignInFooterLink';
import { SocialButtons } from '../components/SocialButtons';
import { TermsLine } from '../components/TermsLine';
import { SignUpForm } from '../forms/SignUpForm';
import { Promotion } from './Promotion';
import { useSignUpScreen } from './useSignUpScreen';

/** Sign-up, with a link to sign in. */
export function SignUpScreen() {
  const { t } = useTranslation();
  const { params, isFromBasket, isLoading, number, form, onClose, ...signUp } = useSignUpScreen();
  const { fullName = '', emailId: login = '', mobileNumber = '', orderCode } = params;
  // A membership needs a mobile number, for which India's form doesn't ask.
  const isJoining =
    hasNumberVerification() && joinsAtSignUp(isFromBasket) && number.proof.linksFoundAccount !== undefined;
  const knownValues = useMemo(() => ({ fullName, login, mobileNumber }), [fullName, login, mobileNumber]);

  return (
    <AuthScreen
      title={t('screenTitle:signUp')}
      onClose={onClose}
      onBack={params.isFromSignIn ? onClose : undefined}
      isLoading={isLoading}
      isSubmitting={signUp.isSubmitting}
    >
      {signUp.isEmailInUse && <ErrorNote text={t('myAccount:signUpAccountExists')} />}
      {!ConfigHelper.isConceptVoltari() && (
        <>
          <SocialButtons
            entry="signUp"
            onFacebookPress={signUp.onFacebookPress}
            onApplePress={signUp.onApplePress}
          />
          <Separator text={t('myAccount:orViaEmail').toUpperCase()} />
        </>
      )}
      <SignUpForm {...form} {...{ isFromBasket, knownValues, orderCode, number }} />
      <TermsLine text={t(isJoining ? 'common:signingUpOvantiJoinAgree' : 'common:signingUpAgree')} />
      <Promotion {...{ isFromBasket, params }} />
      {!params.isFromSignIn && <SignInFooterLink onPress={signUp.onSignInPress} />}
    </AuthScreen>
  );
}
