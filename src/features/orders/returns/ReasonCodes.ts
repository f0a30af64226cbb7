import type { Option } from '@/components/form/Option';
import { list, model, text } from '@/models/model';

/** A reason for cancelling or returning. */
class Reason extends model('Reason', { code: text(' '), value: text(' ') }) {}

export class ReasonCodes extends model('ReasonCodes', { reasonCodes: list(() => Reason) }) {
  /** Reasons as options of a dropdown. */
  get options(): Option[] {
    return this.reasonCodes.map(({ code, value }) => ({ value: code, label: value }));
  }
}
