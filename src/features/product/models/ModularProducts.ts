import { any, list, model, number, text } from '@/models/model';

/** Another piece of the look, as the back end describes it. */
export class ModularProductReference extends model('productReferences', {
  target: any<Record<string, unknown>>(() => ({})),
  quantity: number(1),
  /** "PERFECT_WITH" for matching products, "PACKAGE" for parts. */
  referenceType: text(),
  /** Title of the link to the look, in both languages. */
  title: text(),
}) {}

export class ModularProducts extends model('modularProducts', {
  productReferences: list(() => ModularProductReference),
}) {}
