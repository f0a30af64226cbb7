import type { SearchBadge } from './Badge';
import { any, flag, model, number, text, texts, values } from './model';

export interface ColourSibling {
  code: string;
  color: string;
  thumbnail: string;
  shadeImage?: string;
}

interface SizeEntry {
  code: string;
  size: string;
  isInstock: boolean;
}

/** A product as the search index knows it. */
export class SearchProduct extends model('SearchProduct', {
  /** The search index's own id. */
  id: text(),
  /** Id of the colour; at Broadleaf empty for products that come without a choice of colours. */
  colorVariantCode: text(),
  name: text(),
  concept: text(),
  manufacturer: text(),
  price: number(),
  wasPrice: number(),
  employeePrice: number(),
  /** Price of the largest size, where sizes differ in price; `price` is the lowest then. */
  highestPrice: number(),
  currencyCode: text(),
  imageSquare: text(),
  imageLandscape: text(),
  imagePortrait: text(),
  imagePortraitAlternative: text(),
  badges: values<SearchBadge>(),
  color: text(),
  siblings: values<ColourSibling>(),
  bundlePrice: number().orNothing(),
  bundleQuantity: number().orNothing(),
  size: values<SizeEntry>(),
  inStock: any<boolean | number | undefined>(),
  stockWarehouseDetails: values<{ key: string; value: number | boolean }>(),
  isLargeItem: flag().key('isConceptDelivery'),
  allCategories: texts(),
  itemType: text(),
  reviewAvgRating: any<{ numberOfReview: number; avgProductRating: number } | undefined>(),
  thumbnailImg: text(),
  baseProductId: text(),
  /** All still pictures, the usual one first. */
  pictures: texts(),
  flashSaleData: any<{ initialQty?: number; remainingQty?: number }>(() => ({})),
  imageFormat: text(),
  shadeImageUrl: text(),
  url: any<string | Record<string, string>>(() => ({})),
  isSponsoredProduct: flag(),
  fccTrackingInfo: any<Record<string, unknown>>(() => ({})),
  /** The tile's article; in a shopper's list the saved one, in its size. */
  sku: text().withSetter(),
  /** In a shopper's list: true if the size was chosen. The heart on a tile saves the tile's own article. */
  isSizeChosen: flag().withSetter(),
  productId: text(),
  /** Names the colour on the tile, where the hit comes from Bloomreach. */
  pid: text(),
  skuList: texts(),
  productOption: any<Record<string, unknown>>(() => ({})),
  percentageDiscount: number(),
  /** The search that found it, for reports of presses. */
  queryId: text(),
  /** Set for products whose tile takes a whole row. */
  itemWidth: number().orNothing(),
}) {
  get productCode(): string {
    return this.productId || this.id;
  }
  get priceValue(): number {
    return this.price;
  }
}
