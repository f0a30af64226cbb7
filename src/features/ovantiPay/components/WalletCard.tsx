import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { reportAccountPress } from '@/features/loyalty/reportAccountPress';
import { UserSelector } from '@/features/session/state/UserSelector';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { routeInStack } from '@/navigation/mover';
import { RouteNames } from '@/navigation/RouteNames';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Picture } from '@/platform/Picture';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { GAActions, GAEvents, GALabel } from '@/utils/AppConstants';
import { priceText } from '@/utils/priceText';
import { OvantiPayActions } from '../state/OvantiPayActions';
import { OvantiPaySelector } from '../state/OvantiPaySelector';
import { BalanceCard } from './BalanceCard';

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

  const isOffered = isHybris ? ConfigHelper.isOvantiPayWallet() : ConfigHelper.isMyAccountOvantiPayEnabled();
  if (!isOffered || !isSignedIn || (balance?.isOvantiPay ?? null) === null) return null;
  const isOpen = balance!.isOvantiPay === true;
  const expiring = balance!.totalExpiryAmount.value;
  const route = isOpen ? RouteNames.ovantiPayWalletScreen : RouteNames.ovantiPayWalletBenefits;
  const open = () => {
    if (isHybris && isOpen) {
      reportAccountPress('ovantipay', GALabel.ovantiPayCard);
      AnalyticsServiceHelper.trackEvent({
        event: GAEvents.ovantiPay,
        eventAction: GAActions.ovantiPayScreenViewed,
        eventLabel: GALabel.na,
      });
    }
    navigation.navigate(routeInStack(route, navigation), { isOvantiPay: isOpen });
  };
  return (
    <BalanceCard
      title={t('ovantiPayWallet:title')}
      balance={priceText(balance!.walletBalance)}
      note={
        expiring > 0
          ? t('ovantiPayWallet:expiringSoon', { amount: priceText(expiring) })
          : t('ovantiPayWallet:instantRefunds')
      }
      onPress={open}
      testID="btnWalletCard"
    >
      <Picture
        source={I18nService.isRTL ? Images.ovantiPayIconAR : Images.ovantiPayIconEN}
        resizeMode="contain"
        style={styles.logo}
      />
    </BalanceCard>
  );
}

const styles = createStyles(() => ({
  logo: { width: 77, height: 24 },
}));
