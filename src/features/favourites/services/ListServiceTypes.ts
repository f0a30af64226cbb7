import type { ListingPage } from '@/utils/listingLoader';
import type { Listed } from '../models/Listed';
import type { OpenList, SavedList } from '../models/SavedList';

/** What hearts and list buttons show. */
export interface ListMarks {
  /** The ids of each favourite, newest first. Its first one is the code that hearts compare. */
  favourites: OpenList['productIds'];
  /** Codes of the products that are in any list. */
  listed: readonly string[];
}

/** The list that a product is added to: an existing or a new one. */
export interface ListChoice {
  guid?: string;
  listName: string;
  isNew?: boolean;
}

/** Favourites and named lists at either back end. `listErrorText` knows the reasons of a failure. */
export interface ListService {
  /** Without `listed` if that can't be read. */
  marks(): Promise<Pick<ListMarks, 'favourites'> & Partial<ListMarks>>;
  like(...products: Listed[]): Promise<void>;
  unlike(...products: Listed[]): Promise<void>;

  lists(page: number): Promise<ListingPage<SavedList>>;
  /** All lists, each with whether the product is in it. */
  listsFor(product: Listed): Promise<readonly SavedList[]>;
  open(guid: string): Promise<OpenList>;
  openFavourites(): Promise<OpenList>;
  /** Opens another shopper's list by the id in its address. */
  openShared(guid: string): Promise<OpenList>;

  /** Resolves to the list, as far as it is known. */
  add(products: readonly Listed[], list: ListChoice): Promise<{ guid: string }>;
  remove(product: Listed, guid: string): Promise<void>;
  create(name: string): Promise<void>;
  rename(guid: string, name: string): Promise<void>;
  delete(guid: string): Promise<void>;
  copyShared(guid: string, listName: string): Promise<void>;
}
