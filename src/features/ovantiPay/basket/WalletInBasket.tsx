import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { Button } from '@/components/button/Button';
import { TitledSheet } from '@/components/modal/TitledSheet';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { Card } from '@/components/wrappers/Card';
import { ConfigHelper } from '@/config/ConfigHelper';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { useMembership } from '@/features/loyalty/hooks/useMembership';
import { useTranslation } from '@/i18n/useTranslation';
import { isHybris } from '@/root';
import { priceText } from '@/utils/priceText';
import { OvantiPayWalletActivateModal } from '../activation/OvantiPayWalletActivateModal';
import { reportStep } from '../activation/reportStep';
import { OvantiPayActions } from '../state/OvantiPayActions';
import { OvantiPaySelector } from '../state/OvantiPaySelector';
import { useWallet } from '../useWallet';
import { OvantiPayBalanceStripBasket } from './OvantiPayBalanceStripBasket';
import { OvantiPayCashbackBanner } from './OvantiPayCashbackBanner';

interface Props {
  /** The amount left to pay for the basket. */
  basketValue: number;
  /** The wallet's money that the basket's brands accept. Only Hybris tells. */
  funds: number;
  /** Highest amount that a wallet may pay for the basket. */
  redeemable: number;
  /** The wallet has paid a part of the basket already. */
  isWalletUsed: boolean;
  /** Cashback of the basket. */
  cashback: number;
}

/** The wallet in the basket: the amount it would pay, the cashback, or the button to open one. */
export function WalletInBasket({ basketValue, funds, redeemable, isWalletUsed, cashback }: Props) {
  const { t } = useTranslation();
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const { isSignedIn, loyalty } = useMembership();
  const wallet = useWallet();
  const isStripShown = useSelector(ExperimentSelector.isWalletStripShown);
  const wasInvited = useSelector(OvantiPaySelector.getOvantiPayBasketPopShown);
  const [isActivating, setActivating] = useState(false);
  const isOffered = isSignedIn && ConfigHelper.isOvantiPayWallet();

  const balance = isHybris ? funds : (wallet?.walletBalance ?? 0);
  const mayPay =
    isOffered &&
    wallet?.isOvantiPay &&
    !isWalletUsed &&
    balance >= ConfigHelper.getBasketOvantiPayStripThreshold();
  useEffect(() => {
    if (mayPay) dispatch(ExperimentActions.getExperienceForOvantiPayStripBasket());
  }, [mayPay, dispatch]);

  const isInvited =
    isHybris &&
    isFocused &&
    isOffered &&
    !wasInvited &&
    wallet?.isOvantiPay === false &&
    loyalty !== null &&
    !loyalty.isAccountCreationInProgress &&
    redeemable > ConfigHelper.ovantiBasketPopUpMinThreshold();
  const dismissInvitation = () => dispatch(OvantiPayActions.setOvantiPayBasketPopShown());
  const postponeActivation = () => {
    dismissInvitation();
    AlertHelper.success({ message: t('ovantiPayWallet:activateLaterToast') });
  };

  const hasStrip = mayPay && isStripShown && balance > 0 && basketValue > 0;
  return (
    <>
      {(hasStrip || cashback > 0) && (
        <Card testID="walletInBasket">
          {cashback > 0 && (
            // At Broadleaf, the membership is enough. A wallet that couldn't be loaded may be open.
            <OvantiPayCashbackBanner
              amount={cashback}
              hasWallet={isHybris ? wallet?.isOvantiPay !== false : undefined}
            />
          )}
          {hasStrip && <OvantiPayBalanceStripBasket ovantiPayBalance={balance} basketValue={basketValue} />}
        </Card>
      )}
      <TitledSheet
        isVisible={isInvited}
        title={t('ovantiPayWallet:moneyWaits', { amount: priceText(redeemable) })}
        text={t('ovantiPayWallet:moneyWaitsText')}
        onClose={postponeActivation}
        testID="walletPopUp"
      >
        <Button
          title={t('ovantiPayWallet:activateCTA')}
          onPress={() => {
            dismissInvitation();
            reportStep('basket', 'activation_initiated');
            setActivating(true);
          }}
          testIdButton="btnActivateFromBasket"
        />
        <Button
          type="link"
          title={t('ovantiPayWallet:notNow')}
          onPress={postponeActivation}
          testIdButton="btnActivateLater"
        />
      </TitledSheet>
      <OvantiPayWalletActivateModal
        isVisible={isActivating}
        origin="basket"
        onDismiss={() => setActivating(false)}
      />
    </>
  );
}
