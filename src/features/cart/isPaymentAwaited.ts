/** True for a cart that is becoming an order. It takes no changes until its payment has ended. */
export const isPaymentAwaited = (cart?: { status?: unknown } | null): boolean =>
  ['SUBMISSION_IN_PROGRESS', 'AWAITING_PAYMENT_RESULT'].includes(String(cart?.status));
