import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import type { GlyphName } from '@/components/text/FontIcon';
import { LoginOriginSource } from '@/features/session/AuthConstants';
import { useTranslation } from '@/i18n/useTranslation';
import { NavigationService } from '@/navigation/NavigationService';
import { RouteNames } from '@/navigation/RouteNames';
import { signInFirst } from '@/navigation/signInFirst';
import { createStyles } from '@/theme/createStyles';
import { ListInvitation } from './ListInvitation';

interface Props {
  icon: GlyphName;
  title: string;
  text?: string;
}

/** Lists belong to somebody: who is that? */
export function GuestInvitation(props: Props) {
  const { t } = useTranslation();
  const signUp = () =>
    NavigationService.navigationToScreen(RouteNames.authStack, {
      screen: RouteNames.signUp,
      params: { isFromMyList: true },
    });
  return (
    <View style={styles.fill}>
      <ListInvitation
        {...props}
        action={t('myAccount:signIn')}
        onPress={() => signInFirst(LoginOriginSource.FAVOURITES)}
        testID="btnSignIn"
      />
      <Button
        type="link"
        title={`${t('myAccount:dontHaveAccount')} ${t('myAccount:signUpOne')}`}
        textClassName="checkout:ctaText"
        onPress={signUp}
        containerStyle={styles.link}
        testIdButton="btnSignUp"
      />
    </View>
  );
}

const styles = createStyles(() => ({ fill: { flex: 1 }, link: { marginBottom: 24 } }));
