import { Card } from '@/components/wrappers/Card';
import { useMembership } from '@/features/loyalty/hooks/useMembership';
import { OvantiPayCashbackBanner } from '@/features/ovantiPay/basket/OvantiPayCashbackBanner';
import { LoyaltyMemberLinkingStatus } from '@/models/Loyalty';
import { isHybris } from '@/root';

/** Later cashback for an order. Hybris shows it in the basket only. */
export function CheckoutCashback({ cashBackAmount }: { cashBackAmount: number }) {
  const { isSignedIn, loyalty } = useMembership();
  if (isHybris || cashBackAmount <= 0) return null;
  return (
    <Card testID="checkoutCashback">
      <OvantiPayCashbackBanner
        amount={cashBackAmount}
        hasWallet={loyalty?.memberLinkingStatus === LoyaltyMemberLinkingStatus.Linked}
        isUserLoggedIn={isSignedIn}
      />
    </Card>
  );
}
