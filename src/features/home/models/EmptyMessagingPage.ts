import { flag, list, model, one, text, values } from '@/models/model';
import { isHybris } from '@/root';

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

class EmptyMessagingContent extends model('EmptyMessagingContent', {
  items: list(() => EmptyMessageItem),
}) {}

/** The editors' text for a page that would otherwise be empty. */
export class EmptyMessagingPage extends model(isHybris ? 'EmptyMessagingContent' : 'EmptyMessagingContent1', {
  content: one(() => EmptyMessagingContent),
}) {}
