import type { Option } from '@/components/form/Option';
import { I18nService } from '@/i18n/I18nService';
import { REASON_NOT_LISTED } from './returnSelection';

/** A reason for cancelling or returning. Some services only send its text. */
type Reason = string | { code?: string; value?: string };

function optionOf(reason: Reason): Option {
  const { code = '', value = '' } = typeof reason === 'string' ? { value: reason } : reason;
  return { value: code || value, label: value || code };
}

export type Reasons = Reason[] | { reasonCodes?: Reason[] };

/** An order's reasons as options of a dropdown. Without any, shoppers write their own. */
export function reasonOptions(reasons: Reasons): Option[] {
  const { reasonCodes = [] } = Array.isArray(reasons) ? { reasonCodes: reasons } : reasons;
  const options = reasonCodes.map(optionOf);
  return options.length > 0
    ? options
    : [{ value: REASON_NOT_LISTED, label: I18nService.t('myAccount:anotherReason') }];
}
