/** A list of the shopper, with the facts on its card. */
export interface SavedList {
  guid: string;
  /** The stored name. `nameOfList` translates that of the favourites. */
  displayName: string;
  count: number;
  lastModifiedTime: string;
  /** Pictures of the newest products, the large one first. */
  pictures: readonly string[];
  /** Known when the lists were read for a product. */
  isProductInWishList?: boolean;
}

/** A list with its products. */
export interface OpenList {
  guid: string;
  name: string;
  /** Only where others can open the list. */
  shareUrl?: string;
  /** The ids of each product, newest first. The search knows it by one of them. */
  productIds: readonly (readonly string[])[];
}

/** Hearts fill this list. It can't be renamed or deleted. */
export const FAVOURITES_NAME = 'My Favourites';

export const isFavourites = (name: string): boolean =>
  name.trim().toLowerCase() === FAVOURITES_NAME.toLowerCase();
