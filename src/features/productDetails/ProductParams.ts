/** The list in which a product was found, for analytics. */
export interface ListOrigin {
  listType?: string;
  listId?: string;
  listName?: string;
  listQuery?: string;
}

/** What the tile already said of a product. */
export interface ListedFacts {
  brand?: string;
  price?: number;
  wasPrice?: number;
  rating?: number;
  reviewCount?: number;
}

/** With what a product's page is opened in either root. */
export interface ProductParams {
  /** Its code at the Hybris back end; in the Broadleaf root its number, or the whole address of its page. */
  code?: string;
  name?: string;
  /** The picture on which the shopper pressed. */
  preFetchImage?: string;
  /** It was square, as the page's own pictures will be. */
  isPLPSquareImage?: boolean;
  listed?: ListedFacts;
  /** Chosen on the page of the same article in other sizes, as the shopper reads it. */
  wanted?: { colour: string; size: string };
  /** Of the recommendation that led here. */
  correLationIDCode?: string;
  /** A mail after the purchase asks for a review. */
  shouldNavigateToAddReview?: boolean;
  /** The screen from which it was opened, by its name in `ListNamesForScreens`. */
  fromScreen?: string;
  stackName?: string;
  pageInfoGa4?: ListOrigin;
  /** It was opened from another product, whose place it took. */
  isOnWay?: boolean;
  /** Products that are opened from this page take its place, and the way back leads over them. */
  shouldCustomizeStack?: boolean;
  onGoBack?: () => void;
}
