import { model, text } from '@/models/model';

const BOLD = /<b>(.*?)<\/b>/s;

/** A reason to shop here, written as "<b>Title</b> - description". */
export class USPData extends model('USPData', { message: text(), image: text() }, ['message', 'image']) {
  get title(): string {
    return BOLD.exec(this.message)?.[1] ?? '';
  }
  /** The description; empty for a message without a hyphen. */
  get displayMessage(): string {
    const description = this.message.split('-')[1];
    return description === undefined ? '' : ` - ${description}`;
  }
}
