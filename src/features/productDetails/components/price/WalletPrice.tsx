import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { OvantiPayActions } from '@/features/ovantiPay/state/OvantiPayActions';
import { OvantiPaySelector } from '@/features/ovantiPay/state/OvantiPaySelector';
import { UserSelector } from '@/features/session/state/UserSelector';
import { roundAmount } from '@/utils/money';
import { priceText } from '@/utils/priceText';
import { OvantiPayPriceStrip } from './OvantiPayPriceStrip';

/** The amount left to pay, for shoppers with credit in their wallet. */
export function WalletPrice({ price }: { price: number }) {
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
  return <OvantiPayPriceStrip displayPrice={priceText(amountLeft)} finalPrice={amountLeft} />;
}
