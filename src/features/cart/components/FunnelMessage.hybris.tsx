/** This back end has nothing to say. */
export const FunnelMessage = (_: { page: 'basketPage' | 'shippingPage' | 'paymentPage' }) => null;
