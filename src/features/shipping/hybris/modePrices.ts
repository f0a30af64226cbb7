import type { ShippingDetails } from '@/features/cart/models/ShippingDetails.hybris';
import { I18nService } from '@/i18n/I18nService';
import { priceText } from '@/utils/priceText';
import type { DeliveryMode } from '../models/deliveryChoice';

/** Nothing is charged, from some order value on, or always the same. */
function words(charge: number, freeFrom: number): string {
  if (charge === 0) return I18nService.t('fodel:freeText');
  return freeFrom > 0
    ? I18nService.t('fodel:freeTextIn', { amount: priceText(freeFrom) })
    : `+ ${priceText(charge)}`;
}

/** What each way to get the order costs, in a word or two. */
export function modePrices({
  cart: { freeShippingAmount },
  collectionPointPartnerDetails: partner,
}: ShippingDetails): Record<DeliveryMode, string> {
  return {
    home: words(freeShippingAmount, freeShippingAmount),
    store: words(0, 0),
    point: words(partner?.collectionDeliveryCost?.value ?? 0, partner?.freeDeliveryThreshold?.value ?? 0),
  };
}
