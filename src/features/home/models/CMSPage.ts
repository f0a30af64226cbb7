import { list, model, text } from '@/models/model';
import { CMSComponent } from './CMSComponent';

export class CMSSlot extends model('CMSSlot', {
  components: list(() => CMSComponent).withSetter(),
  slotId: text().withSetter(),
}) {}

/** A content page as every screen sees it, whichever service it came from. */
export class CMSPage extends model('CMSPage', {
  pageId: text(),
  pageName: text(),
  slots: list(() => CMSSlot).withSetter(),
}) {}
