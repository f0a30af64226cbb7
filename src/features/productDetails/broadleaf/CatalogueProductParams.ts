import type { ProductParams } from '../ProductParams';

/** Parameters of the page. One of the first three names the product. */
export interface CatalogueProductParams extends ProductParams {
  skuId?: string;
  objectId?: string;
  productId?: string;
  /** The shopper has already chosen the size of the article in `skuId`. */
  isSizeChosen?: boolean;
  /** Values to choose, by option. */
  productOptions?: Partial<Record<string, string>>;
  /** The values as a link has them: "123-black-256", with the product's number first. */
  urlProductOption?: string;
}
