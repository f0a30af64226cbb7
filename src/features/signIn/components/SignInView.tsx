import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { ErrorNote } from './ErrorNote';
import { FavouritesPrompt } from './FavouritesPrompt';
import { Separator } from './Separator';
import { SocialButtons } from './SocialButtons';
import { TermsLine } from './TermsLine';

interface Props {
  form: ReactNode;
  /** The loyalty programme's offer. */
  promotion?: ReactNode;
  showFavourites: boolean;
  isEmailUnverified: boolean;
  /** Puts the form before the other ways to sign in. */
  isFormFirst: boolean;
  /** The form asks for a mobile number in place of an e-mail address. */
  isMobile: boolean;
  onFacebookPress: () => void;
  onApplePress: () => void;
  /** Missing if the shopper came from the sign-up. */
  onSignUpPress?: () => void;
  /** Set only where guests may continue. */
  onGuestPress?: () => void;
}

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
export function SignInView({
  form,
  promotion,
  showFavourites,
  isEmailUnverified,
  isFormFirst,
  isMobile,
  onFacebookPress,
  onApplePress,
  onSignUpPress,
  onGuestPress,
}: Props) {
  const { t } = useTranslation();
  const hasSocialButtons = !ConfigHelper.isConceptVoltari() || onGuestPress !== undefined;
  const social = <SocialButtons entry="signIn" {...{ onFacebookPress, onApplePress }} />;

  return (
    <>
      {showFavourites && <FavouritesPrompt />}
      {isEmailUnverified && <ErrorNote text={t('myAccount:emailNotVerified')} />}
      {!hasSocialButtons && <Text style={styles.lead}>{t('myAccount:signInToContinue')}</Text>}
      {hasSocialButtons && !isFormFirst && (
        <>
          {social}
          <Separator text={t(isMobile ? 'common:or' : 'myAccount:orViaEmail').toUpperCase()} />
        </>
      )}
      {form}
      {hasSocialButtons && isFormFirst && (
        <>
          <Separator text={t('common:or')} />
          {social}
        </>
      )}
      {onSignUpPress && (
        <OtherWay
          lead={t('myAccount:dontHaveAccount')}
          title={t('myAccount:signUpNow')}
          onPress={onSignUpPress}
          testIdButton="btnSignUpNow"
        />
      )}
      {onGuestPress && (
        <OtherWay
          lead={t('common:or')}
          title={t('myAccount:checkoutAsGuest')}
          onPress={onGuestPress}
          testIdButton="btnCheckoutAsGuest"
        />
      )}
      {promotion}
      <TermsLine text={t('myAccount:signingInAgree')} />
    </>
  );
}

const styles = createStyles(({ colors }) => ({
  lead: { marginBottom: 20, textAlign: 'center' },
  block: { marginTop: 16, gap: 8 },
  question: { color: colors.gray, textAlign: 'center' },
}));
