import { Card } from '@/components/wrappers/Card';
import { OvantiPayCashbackBanner } from '@/features/ovantiPay/basket/OvantiPayCashbackBanner';
import { isHybris } from '@/root';

/** Later cashback for an order. Hybris shows it in the basket only. */
export function CheckoutCashback({ cashBackAmount }: { cashBackAmount: number }) {
  if (isHybris || cashBackAmount <= 0) return null;
  return (
    <Card testID="checkoutCashback">
      <OvantiPayCashbackBanner amount={cashBackAmount} />
    </Card>
  );
}
