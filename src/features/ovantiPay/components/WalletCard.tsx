import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { LoadingPart } from '@/components/state/AllAtOnce';
import { ConfigHelper } from '@/config/ConfigHelper';
import { LoyaltySelector } from '@/features/loyalty/state/LoyaltySelector';
import { UserSelector } from '@/features/session/state/UserSelector';
import { I18nService } from '@/i18n/I18nService';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { Picture } from '@/platform/Picture';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { Images } from '@/theme/images/Images';
import { priceText } from '@/utils/priceText';
import { openWallet } from '../openWallet';
import { OvantiPayActions } from '../state/OvantiPayActions';
import { OvantiPaySelector } from '../state/OvantiPaySelector';
import { BalanceCard } from './BalanceCard';

/** Wallet balance on the account page. */
export function WalletCard() {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const loyalty = useSelector(LoyaltySelector.loyalty);
  const balance = useSelector(OvantiPaySelector.getOvantiPayBalance);
  const hasFailed = useSelector(OvantiPaySelector.getOvantiPayBalanceError) !== '';
  useFocusEffect(
    useCallback(() => {
      if (isSignedIn) dispatch(OvantiPayActions.getOvantiPayBalance());
    }, [dispatch, isSignedIn]),
  );

  const isOffered = isHybris ? ConfigHelper.isOvantiPayWallet() : ConfigHelper.isMyAccountOvantiPayEnabled();
  if (!isOffered || !isSignedIn) return null;
  // Whoever is no member yet is invited to join above, which brings the wallet.
  if (isHybris && loyalty?.isLinkedToUser === false) return null;
  if (!balance) return hasFailed ? null : <LoadingPart />;
  if (balance.isOvantiPay === undefined) return null;
  const expiring = balance.totalExpiryAmount.value;
  return (
    <BalanceCard
      title={t('ovantiPayWallet:ovantiPay')}
      balance={priceText(balance.walletBalance)}
      note={
        expiring > 0
          ? t('ovantiPayWallet:expiringSoon', { amount: priceText(expiring) })
          : t('ovantiPayWallet:benefitsDesc')
      }
      onPress={() => openWallet(navigation)}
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
