import { useSelector } from 'react-redux';
import { Card } from '@/components/wrappers/Card';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { getEnteredCodes } from '@/features/cart/codes/getEnteredCodes';
import { PromoCode } from '@/features/cart/codes/PromoCode';
import { withCodeReports } from '@/features/cart/codes/withCodeReports';
import type { TenderKinds } from '@/features/cart/models/Tender';
import { getTendersAndCodes } from '@/features/cart/models/tenders';
import { UserSelector } from '@/features/session/state/UserSelector';
import type { Checkout } from '../checkout/Checkout';
import { CheckoutService } from '../checkout/CheckoutService';
import { GiftCardRedemptionView } from './GiftCardRedemptionView';
import { WalletAndPoints } from './WalletAndPoints';

const codes = withCodeReports(CheckoutService, 'payment');

interface Props {
  checkout: Checkout;
  isChanging: boolean;
  awaitChange: (change: Promise<void>, kinds?: TenderKinds) => Promise<string>;
  onGiftCardAttempt: () => void;
}

/** Wallet, points, gift cards and codes that lower the amount to pay. */
export function TendersAndCodesCard({ checkout, isChanging, awaitChange, onGiftCardAttempt }: Props) {
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const { cart, total, takesGiftCards } = checkout;
  return (
    <Card testID="tenders">
      <WalletAndPoints checkout={checkout} isChanging={isChanging} awaitChange={awaitChange} />
      <GiftCardRedemptionView
        giftCards={getTendersAndCodes(cart).filter(({ kind }) => kind === 'giftCard')}
        isVisible={total > 0 && takesGiftCards}
        awaitChange={awaitChange}
        onAttempt={onGiftCardAttempt}
      />
      {cart.isVoucherCardVisible && (
        <PromoCode
          codes={codes}
          appliedCodes={getEnteredCodes(cart, isSignedIn).filter(({ kind }) => kind !== 'credit')}
          awaitChange={(change) => awaitChange(change, ['voucher', 'creditVoucher'])}
          onFieldFocus={() => AnalyticsServiceHelper.trackCouponUseHere({ cart, from: 'payment' })}
        />
      )}
    </Card>
  );
}
