import { View } from 'react-native';
import { NavigationRow } from '@/components/list/NavigationRow';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { AppStoreUtils } from '@/navigation/AppStoreUtils';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';

/** Asks for a rating in the app store. */
export function AppRatingCard() {
  const { t } = useTranslation();
  return (
    <View style={styles.card}>
      <View style={styles.words}>
        <Text type="small" textType="bold">
          {t('myAccount:enjoyingOurApp')}
        </Text>
        <Text type="small" isQuiet>
          {t('myAccount:ratingRequestText')}
        </Text>
      </View>
      <NavigationRow
        title={t('myAccount:rateApp')}
        iconLeftName="Rate"
        onPress={() => AppStoreUtils.openAppStore(isHybris)}
        prefixTestId="appRating"
      />
    </View>
  );
}

const styles = createStyles(({ card, layout }) => ({
  card: { ...card, padding: 0, marginHorizontal: layout.screenPadding, overflow: 'hidden' },
  words: { gap: 4, paddingTop: 16, paddingHorizontal: layout.screenPadding },
}));
