import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { readOrder } from '@/features/orders/services/readOrder';
import { attempt } from '@/features/session/state/attempt';
import { setFields } from '@/models/model';
import { isHybris } from '@/root';
import type { EndedOrder } from './orderOutcome';
import type { PlaceOrderRequest } from './PlaceOrderServiceTypes';

/** Tells analytics that an order was paid, or why not. */
export const reportOrderOutcome = (
  { paymentMode }: PlaceOrderRequest,
  { kind, order, code }: EndedOrder,
): Promise<boolean> =>
  attempt('Reporting a payment', () => {
    const { trackPayment } = AnalyticsServiceHelper;
    if (kind === 'refused' && code) trackPayment({ error: code });
    if (kind !== 'placed' || !order) return;
    const placedOrder = readOrder(order);
    if (!isHybris) setFields(placedOrder, { paymentMode: { code: paymentMode } });
    trackPayment({ order: placedOrder });
  });
