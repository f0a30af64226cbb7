import { Concept } from './Concept';
import { ImageModel } from './ImageModel';
import { flag, list, model, one, text, values } from './model';
import { Price, unifyPrices } from './Price';
import { StockModel } from './StockModel';
import { Variant } from './Variant';
import { Vendor } from './Vendor';

/** The JSON of a `Badge`, as the back ends send it. */
export interface BackEndBadge {
  position: string;
  visible: boolean;
  badges: { code: string; cssStyle: string; title: string; badgeMessage?: string };
}

class Brand extends model('Brand', { name: text(), displayValue: text() }) {}

class Category extends model('Category', { code: text(), name: text(), url: text() }) {}

/** A product as tiles and rails show it, and the base of the product page's own. */
export class RailProduct extends model('RailProduct', {
  baseProductPK: text(),
  color: text(),
  name: text(),
  code: text(),
  id: text(),
  url: text(),
  colorVariantCode: text(),
  brand: one(() => Brand),
  images: list(() => ImageModel),
  concept: one(() => Concept),
  price: one(() => Price),
  basePrice: one(() => Price).orNothing(),
  wasPrice: one(() => Price).orNothing(),
  employeePrice: one(() => Price).orNothing(),
  categories: list(() => Category),
  badges: values<BackEndBadge>(),
  variants: list(() => Variant),
  departmentId: text(),
  purchasable: flag(),
  itemType: text(),
  sku: text(),
  vendor: one(() => Vendor),
  typeEn: text(),
  typeAr: text(),
  breadcrumb: list(() => Category),
  stock: one(() => StockModel).orNothing(),
  baseProduct: text(),
}) {
  static readonly unify = unifyPrices;

  /** The colour's code, under which lists, favourites and stores know a product. */
  get productCode(): string {
    return this.colorVariantCode || this.code || '';
  }

  get priceValue(): number {
    return this.price?.value ?? 0;
  }

  get imageUrl(): string {
    return this.images[0]?.url ?? '';
  }
}
