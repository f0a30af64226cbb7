import { I18nService } from '@/i18n/I18nService';
import { priceText } from '@/utils/priceText';

/** Text for the delivery price: free, free from an order value on, or fixed. */
export function deliveryPriceText(charge: number, freeFrom = 0): string {
  if (charge === 0) return I18nService.t('fodel:freeText');
  return freeFrom > 0
    ? I18nService.t('fodel:freeTextIn', { amount: priceText(freeFrom) })
    : `+ ${priceText(charge)}`;
}
