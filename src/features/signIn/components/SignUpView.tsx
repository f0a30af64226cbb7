import type { ReactNode } from 'react';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { ErrorNote } from './ErrorNote';
import { Separator } from './Separator';
import { SignInFooterLink } from './SignInFooterLink';
import { SocialButtons } from './SocialButtons';
import { TermsLine } from './TermsLine';

interface Props {
  form: ReactNode;
  promotion?: ReactNode;
  isEmailInUse: boolean;
  onFacebookPress: () => void;
  onApplePress: () => void;
  /** Left out where the shopper comes from there. */
  onSignInPress?: () => void;
  onTermsPress: () => void;
}

/** The ways to a new account. */
export function SignUpView({ form, promotion, isEmailInUse, onSignInPress, onTermsPress, ...social }: Props) {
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
      <TermsLine text={t('common:signingUpOvantiJoinAgree')} onPress={onTermsPress} />
      {promotion}
      {onSignInPress && (
        <SignInFooterLink
          message={t('myAccount:alreadyHaveAccount')}
          link={t('myAccount:signIn')}
          onPress={onSignInPress}
          testId="SignIn"
        />
      )}
    </>
  );
}
