import { View } from 'react-native';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';

/** Explains to a guest who tapped a heart why a sign-in is needed. */
export function FavouritesPrompt() {
  const { t } = useTranslation();
  return (
    <View style={styles.prompt}>
      <View style={styles.line}>
        <Text type="medium" textType="bold">
          {t('myAccount:loginFavouriteTopTextPrimary')}
        </Text>
        <FontIcon name="add-to-list" size={19} color={theme.colors.aquaTwo} />
        <Text type="medium" textType="bold">
          {t('myAccount:loginFavouriteTopTextSecondary')}
        </Text>
      </View>
      <Text style={styles.quiet}>{t('myAccount:loginFavouriteDescription')}</Text>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  prompt: { alignItems: 'center', gap: 4, marginBottom: 20 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  quiet: { color: colors.gray, textAlign: 'center' },
}));
