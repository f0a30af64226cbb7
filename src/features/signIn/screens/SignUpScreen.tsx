import { useMemo } from 'react';
import { AlertModal } from '@/components/modal/AlertModal';
import { joinsAtSignUp } from '@/features/session/registrationRules';
import { useTranslation } from '@/i18n/useTranslation';
import { AccountFoundAlert } from '../components/AccountFoundAlert';
import { AuthScreen } from '../components/AuthScreen';
import { SignUpView } from '../components/SignUpView';
import { SignUpForm } from '../forms/SignUpForm';
import { Promotion } from './Promotion';
import { useSignUpScreen } from './useSignUpScreen';

/** Sign-up, with a link to sign in. */
export function SignUpScreen() {
  const { t } = useTranslation();
  const { params, isFromBasket, isLoading, number, form, onClose, ...signUp } = useSignUpScreen();
  const { fullName = '', emailId: login = '', mobileNumber = '', orderCode } = params;
  const knownValues = useMemo(() => ({ fullName, login, mobileNumber }), [fullName, login, mobileNumber]);

  return (
    <AuthScreen
      title={t('screenTitle:signUp')}
      onClose={onClose}
      onBack={params.isFromSignIn ? onClose : undefined}
      isLoading={isLoading}
      isSubmitting={signUp.isSubmitting}
    >
      <SignUpView
        form={<SignUpForm {...form} {...{ isFromBasket, knownValues, orderCode, number }} />}
        promotion={<Promotion {...{ isFromBasket, params }} />}
        isEmailInUse={signUp.isEmailInUse}
        isJoining={joinsAtSignUp(isFromBasket)}
        onFacebookPress={signUp.onFacebookPress}
        onApplePress={signUp.onApplePress}
        onSignInPress={params.isFromSignIn ? undefined : signUp.onSignInPress}
      />
      <AccountFoundAlert number={number} />
      <AlertModal
        visible={signUp.isLinkSent}
        title={t('myAccount:confirmEmailTitle')}
        description={t('myAccount:confirmEmailMessage')}
        cancelText={t('common:close')}
        onCancelPress={signUp.onLinkSentRead}
        testId="signUpSuccess"
      />
    </AuthScreen>
  );
}
