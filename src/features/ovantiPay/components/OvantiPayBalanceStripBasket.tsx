import { useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { UserSelector } from '@/features/session/state/UserSelector';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { Picture } from '@/platform/Picture';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { roundAmount } from '@/utils/money';
import { priceText } from '@/utils/priceText';
import { OvantiPayActions } from '../state/OvantiPayActions';
import { OvantiPaySelector } from '../state/OvantiPaySelector';

/** What is left to pay for the basket once the wallet has paid its part. */
export function OvantiPayBalanceStripBasket({ basketValue }: { basketValue: number }) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isOffered = useSelector(UserSelector.isUserLoggedIn) && ConfigHelper.isOvantiPayWallet();
  const wallet = useSelector(OvantiPaySelector.getOvantiPayBalance);
  useEffect(() => {
    if (isOffered) dispatch(OvantiPayActions.getOvantiPayBalance());
  }, [isOffered, dispatch]);

  const balance = wallet?.isOvantiPay ? wallet.walletBalance : 0;
  if (!isOffered || balance <= 0 || balance < ConfigHelper.getbasketOvantiPayStripThreshold()) return null;
  const left = roundAmount(basketValue - balance);
  // At exactly nothing one back end's shops name the amount.
  const isFree = left < 0 || (left === 0 && !isHybris);
  const { isRTL } = I18nService;
  return (
    <View style={styles.row} testID="walletStrip">
      <Picture
        source={isRTL ? Images.ovantiPayBannerIconAR : Images.ovantiPayIconEN}
        resizeMode="contain"
        style={isRTL ? styles.wideLogo : styles.logo}
      />
      <Text type="small" style={styles.fill} testID="txtWalletStrip">
        {isFree
          ? t('ovantiPayWallet:ovantiPayBalanceStripFree')
          : t('ovantiPayWallet:ovantiPayBalanceStrip', { amount: priceText(left) })}
      </Text>
    </View>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: layout.screenPadding,
    padding: 12,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: colors.ovantiPayYellow,
    backgroundColor: colors.beigeThree,
  },
  logo: { width: 40, height: 16 },
  wideLogo: { width: 56, height: 16 },
  fill: { flex: 1 },
}));
