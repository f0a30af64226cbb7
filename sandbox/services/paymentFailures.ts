/** Reasons for a failed payment, in the words of both back ends. */
export const PAYMENT_FAILURES = {
  declined: 'checkout.card.declined.by.bank.error',
  'no funds': 'checkout.card.insufficient.funds.error',
  expired: 'checkout.card.expired.error',
  'not verified': 'checkout.card.3d.secure.error',
  cancelled: 'checkout.error.authorization.failed',
};
