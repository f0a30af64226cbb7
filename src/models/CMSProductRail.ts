import type { TileBadge } from './BadgeUtils';
import { Brand } from './Brand';
import { Category } from './Category';
import { Concept } from './Concept';
import { ImageModel } from './ImageModel';
import { any, flag, list, model, number, one, text, values } from './model';
import { Price } from './Price';
import { StockModel } from './StockModel';
import { Variant } from './Variant';
import { Vendor } from './Vendor';

/** The JSON of a `Badge`, as the back ends send it. */
export interface BackEndBadge {
  position: string;
  visible: boolean;
  badges: { code: string; cssStyle: string; title: string; badgeMessage?: string };
}

/** A product as tiles and rails show it, and the base of the product page's own. */
export class CMSProductRail extends model('CMSProductRail', {
  baseProductPK: text(),
  color: text(),
  name: text().withSetter(),
  code: text().withSetter(),
  id: text(),
  url: text().withSetter(),
  colorVariantCode: text(),
  brand: one(() => Brand),
  images: list(() => ImageModel).withSetter(),
  concept: one(() => Concept),
  price: one(() => Price).withSetter(),
  basePrice: one(() => Price)
    .orNothing()
    .withSetter(),
  wasPrice: one(() => Price).orNothing(),
  employeePrice: one(() => Price)
    .orNothing()
    .withSetter(),
  categories: list(() => Category),
  badges: values<TileBadge | BackEndBadge>().withSetter(),
  variants: list(() => Variant).withSetter(),
  variantType: text().withSetter(),
  departmentId: text(),
  purchasable: flag(),
  itemType: text(),
  objectID: text(),
  productOption: any<Record<string, unknown> | undefined>().withSetter(),
  sku: text(),
  vendor: one(() => Vendor),
  type: text().withSetter(),
  flashSaleData: any<{ initialQty?: number; remainingQty?: number } | undefined>(),
  typeEn: text(),
  typeAr: text(),
  breadcrumb: list(() => Category),
  stock: one(() => StockModel)
    .orNothing()
    .withSetter(),
  baseProduct: text(),
  sibling: values<Record<string, unknown>>(),
  childDetail: values<Record<string, unknown>>(),
  thumbnailImg: text(),
  variantProductId: text(),
  quantity: number(),
}) {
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
