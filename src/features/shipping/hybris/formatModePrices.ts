import { flattenEntries, isLargeItem } from '@/features/cart/models/entrySections';
import type { ShippingDetails } from '@/features/cart/models/hybris/ShippingDetails';
import type { DeliveryMode } from '../models/deliveryChoice';
import { deliveryPriceText } from '../texts/deliveryPriceText';

export function formatModePrices({
  cart: { entries, freeShippingAmount },
  collectionPointPartnerDetails: partner,
}: ShippingDetails): Partial<Record<DeliveryMode, string>> {
  return {
    // The amount holds for parcels only.
    home: flattenEntries(entries).every(isLargeItem)
      ? undefined
      : deliveryPriceText(freeShippingAmount, freeShippingAmount),
    store: deliveryPriceText(0, 0),
    point: deliveryPriceText(
      partner?.collectionDeliveryCost?.value ?? 0,
      partner?.freeDeliveryThreshold?.value ?? 0,
    ),
  };
}
