import { useTranslation } from '@/i18n/useTranslation';
import { AuthScreen } from '../components/AuthScreen';
import { SignInView } from '../components/SignInView';
import { SignInForm } from '../forms/SignInForm';
import { Promotion } from './Promotion';
import { useSignIn } from './useSignIn';

/** Sign-in, with links to sign up. */
export function SignInScreen() {
  const { t } = useTranslation();
  const { params, isFromBasket, isLoading, isReady, form, onClose, ...signIn } = useSignIn();

  return (
    <AuthScreen
      title={t('screenTitle:signIn')}
      onClose={onClose}
      isLoading={isLoading || !isReady}
      isSubmitting={signIn.isSubmitting}
    >
      {isReady && (
        <SignInView
          form={<SignInForm {...form} />}
          promotion={<Promotion {...{ isFromBasket, params }} />}
          showFavourites={params.showFavourites === true}
          isEmailUnverified={signIn.isEmailUnverified}
          isFormFirst={signIn.isFormFirst}
          isMobile={form.isMobile}
          onFacebookPress={signIn.onFacebookPress}
          onApplePress={signIn.onApplePress}
          onSignUpPress={params.isFromSignUp ? undefined : signIn.onSignUpPress}
          onGuestPress={params.showCheckoutAsGuest ? signIn.onGuestPress : undefined}
        />
      )}
    </AuthScreen>
  );
}
