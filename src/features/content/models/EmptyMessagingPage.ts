import { flag, list, model, text } from '@/models/model';

export class EmptyMessages extends model('EmptyMessages', {
  linkname: text(),
  text: text(),
  url: text(),
  color: text(),
  linkColor: text(),
  backgroundColor: text(),
  isRestricted: flag(),
}) {}

class EmptyMessageItem extends model('EmptyMessageItem', {
  page: text(),
  message: list(() => EmptyMessages),
}) {}

/** The editors' texts for pages that would otherwise be empty. */
export class EmptyMessagingPage extends model('EmptyMessagingPage', {
  items: list(() => EmptyMessageItem),
}) {}
