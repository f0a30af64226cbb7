import { useRef } from 'react';
import { useSelector } from 'react-redux';
import { LoadingPart } from '@/components/state/AllAtOnce';
import { ConfigHelper } from '@/config/ConfigHelper';
import { BalanceCard } from '@/features/ovantiPay/components/BalanceCard';
import { OvantiPaySelector } from '@/features/ovantiPay/state/OvantiPaySelector';
import { useTranslation } from '@/i18n/useTranslation';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { useCredit } from '../useCredit';

/** Store credit of a shopper without a wallet, or where the account shows none. */
export function StoreCreditCard() {
  const { t } = useTranslation();
  const navigation = useAppNavigation();
  const wallet = useSelector(OvantiPaySelector.getOvantiPayBalance);
  const error = useSelector(OvantiPaySelector.getOvantiPayBalanceError);
  const showsWallets = ConfigHelper.isMyAccountOvantiPayEnabled();
  const hasWallet = showsWallets && wallet?.isOvantiPay === true;
  const balance = useCredit(!hasWallet);
  /** Until the wallet has loaded or failed, its card may still appear instead. */
  const isSettled = useRef(!showsWallets);
  isSettled.current ||= wallet !== null || error !== '';
  if (hasWallet || !isSettled.current || balance === '') return null;
  if (!balance) return <LoadingPart />;
  return (
    <BalanceCard
      title={t('myAccount:myCredit')}
      balance={balance}
      onPress={() => navigation.navigate('myCredit')}
      testID="btnStoreCredit"
    />
  );
}
