import { any, model, text } from './model';

/** The same article in other sizes, with all fields of a product. */
interface ExtendedProductTarget {
  code: string;
  name: string;
  [field: string]: unknown;
}

export class ExtendedProductsReferences extends model('ExtendedProductsReferences', {
  referenceType: text(),
  target: any<ExtendedProductTarget>(() => ({ code: '', name: '' })),
}) {}
