import { useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { OvantiPayActions } from '@/features/ovantiPay/state/OvantiPayActions';
import { OvantiPaySelector } from '@/features/ovantiPay/state/OvantiPaySelector';
import { UserSelector } from '@/features/session/state/UserSelector';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { roundAmount } from '@/utils/money';
import { priceText } from '@/utils/priceText';

/** The amount left to pay, for shoppers with credit in their wallet. */
export function WalletPrice({ price }: { price: number }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isMember = useSelector(UserSelector.isUserLoggedIn) && ConfigHelper.isOvantiPayWallet();
  const balance = useSelector(OvantiPaySelector.getOvantiPayBalance);
  const isKnown = balance !== null;
  useEffect(() => {
    if (isMember && !isKnown) dispatch(OvantiPayActions.getOvantiPayBalance());
  }, [isMember, isKnown, dispatch]);

  const credit = balance?.isOvantiPay ? balance.walletBalance : 0;
  if (!isMember || price <= 0 || credit < ConfigHelper.getBasketOvantiPayStripThreshold() || credit <= 0) {
    return null;
  }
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
