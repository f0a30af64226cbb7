import { model, text } from '@/models/model';

const BOLD = /<b>(.*?)<\/b>/s;

/** One reason to shop here: "<b>Title</b> - description". */
export class USPData extends model('USPData', { message: text(), image: text() }, ['message', 'image']) {
  get title(): string {
    return BOLD.exec(this.message)?.[1] ?? '';
  }
  /** Nothing for a message without a hyphen. */
  get displayMessage(): string {
    const description = this.message.split('-')[1];
    return description === undefined ? '' : ` - ${description}`;
  }
}
