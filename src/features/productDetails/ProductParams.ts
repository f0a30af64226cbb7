/** The list in which a product was found, for analytics. */
export interface ListOrigin {
  listType?: string;
  listId?: string;
  listName?: string;
  listQuery?: string;
}

/** Facts that the pressed tile showed. */
export interface ListedFacts {
  brand?: string;
  price?: number;
  wasPrice?: number;
  rating?: number;
  reviewCount?: number;
}

/** Parameters of a product's page in either root. One of the codes names the product. */
export interface ProductParams {
  /** Code at the Hybris back end; at Broadleaf the product's number, or the address of its page. */
  code?: string;
  /** The next ones are for Broadleaf alone: the article, and the whole product. */
  skuId?: string;
  objectId?: string;
  productId?: string;
  /** The shopper has already chosen the size of the article in `skuId`. */
  isSizeChosen?: boolean;
  /** Values to choose, by option. One may have several names, of which the product knows its own. */
  productOptions?: Partial<Record<string, string | string[]>>;
  /** The values as a link has them: "123-black-256", with the product's number first. */
  urlProductOption?: string;

  name?: string;
  /** The picture on which the shopper pressed. */
  preFetchImage?: string;
  /** True when the tile's picture was square, as the page's own will be. */
  isPLPSquareImage?: boolean;
  listed?: ListedFacts;
  /** The labels chosen on the page of the same article in other sizes. */
  wanted?: { colour: string; size: string };
  /** Id of the recommendation that led here. */
  correlationIdCode?: string;
  /** A mail after the purchase asks for a review. */
  shouldNavigateToAddReview?: boolean;
  /** The screen from which it was opened, by its name in reports. */
  fromScreen?: string;
  pageInfoGa4?: ListOrigin;
  /** True when it replaced the page of another product. */
  replacesProduct?: boolean;
  /** Products opened from this page replace it, and going back steps through them. */
  shouldCustomizeStack?: boolean;
}
