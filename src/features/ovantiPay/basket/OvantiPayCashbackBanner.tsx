import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { useTranslation } from '@/i18n/useTranslation';
import { createStyles } from '@/theme/createStyles';
import { priceText } from '@/utils/priceText';

interface Props {
  amount: number;
  hasWallet: boolean;
  isUserLoggedIn: boolean;
}

/** Cashback that the basket brings. */
export function OvantiPayCashbackBanner({ amount, hasWallet, isUserLoggedIn }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.banner} testID="cashbackBanner">
      <View style={styles.row}>
        <Text textType="bold" style={[styles.good, styles.fill]}>
          {t('ovantiPayWallet:cashbackAmount')}
        </Text>
        <Text textType="bold" style={styles.good} testID="txtCashback">
          {priceText(amount)}
        </Text>
      </View>
      {!hasWallet && (
        <Text type="small" textType="bold">
          {t(
            isUserLoggedIn
              ? 'ovantiPayWallet:basketCbBannerNotLinked'
              : 'ovantiPayWallet:basketCbBannerGuestUser',
          )}
        </Text>
      )}
      <Text type="small" isQuiet>
        {t('orderReturnRefund:cashbackPendingText')}
      </Text>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  banner: { gap: 4 },
  row: { flexDirection: 'row', gap: 12 },
  fill: { flex: 1 },
  good: { color: colors.emerald },
}));
