import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useWallet } from '@/features/ovantiPay/useWallet';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { roundAmount } from '@/utils/money';
import { priceText } from '@/utils/priceText';

/** The amount left to pay, for shoppers with credit in their wallet. It can't pay for gift cards. */
export function WalletPrice({ price }: { price: number }) {
  const { t } = useTranslation();
  const wallet = useWallet();
  const credit = wallet?.isOvantiPay ? wallet.walletBalance : 0;
  if (price <= 0 || credit < ConfigHelper.getBasketOvantiPayStripThreshold() || credit <= 0) return null;
  const amountLeft = Math.max(0, roundAmount(price - credit));
  return (
    <View style={styles.strip} testID="walletPrice">
      <Text type="small" style={styles.words}>
        {t('ovantiPayWallet:ovantiPayStripPDP1')}{' '}
        <Text type="small" textType="bold" style={styles.words}>
          {amountLeft === 0 ? t('ovantiPayWallet:free') : priceText(amountLeft)}
        </Text>{' '}
        {t('ovantiPayWallet:ovantiPayStripPDP2')}
      </Text>
      <Picture
        source={I18nService.isRTL ? Images.ovantiPayPDPLogoAR : Images.ovantiPayPDPLogoEN}
        resizeMode="contain"
        aria-label={t('ovantiPayWallet:ovantiPay')}
        style={styles.logo}
      />
    </View>
  );
}

const styles = createStyles(({ colors }) => ({
  strip: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 6,
    paddingHorizontal: 10,
    paddingVertical: 6,
    borderRadius: 6,
    backgroundColor: colors.beigeThree,
  },
  words: { flexShrink: 1, color: colors.purpleBrown },
  logo: { width: 69, height: 18 },
}));
