import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { roundAmount } from '@/utils/money';
import { priceText } from '@/utils/priceText';

interface Props {
  ovantiPayBalance: number;
  basketValue: number;
}

/** The rest of the basket's price after the wallet has paid. */
export function OvantiPayBalanceStripBasket({ ovantiPayBalance, basketValue }: Props) {
  const { t } = useTranslation();
  const amountLeft = roundAmount(basketValue - ovantiPayBalance);
  // Hybris shows the amount even when it is 0.
  const isFree = amountLeft < 0 || (amountLeft === 0 && !isHybris);
  const { isRTL } = I18nService;
  return (
    <View style={styles.row} testID="walletStrip">
      <Picture
        source={isRTL ? Images.ovantiPayIconAR : Images.ovantiPayIconEN}
        resizeMode="contain"
        style={styles.logo}
      />
      <Text type="small" style={styles.fill} testID="txtWalletStrip">
        {isFree
          ? t('ovantiPayWallet:ovantiPayBalanceStripFree')
          : t('ovantiPayWallet:ovantiPayBalanceStrip', { amount: priceText(amountLeft) })}
      </Text>
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.ovantiPayYellow,
    backgroundColor: colors.beigeThree,
  },
  logo: { width: 60, height: 20 },
  fill: { flex: 1 },
}));
