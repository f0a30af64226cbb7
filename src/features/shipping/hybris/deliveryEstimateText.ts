import type { ShippingDetails } from '@/features/cart/models/hybris/ShippingDetails';
import { estimateText } from '../texts/promiseText';

export const deliveryEstimateText = ({ cart }: Pick<ShippingDetails, 'cart'>): string =>
  estimateText(String(cart.deliveryEstimateData?.deliveryEstimateMessage ?? ''));
