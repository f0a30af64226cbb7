import type { Option } from '@/components/form/Option';
import { I18nService } from '@/i18n/I18nService';
import { REASON_NOT_LISTED } from './returnSelection';

/** Reasons for cancelling or returning. */
export interface Reasons {
  reasonCodes?: { code?: string; value?: string }[];
}

/** An order's reasons as options of a dropdown. Without any, shoppers write their own. */
export function reasonOptions({ reasonCodes = [] }: Reasons = {}): Option[] {
  const options = reasonCodes.map(({ code = '', value = '' }) => ({
    value: code || value,
    label: value || code,
  }));
  return options.length > 0
    ? options
    : [{ value: REASON_NOT_LISTED, label: I18nService.t('myAccount:anotherReason') }];
}
