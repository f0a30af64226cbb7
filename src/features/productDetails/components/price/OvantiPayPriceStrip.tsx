import { View } from 'react-native';
import { Text } from '@/components/text/Text';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';

interface Props {
  displayPrice: string;
  /** Price after the credit; 0 when it covers everything. */
  finalPrice: number;
}

/** Price after the credit in the shopper's wallet. */
export function OvantiPayPriceStrip({ displayPrice, finalPrice }: Props) {
  const { t } = useTranslation();
  return (
    <View style={styles.strip} testID="walletPrice">
      <Text type="small" style={styles.words}>
        {t('ovantiPayWallet:ovantiPayStripPDP1')}{' '}
        <Text type="small" textType="bold" style={styles.words}>
          {finalPrice === 0 ? t('ovantiPayWallet:free') : displayPrice}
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
