import { I18nService } from '@/i18n/I18nService';
import { priceText } from '@/utils/priceText';

/** Nothing is charged, from some order value on, or always the same. */
export function deliveryPriceText(charge: number, freeFrom = 0): string {
  if (charge === 0) return I18nService.t('fodel:freeText');
  return freeFrom > 0
    ? I18nService.t('fodel:freeTextIn', { amount: priceText(freeFrom) })
    : `+ ${priceText(charge)}`;
}
