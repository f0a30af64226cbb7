import type { ShippingDetails } from '@/features/cart/models/ShippingDetails.hybris';
import { I18nService } from '@/i18n/I18nService';
import { priceText } from '@/utils/priceText';
import type { DeliveryOption } from '../components/DeliveryOptions';
import type { DeliveryMode } from '../models/deliveryChoice';
import { modesOf } from './initialChoice';

interface Terms {
  charge: number;
  /** Order value from which nothing is charged; 0 for never. */
  freeFrom: number;
}

function priceOf(
  mode: DeliveryMode,
  { cart, collectionPointPartnerDetails: partner }: ShippingDetails,
): Terms {
  if (mode === 'store') return { charge: 0, freeFrom: 0 };
  if (mode === 'home') return { charge: cart.freeShippingAmount, freeFrom: cart.freeShippingAmount };
  return {
    charge: partner?.collectionDeliveryCost?.value ?? 0,
    freeFrom: partner?.freeDeliveryThreshold?.value ?? 0,
  };
}

/** Each way in which the order can come, with what it costs. */
export const deliveryOptions = (details: ShippingDetails): DeliveryOption[] =>
  modesOf(details).map((mode) => {
    const { charge, freeFrom } = priceOf(mode, details);
    if (charge === 0) return { mode, isFree: true, price: I18nService.t('fodel:freeText') };
    return {
      mode,
      isFree: false,
      price:
        freeFrom > 0
          ? I18nService.t('fodel:freeTextIn', { amount: priceText(freeFrom) })
          : `+ ${priceText(charge)}`,
    };
  });
