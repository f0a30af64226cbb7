import { model, number, one, text } from './model';
import { Product } from './Product';

export class OrderEntry extends model('OrderEntry', { product: one(() => Product) }) {
  get hasProductImages(): boolean {
    return this.product.hasImages;
  }
  get productThumbnail(): string | undefined {
    return this.hasProductImages ? this.product.thumbnail : undefined;
  }
}

/** An entry of a map from a number to a date text. */
export class OrderEntryDateMap extends model('orderEntryDateMap', { key: number(-1), value: text() }) {}
