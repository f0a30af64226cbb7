import { AnalyticsActions } from '@/features/analytics/state/AnalyticsActions';
import { readOrder } from '@/features/orders/services/readOrder';
import { attempt } from '@/features/session/state/attempt';
import { setFields } from '@/models/model';
import { isHybris } from '@/root';
import { dispatch } from '@/store/dispatch';
import type { OrderOutcome } from './orderOutcome';
import type { PlaceOrderRequest } from './PlaceOrderServiceTypes';

/** Tells analytics that an order was paid, or why not. */
export const reportOrderOutcome = (
  { appliedVouchers, paymentMode }: PlaceOrderRequest,
  { kind, order, code }: OrderOutcome,
): Promise<boolean> =>
  attempt('Reporting a payment', () => {
    const { trackPayment } = AnalyticsActions;
    if (kind === 'refused' && code) dispatch(trackPayment({ order: {}, error: code, appliedVouchers }));
    if (kind !== 'placed' || !order) return;
    const placedOrder = readOrder(order);
    if (!isHybris) setFields(placedOrder, { paymentMode: { code: paymentMode } });
    dispatch(trackPayment({ order: placedOrder, appliedVouchers }));
  });
