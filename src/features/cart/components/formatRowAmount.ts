import { I18nService } from '@/i18n/I18nService';
import { lessText, priceText } from '@/utils/priceText';
import type { OrderSubTotalSummary } from '../models/OrderSubTotalSummary';

export function formatRowAmount({ amount }: OrderSubTotalSummary): string {
  if (amount === undefined) return '';
  if (amount === 0) return I18nService.t('fodel:freeText');
  return amount < 0 ? lessText(-amount) : priceText(amount);
}
