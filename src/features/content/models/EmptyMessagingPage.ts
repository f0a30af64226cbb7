import { flag, list, model, text, texts } from '@/models/model';

class EmptyMessages extends model('EmptyMessages', {
  linkname: text(),
  text: text(),
  position: text(),
  url: text(),
  color: text(),
  linkColor: text(),
  backgroundColor: text(),
  isRestricted: flag(),
  devices: texts(),
}) {}

class EmptyMessageItem extends model('EmptyMessageItem', {
  page: text(),
  message: list(() => EmptyMessages),
}) {}

/** The editors' texts for pages that would otherwise be empty. */
export class EmptyMessagingPage extends model('EmptyMessagingPage', {
  items: list(() => EmptyMessageItem),
}) {}
