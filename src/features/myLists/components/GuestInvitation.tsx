import { Button } from '@/components/button/Button';
import { EmptyState } from '@/components/state/EmptyState';
import type { GlyphName } from '@/components/text/FontIcon';
import { useTranslation } from '@/i18n/useTranslation';
import { NavigationService } from '@/navigation/NavigationService';
import { signInFirst } from '@/navigation/signInFirst';

interface Props {
  icon: GlyphName;
  title: string;
  text?: string;
}

/** Asks guests to sign in, because lists belong to an account. */
export function GuestInvitation(props: Props) {
  const { t } = useTranslation();
  const signUp = () => NavigationService.navigationToScreen('authStack', { screen: 'signUp' });
  return (
    <EmptyState
      {...props}
      testIdIcon="icoEmptyFavouritesIcon"
      action={{
        title: t('myAccount:signIn'),
        onPress: () => signInFirst('FAVOURITES'),
        testID: 'btnSignIn',
        testIdTitle: 'txtSignIn',
      }}
    >
      <Button
        type="link"
        title={`${t('myAccount:dontHaveAccount')} ${t('myAccount:signUpNow')}`}
        onPress={signUp}
        testIdButton="btnSignUp"
        testIdTitle="txtSignUp"
      />
    </EmptyState>
  );
}
