import type { ShippingDetails } from '@/features/cart/models/ShippingDetails.hybris';
import { deliveryPriceText } from '../deliveryPriceText';
import type { DeliveryMode } from '../models/deliveryChoice';

/** Price of each way of delivery, in a word or two. */
export function modePrices({
  cart: { freeShippingAmount },
  collectionPointPartnerDetails: partner,
}: ShippingDetails): Record<DeliveryMode, string> {
  return {
    home: deliveryPriceText(freeShippingAmount, freeShippingAmount),
    store: deliveryPriceText(0, 0),
    point: deliveryPriceText(
      partner?.collectionDeliveryCost?.value ?? 0,
      partner?.freeDeliveryThreshold?.value ?? 0,
    ),
  };
}
