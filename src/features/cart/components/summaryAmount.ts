import { I18nService } from '@/i18n/I18nService';
import { readAmount } from '@/utils/money';
import { lessText, priceText } from '@/utils/priceText';
import type { OrderSubTotalSummary } from '../models/OrderSubTotalSummary';

const amountOf = ({ value, priceValue }: OrderSubTotalSummary) => priceValue ?? readAmount(value);

export const isFreeRow = (row: OrderSubTotalSummary): boolean => amountOf(row) === 0;

/** What a row of the summary comes to. A text that holds no amount stands as it came. */
export function summaryAmount(row: OrderSubTotalSummary): string {
  const amount = amountOf(row);
  if (amount === undefined) return row.value;
  if (amount === 0) return I18nService.t('fodel:freeText');
  return amount < 0 ? lessText(-amount) : priceText(amount);
}
