import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import type { Price } from '@/models/Price';
import { theme } from '@/theme/theme';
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
