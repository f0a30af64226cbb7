import type { ShippingDetails } from '@/features/cart/models/hybris/ShippingDetails';

/** The cart's last date for delivery or pickup. */
export const estimateOf = ({ cart }: Pick<ShippingDetails, 'cart'>): string =>
  String(cart.deliveryEstimateData?.deliveryEstimateMessage ?? '');
