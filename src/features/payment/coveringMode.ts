import { paymentModes } from '@/features/orders/payment/paymentModes';
import { isHybris } from '@/root';
import type { Checkout } from './Checkout';

/** Carts that the shopper's own money covers name it, where there is no word for nothing. */
export function coveringMode({ purse, points }: Checkout): string {
  if (isHybris) return paymentModes.ZERO_COST;
  if (purse && purse.used > 0) return paymentModes.STORE_CREDIT;
  return points && points.used > 0 ? paymentModes.LOYALTY_PAYMENT : paymentModes.GIFT_CARD;
}
