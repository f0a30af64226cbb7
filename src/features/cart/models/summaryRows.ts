import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import type { Price } from '@/models/Price';
import { theme } from '@/theme/theme';
import { readAmount, roundAmount } from '@/utils/money';
import { OrderSubTotalSummary } from './OrderSubTotalSummary';

/** Rows of an order's summary. The amounts come from the server. */

export const summaryRow = (amount: string, key: TextKey, description = ''): OrderSubTotalSummary =>
  new OrderSubTotalSummary(I18nService.t(key), amount, description);

export const chargeRow = (key: TextKey, price: Price): OrderSubTotalSummary =>
  summaryRow(price.formattedNumberValue, key);

/** "-" and the amount, as it came or with its currency. */
export function deductionRow(title: string, amount: string | number): OrderSubTotalSummary {
  const row = new OrderSubTotalSummary(title, `-${amount}`);
  row.valueColor = theme.colors.green;
  return row;
}

export function sumRowsByTitle(rows: readonly OrderSubTotalSummary[]): OrderSubTotalSummary[] {
  const rowsByTitle = new Map<string, OrderSubTotalSummary>();
  for (const row of rows) {
    const { title } = row;
    const previousRow = rowsByTitle.get(title);
    const amount = (readAmount(previousRow?.value) ?? 0) + (readAmount(row.value) ?? 0);
    const joinedRow = new OrderSubTotalSummary(title, String(roundAmount(amount)), row.description);
    const { isDelivery, valueColor } = row;
    rowsByTitle.set(title, previousRow ? Object.assign(joinedRow, { isDelivery, valueColor }) : row);
  }
  return [...rowsByTitle.values()];
}
