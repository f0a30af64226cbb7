import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import type { Price } from '@/models/Price';
import type { OrderSubTotalSummary } from './OrderSubTotalSummary';

export const chargeRow = (key: TextKey, { value }: Price): OrderSubTotalSummary => ({
  title: I18nService.t(key),
  amount: value,
});

export const deductionRow = (key: TextKey, amount: number): OrderSubTotalSummary => ({
  title: I18nService.t(key),
  amount: -amount,
});
