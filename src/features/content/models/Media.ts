import { model, text } from '@/models/model';

/** A picture or a film of a content page. */
export class Media extends model('Media', {
  /** The phone that a film or its first frame is made for; empty for a picture. */
  format: text(),
  url: text(),
}) {}
