/** Hybris has no such message. */
export const FunnelMessage = (_: { page: 'basketPage' | 'shippingPage' | 'paymentPage' }) => null;
