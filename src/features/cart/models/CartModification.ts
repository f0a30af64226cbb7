import { list, model, number, one, text } from '@/models/model';
import { Entry } from './Entry';

/** The answer to adding one product. */
export class CartModification extends model('CartModification', {
  entry: one(() => Entry),
  quantity: number(),
  quantityAdded: number(),
  totalQuantity: number(),
  statusCode: text(),
}) {}

export class ProductQuantityEntire extends model('ProductQuantityEntire', {
  productCode: text(),
  quantity: number(),
}) {}

export class ProductsQuantity extends model('ProductsQuantity', {
  entries: list(() => ProductQuantityEntire),
}) {}

/** The answer to adding several products at once. */
export class ProductReferenceEntry extends model('ProductReferenceEntry', {
  productsQuantity: one(() => ProductQuantityEntire).orNothing(),
  quantity: number(),
  quantityAdded: number(),
  statusCode: text(),
  totalQuantity: number(),
}) {}
