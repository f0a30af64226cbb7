import { I18nService } from '@/i18n/I18nService';
import { readAmount } from '@/utils/money';
import { lessText, priceText } from '@/utils/priceText';
import type { OrderSubTotalSummary } from '../models/OrderSubTotalSummary';

export const isFreeRow = (row: OrderSubTotalSummary): boolean => readAmount(row.value) === 0;

/** The amount of a summary row. Text without an amount is shown as it is. */
export function formatRowAmount(row: OrderSubTotalSummary): string {
  const amount = readAmount(row.value);
  if (amount === undefined) return row.value;
  if (amount === 0) return I18nService.t('fodel:freeText');
  return amount < 0 ? lessText(-amount) : priceText(amount);
}
