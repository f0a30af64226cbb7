import { list, model, text } from '@/models/model';
import { CMSComponent } from './CMSComponent';

export class CMSSlot extends model('CMSSlot', {
  components: list(() => CMSComponent),
  slotId: text(),
}) {}

/** A content page in the same form for all screens, from either service. */
export class CMSPage extends model('CMSPage', {
  slots: list(() => CMSSlot),
}) {}
