import { model, text } from '@/models/model';

/** Size table as the editors' HTML. */
export class SizeGuide extends model('SizeGuide', {
  // The back end spells its key like this.
  sizeGuideText: text().key('sizeGudideText').or('sizeGuideText').required(),
}) {}
