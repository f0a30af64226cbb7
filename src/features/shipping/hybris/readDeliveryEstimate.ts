import type { ShippingDetails } from '@/features/cart/models/hybris/ShippingDetails';

export const readDeliveryEstimate = ({ cart }: Pick<ShippingDetails, 'cart'>): string =>
  String(cart.deliveryEstimateData?.deliveryEstimateMessage ?? '');
