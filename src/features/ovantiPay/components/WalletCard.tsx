import { useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Touchable } from '@/components/button/Touchable';
import { FontIcon } from '@/components/text/FontIcon';
import { Text } from '@/components/text/Text';
import { ConfigHelper } from '@/config/ConfigHelper';
import { UserSelector } from '@/features/session/state/UserSelector';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { routeInStack } from '@/navigation/mover';
import { RouteNames } from '@/navigation/RouteNames';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Picture } from '@/platform/Picture';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { priceText } from '@/utils/priceText';
import { OvantiPayActions } from '../state/OvantiPayActions';
import { OvantiPaySelector } from '../state/OvantiPaySelector';

/** What lies in the wallet, on the account page. Whoever has none yet learns what it is good for. */
export function WalletCard() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const balance = useSelector(OvantiPaySelector.getOvantiPayBalance);
  useEffect(() => {
    const load = () => isSignedIn && dispatch(OvantiPayActions.getOvantiPayBalance());
    load();
    return navigation.addListener('focus', load);
  }, [dispatch, navigation, isSignedIn]);

  const isOffered = ConfigHelper.isOvantiPayWallet() && ConfigHelper.isMyAccountOvantiPayEnabled();
  if (!isOffered || !isSignedIn || (balance?.isOvantiPay ?? null) === null) return null;
  const isOpen = balance!.isOvantiPay === true;
  const expiring = balance!.totalExpiryAmount.value;
  const route = isOpen ? RouteNames.ovantiPayWalletScreen : RouteNames.ovantiPayWalletBenefits;
  return (
    <Touchable
      role="button"
      onPress={() => navigation.navigate(routeInStack(route, navigation), { isOvantiPay: isOpen })}
      style={styles.card}
      testID="btnWalletCard"
    >
      <View style={styles.fill}>
        <Text type="small" style={styles.quiet}>
          {t('ovantiPayWallet:title')}
        </Text>
        <Text type="large" textType="bold" testID="txtWalletBalance">
          {priceText(balance!.walletBalance)}
        </Text>
        <Text type="small" style={styles.quiet}>
          {expiring > 0
            ? t('ovantiPayWallet:expiringSoon', { amount: priceText(expiring) })
            : t('ovantiPayWallet:instantRefunds')}
        </Text>
      </View>
      <Picture
        source={I18nService.isRTL ? Images.ovantiPayIconAR : Images.ovantiPayIconEN}
        resizeMode="contain"
        style={styles.logo}
      />
      <FontIcon
        name={I18nService.select({ ltr: 'keyboard-arrow-right', rtl: 'keyboard-arrow-left' })}
        size={18}
      />
    </Touchable>
  );
}

const styles = createStyles(({ colors, layout }) => ({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: layout.screenPadding,
    padding: 16,
    borderRadius: 12,
    backgroundColor: colors.white,
  },
  fill: { flex: 1, gap: 2 },
  quiet: { color: colors.gray },
  logo: { width: 77, height: 24 },
}));
