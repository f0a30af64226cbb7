import { flag, list, model, text } from '@/models/model';

export class CLPAmplienceMetaItem extends model('CLPAmplienceMetaItem', {
  isApplyToChild: flag().withSetter(),
  clpBannerName: text().withSetter(),
  deliveryid: text().withSetter(),
  /** Codes joined by ";", each with filters of its own behind a "?". */
  categoryCode: text().withSetter(),
}) {}

/** Assigns content to categories, shown above their products. */
export class CLPAmplienceMetaData extends model('CLPAmplienceMetaData', {
  metaItems: list(() => CLPAmplienceMetaItem)
    .key('items')
    .required()
    .withSetter(),
}) {}
