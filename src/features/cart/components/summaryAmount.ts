import { I18nService } from '@/i18n/I18nService';
import { readAmount } from '@/utils/money';
import { priceText } from '@/utils/priceText';
import type { OrderSubTotalSummary } from '../models/OrderSubTotalSummary';

/** What a row of the summary comes to. A text that holds no amount stands as it came. */
export function summaryAmount({ value, priceValue }: OrderSubTotalSummary): string {
  const amount = priceValue ?? readAmount(value);
  if (amount === undefined) return value;
  if (amount === 0) return I18nService.t('fodel:freeText');
  return amount < 0 ? `- ${priceText(-amount)}` : priceText(amount);
}
