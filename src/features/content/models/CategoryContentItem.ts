import { flag, model, text } from '@/models/model';

/** Assigns content to categories, shown above their products. */
export class CategoryContentItem extends model('CLPAmplienceMetaItem', {
  /** Their subcategories have it too. */
  isApplyToChild: flag(),
  deliveryid: text(),
  /** Codes joined by ";", each with filters of its own behind a "?". */
  categoryCode: text(),
}) {}
