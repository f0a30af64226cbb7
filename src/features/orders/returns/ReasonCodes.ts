import type { Option } from '@/components/form/Option';
import { list, model, text } from '@/models/model';

/** Why something is cancelled or returned. */
class Reason extends model('Reason', { code: text(' '), value: text(' ') }) {}

export class ReasonCodes extends model('ReasonCodes', { reasonCodes: list(() => Reason) }) {
  /** As a dropdown offers them. */
  get options(): Option[] {
    return this.reasonCodes.map(({ code, value }) => ({ value: code, label: value }));
  }
}
