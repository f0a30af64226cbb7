import type { Option } from '@/components/form/Option';
import { I18nService } from '@/i18n/I18nService';
import { list, model, text } from '@/models/model';
import { REASON_NOT_LISTED } from './returnSelection';

/** A reason for cancelling or returning. */
class Reason extends model('Reason', { code: text(' '), value: text(' ') }) {}

export class ReasonCodes extends model('ReasonCodes', { reasonCodes: list(() => Reason) }) {
  /** Reasons as options of a dropdown. Without a list, shoppers write their own. */
  get options(): Option[] {
    const { reasonCodes } = this;
    return reasonCodes.length > 0
      ? reasonCodes.map(({ code, value }) => ({ value: code, label: value }))
      : [{ value: REASON_NOT_LISTED, label: I18nService.t('myAccount:anotherReason') }];
  }
}
