import { CTLConstants } from '@/utils/constants/catalogue';

/** One of the shopper's lists, as its card shows it. */
export interface SavedList {
  guid: string;
  /** As stored: `nameOf` translates the one that everybody has. */
  displayName: string;
  count: number;
  lastModifiedTime: string;
  /** Of its newest products, the large one first. */
  pictures: readonly string[];
  /** Where the lists were asked for with a product in hand. */
  isProductInWishList?: boolean;
}

/** A list with what is in it. */
export interface OpenList {
  guid: string;
  name: string;
  shareUrl: string;
  /** As the search knows its products, newest first. */
  productIds: readonly string[];
}

/** The list that hearts fill. It keeps its name, and nobody deletes it. */
export const isFavourites = (name: string): boolean =>
  name.trim().toLowerCase() === CTLConstants.myFavourite.toLowerCase();
