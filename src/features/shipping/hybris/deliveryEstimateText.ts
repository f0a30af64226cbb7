import type { ShippingDetails } from '@/features/cart/models/hybris/ShippingDetails';

export const deliveryEstimateText = ({ cart }: Pick<ShippingDetails, 'cart'>): string =>
  String(cart.deliveryEstimateData?.deliveryEstimateMessage ?? '');
