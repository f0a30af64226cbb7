import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { AuthScreen } from '../components/AuthScreen';
import { ErrorNote } from '../components/ErrorNote';
import { FavouritesPrompt } from '../components/FavouritesPrompt';
import { Separator } from '../components/Separator';
import { SocialButtons } from '../components/SocialButtons';
import { TermsLine } from '../components/TermsLine';
import { SignInForm } from '../forms/SignInForm';
import { Promotion } from './Promotion';
import { useSignIn } from './useSignIn';

interface OtherWayProps {
  lead: string;
  title: string;
  onPress: () => void;
  testIdButton: string;
}

const OtherWay = ({ lead, ...button }: OtherWayProps) => (
  <View style={styles.block}>
    <Text type="small" style={styles.question}>
      {lead}
    </Text>
    <Button type="ghost" {...button} />
  </View>
);

/** All ways to sign in, with buttons to sign up or continue as a guest. */
export function SignInScreen() {
  const { t } = useTranslation();
  const { params, isFromBasket, isReady, form, onFacebookPress, onApplePress, ...signIn } = useSignIn();
  const social = (!ConfigHelper.isConceptVoltari() || params.showCheckoutAsGuest) && (
    <SocialButtons entry="signIn" {...{ onFacebookPress, onApplePress }} />
  );

  return (
    <AuthScreen
      title={t('screenTitle:signIn')}
      onClose={signIn.onClose}
      isLoading={signIn.isLoading || !isReady}
      isSubmitting={signIn.isSubmitting}
    >
      {isReady && (
        <>
          {params.showFavourites && <FavouritesPrompt />}
          {signIn.isEmailUnverified && <ErrorNote text={t('myAccount:emailNotVerified')} />}
          {!social && <Text style={styles.lead}>{t('myAccount:signInToContinue')}</Text>}
          {social && !signIn.isFormFirst && (
            <>
              {social}
              <Separator text={t(form.isMobile ? 'common:or' : 'myAccount:orViaEmail').toUpperCase()} />
            </>
          )}
          <SignInForm {...form} />
          {social && signIn.isFormFirst && (
            <>
              <Separator text={t('common:or')} />
              {social}
            </>
          )}
          {!params.isFromSignUp && (
            <OtherWay
              lead={t('myAccount:dontHaveAccount')}
              title={t('myAccount:signUpNow')}
              onPress={signIn.onSignUpPress}
              testIdButton="btnSignUpNow"
            />
          )}
          {params.showCheckoutAsGuest && (
            <OtherWay
              lead={t('common:or')}
              title={t('myAccount:checkoutAsGuest')}
              onPress={signIn.onGuestPress}
              testIdButton="btnCheckoutAsGuest"
            />
          )}
          <Promotion {...{ isFromBasket, params }} />
          <TermsLine text={t('myAccount:signingInAgree')} />
        </>
      )}
    </AuthScreen>
  );
}

const styles = createStyles(({ colors }) => ({
  lead: { marginBottom: 20, textAlign: 'center' },
  block: { marginTop: 16, gap: 8 },
  question: { color: colors.gray, textAlign: 'center' },
}));
