import { View } from 'react-native';
import { Button } from '@/components/button/Button';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

/** Link from the sign-up to the sign-in, at the foot of the page. */
export function SignInFooterLink({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  return (
    <View style={styles.row}>
      <Text type="small" style={styles.message} testID="txtSignInMessage">
        {t('myAccount:alreadyHaveAccount')}
      </Text>
      <Button
        type="link"
        size="small"
        title={t('myAccount:signIn')}
        onPress={onPress}
        titleStyle={styles.link}
        containerStyle={styles.button}
        testIdButton="btnSignIn"
        testIdTitle="txtSignIn"
      />
      <View style={styles.sign}>
        <FontIcon name="chevron-onward" size={16} color={theme.colors.lightGray} testID="IcoNavigation" />
      </View>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 24,
    paddingBottom: 14,
    ...(isHybris && { borderTopWidth: 1, borderColor: colors.lightGray, paddingTop: 14 }),
  },
  message: { flexShrink: 1 },
  link: { color: isHybris ? colors.primaryColor : colors.sapphire },
  button: { paddingHorizontal: 4, paddingVertical: 0 },
  sign: { marginStart: 'auto' },
}));
