import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { readOrder } from '@/features/orders/services/readOrder';
import { setFields } from '@/models/model';
import { isHybris } from '@/root';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import type { OrderOutcome } from './orderOutcome';
import type { PlaceOrderRequest } from './PlaceOrderServiceTypes';

/** Tells analytics that an order was paid, or why not. */
export function reportOrderOutcome(
  { appliedVouchers, paymentMode }: PlaceOrderRequest,
  { kind, order, code }: OrderOutcome,
): void {
  try {
    const { trackPayment } = AnalyticsServiceHelper;
    if (kind === 'refused' && code) trackPayment({ order: {}, error: code, appliedVouchers });
    if (kind !== 'placed' || !order) return;
    const placedOrder = readOrder(order);
    if (!isHybris) setFields(placedOrder, { paymentMode: { code: paymentMode } });
    trackPayment({ order: placedOrder, appliedVouchers });
  } catch (error) {
    Logger.warn('A payment was not reported', messageOf(error));
  }
}
