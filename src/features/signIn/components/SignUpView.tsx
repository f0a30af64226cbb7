import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { ErrorNote } from './ErrorNote';
import { Separator } from './Separator';
import { SignInFooterLink } from './SignInFooterLink';
import { SocialButtons } from './SocialButtons';
import { TermsLine } from './TermsLine';

interface Props {
  form: ReactNode;
  promotion?: ReactNode;
  isEmailInUse: boolean;
  /** A membership of the loyalty programme comes with the account. */
  isJoining: boolean;
  onFacebookPress: () => void;
  onApplePress: () => void;
  /** Missing if the shopper came from the sign-in. */
  onSignInPress?: () => void;
}

/** The ways to a new account. */
export function SignUpView({ form, promotion, isEmailInUse, isJoining, onSignInPress, ...social }: Props) {
  const { t } = useTranslation();
  return (
    <>
      {isEmailInUse && <ErrorNote text={t('myAccount:signUpAccountExists')} />}
      {!ConfigHelper.isConceptVoltari() && (
        <>
          <SocialButtons entry="signUp" {...social} />
          <Separator text={t('myAccount:orViaEmail').toUpperCase()} />
        </>
      )}
      {form}
      <TermsLine text={t(isJoining ? 'common:signingUpOvantiJoinAgree' : 'common:signingUpAgree')} />
      {promotion}
      {onSignInPress && (
        <View style={styles.foot}>
          <SignInFooterLink onPress={onSignInPress} />
        </View>
      )}
    </>
  );
}

const styles = createStyles(() => ({
  // Cancels the page's margin, because the row has its own.
  foot: { marginTop: 24, marginHorizontal: -20 },
}));
