import type { ShippingDetails } from '@/features/cart/models/ShippingDetails.hybris';

/** When the order comes, or waits to be collected, as the cart last said. */
export const estimateOf = ({ cart }: Pick<ShippingDetails, 'cart'>): string =>
  String(cart.deliveryEstimateData?.deliveryEstimateMessage ?? '');
