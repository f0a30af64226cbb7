import { flag, list, model, text, values } from '@/models/model';

class EmptyMessages extends model('EmptyMessages', {
  linkname: text(),
  text: text(),
  position: text(),
  url: text(),
  color: text(),
  linkColor: text(),
  backgroundColor: text(),
  isRestricted: flag(),
  devices: values(),
}) {}

class EmptyMessageItem extends model('EmptyMessageItem', {
  page: text(),
  message: list(() => EmptyMessages),
}) {}

/** The editors' texts for pages that would otherwise be empty. */
export class EmptyMessagingPage extends model('EmptyMessagingPage', {
  items: list(() => EmptyMessageItem),
}) {}
