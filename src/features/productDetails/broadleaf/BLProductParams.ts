import type { ProductParams } from '../ProductParams';

/** With what the page is opened. One of the first three names the product. */
export interface BLProductParams extends ProductParams {
  skuId?: string;
  objectId?: string;
  productId?: string;
  /** Values to choose, by option. */
  productOptions?: Partial<Record<string, string>>;
  /** The same out of a link: the product's number and the values, joined by "-". */
  urlProductOption?: string;
  /** The product has the sizes beyond the usual range. */
  isExtendedPDP?: boolean;
  /** Nobody is told that the page was opened. */
  shouldDisallowAnalytics?: boolean;
  /** The shopper came back to it. */
  shouldDisallowForwardAnalytics?: boolean;
}
