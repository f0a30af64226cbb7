import { CMSProductRail } from './CMSProductRail';
import { model, one, text } from './model';

/** A related product; the type tells how: "PERFECT_WITH", "PACKAGE" and others. */
export class ProductReference extends model('ProductReference', {
  referenceType: text(),
  title: text(),
  target: one(() => CMSProductRail),
}) {}
