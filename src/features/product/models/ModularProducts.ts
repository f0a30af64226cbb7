import { any, list, model, number, text } from '@/models/model';

/** A product that belongs to a complete look. */
class ModularProductDetail extends model('ModularProducts', {
  code: text(),
  colorVariantCode: text(),
}) {}

interface ModularTarget {
  code?: string;
  colorVariantCode?: string;
  [field: string]: unknown;
}

/** Another piece of the look, as the back end describes it. */
export class ModularProductReference extends model('productReferences', {
  target: any<ModularTarget>(() => ({})).withSetter(),
  quantity: number().withSetter(),
  /** "PERFECT_WITH" for matching products, "PACKAGE" for parts. */
  referenceType: text(),
  /** Title of the link to the look, in both languages. */
  title: text(),
}) {}

export class ModularProducts extends ModularProductDetail.with('modularProducts', {
  productReferences: list(() => ModularProductReference),
}) {}
