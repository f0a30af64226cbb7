import { ConfigHelper } from '@/config/ConfigHelper';
import type { Cart } from '@/features/cart/models/Cart';
import { OvantiEarningsComponentBasket } from '@/features/loyalty/basket/OvantiEarningsComponentBasket';
import { CbccNudgeComponent } from '@/features/loyalty/components/CbccNudgeComponent';
import { useMembership } from '@/features/loyalty/hooks/useMembership';
import { isHybris } from '@/root';
import { CheckoutCashback } from './CheckoutCashback';

/** Points that the bank's card adds when it pays this amount. */
function calculateCardPoints(paidAmount: number): number {
  const percentage = ConfigHelper.getLoyaltyCbccBonusPercentage();
  return percentage > 0
    ? Math.round((paidAmount / percentage) * ConfigHelper.getLoyaltyCbccConversionRatio())
    : 0;
}

/** Rewards for an order before it is placed: cashback, points, and more points with the bank's card. */
export function StepRewards({ cart }: { cart: Cart }) {
  const { loyalty } = useMembership();
  const { totalPrice, paymentCost } = cart;
  const isMember = loyalty?.isLinkedToUser === true;
  const hasTiers = isMember && loyalty.isTierBenefitEnabled && ConfigHelper.shouldEnableOvantiTierChanges();
  // Hybris shows this to members only.
  const isToldOfPoints = hasTiers || (!isHybris && !isMember);
  return (
    <>
      <CheckoutCashback cashBackAmount={cart.totalCashback} />
      {isToldOfPoints && (
        <OvantiEarningsComponentBasket
          points={cart.totalLoyaltyPoints}
          worth={cart.goodsWorth}
          threshold={cart.thresholdValueForQualifyingTrxn}
        />
      )}
      <CbccNudgeComponent
        isFrom="checkout"
        cbccOvantiPoints={loyalty?.isCBCCUser ? calculateCardPoints(totalPrice.value - paymentCost.value) : 0}
      />
    </>
  );
}
