import type { Language } from '../catalogue/types';
import type { Order } from '../orders/Order';
import { REASONS } from '../orders/returnsReasons';
import { isOutside } from '../payment/payments';

const reasonsIn = (kind: keyof typeof REASONS, language: Language) => ({
  reasonCodes: Object.entries(REASONS[kind]).map(([code, text]) => ({ code, value: text[language] })),
});

/** Tells whether the shopper chooses where a refund goes. Cash can't be paid back as cash, so there is no choice. */
export const isRefundChosen = ({ payments }: Order): boolean => payments.find(isOutside)?.kind !== 'cash';

/** Cancellations and returns of an order. */
export const returnFacts = (order: Order, language: Language) => ({
  cancelReasons: reasonsIn('cancel', language),
  returnReasons: reasonsIn('return', language),
  refundOptionsEnabled: isRefundChosen(order),
  countOfReturnRequests: order.returns.length,
});
