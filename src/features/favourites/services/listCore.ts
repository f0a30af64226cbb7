import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { searchEngines } from '@/navigation/links/searchEngines';
import { isHybris } from '@/root';
import { dispatch } from '@/store/dispatch';
import { messageOf } from '@/store/request';
import { rememberShopperNow, shopperNow } from '@/store/shopperNow';
import { changeQueue } from '@/utils/changeQueue';
import { Logger } from '@/utils/Logger';
import { lateResponseGuard } from '@/utils/lateResponseGuard';
import { readAmount } from '@/utils/money';
import type { Listed } from '../models/Listed';
import { FavouriteActions } from '../state/FavouriteActions';
import { ListService } from './ListService';
import type { ListChoice } from './ListServiceTypes';
import { listErrorText } from './listErrorText';

export interface ListResult {
  success: boolean;
  /** The reason of a failure, as the shopper reads it. */
  message: string;
  /** The list that was added to; empty if it isn't known. */
  guid?: string;
}

/** By then, lists that show a change late mostly do. */
const SETTLING_MS = 5000;

const enqueue = changeQueue();
const ignoreEarlier = lateResponseGuard();

/** Reads which products are in lists, for all hearts. */
async function loadMarks(): Promise<void> {
  if (!shopperNow()) return;
  const hasShopperChanged = rememberShopperNow();
  const isCurrent = ignoreEarlier();
  const marks = await ListService.marks();
  if (isCurrent() && !hasShopperChanged()) dispatch(FavouriteActions.marksRead(marks));
}

/** After a failure the old marks stay. */
const refresh = (): Promise<void> =>
  loadMarks().catch((error) => Logger.warn('The marks of the lists could not be read', messageOf(error)));

/**
 * Changes run one after another, and only for the shopper who asked for them. Then the marks are read again, because a
 * removed product may still be in another list. Only Hybris knows whether it is, and may tell that some seconds later.
 */
async function change(
  name: string,
  run: (hasShopperChanged: () => boolean) => Promise<unknown>,
): Promise<ListResult> {
  const hasShopperChanged = rememberShopperNow();
  return enqueue(async () => {
    if (hasShopperChanged()) return { success: false, message: '' };
    let result: ListResult;
    try {
      const { guid } = ((await run(hasShopperChanged)) ?? {}) as { guid?: string };
      result = { success: true, message: '', guid };
    } catch (error) {
      Logger.warn(`${name} failed`, messageOf(error));
      result = { success: false, message: listErrorText(error) };
    }
    if (hasShopperChanged()) return { success: false, message: '' };
    await refresh();
    if (isHybris) setTimeout(refresh, SETTLING_MS);
    dispatch(FavouriteActions.listsChanged());
    return result;
  });
}

function report(isAdded: boolean, { product, code, name }: Listed, page = ''): void {
  const { id, productId, described = product, allCategories: categories } = product;
  const { trackAddToWishlist, trackRemoveFromWishlist, trackCdpWishlistEvent } = AnalyticsServiceHelper;
  const price = readAmount(product.price);
  const item = isHybris ? {} : { item_id: productId || code, item_name: name, item_variant: id, price };
  const facts = { product: described, productCode: code, page, ...item };
  if (isAdded) trackAddToWishlist(facts);
  else trackRemoveFromWishlist(facts);
  if (isHybris) return;
  const action = isAdded ? 'add' : 'remove';
  const isFromBloomreach = page === 'ProductSearch' && searchEngines.isBloomreachSearch;
  trackCdpWishlistEvent({
    productId: productId || id,
    variantId: code,
    categories,
    isFromBloomreach,
    action,
  });
}

let presses = 0;

async function setFavourite(product: Listed, isFavourite: boolean, page?: string): Promise<ListResult> {
  presses += 1;
  const press = { codes: product.codes, press: presses };
  dispatch(FavouriteActions.pressed({ ...press, isFavourite }));
  const result = await change('A favourite', async (hasShopperChanged) => {
    await (isFavourite ? ListService.like(product) : ListService.unlike(product));
    if (!hasShopperChanged()) dispatch(FavouriteActions.accepted({ codes: product.codes, isFavourite }));
  });
  dispatch(FavouriteActions.settled(press));
  if (result.success) report(isFavourite, product, page);
  return result;
}

/** The shopper's favourites and named lists: all that changes them goes through here. */
export const listCore = {
  loadMarks,
  refresh,
  /** Resolves once the changes that have been asked for until now have ended. */
  waitForChanges: (): Promise<void> => enqueue(() => {}),
  setFavourite,
  async addFavourites(products: readonly Listed[], page?: string): Promise<ListResult> {
    const result = await change('Several favourites', () => ListService.like(...products));
    if (result.success) for (const product of products) report(true, product, page);
    return result;
  },
  removeAllFavourites: (): Promise<ListResult> =>
    change('Removing all favourites', async (hasShopperChanged) => {
      // Another phone may have changed them since the hearts were read.
      const { favourites } = await ListService.marks();
      if (hasShopperChanged()) return;
      await ListService.unlike(
        ...favourites.map(([code]) => ({ code, codes: [code], name: '', product: {} })),
      );
    }),

  async add(products: readonly Listed[], list: ListChoice, page?: string): Promise<ListResult> {
    const result = await change('Adding to a list', () => ListService.add(products, list));
    if (result.success) for (const product of products) report(true, product, page);
    return result;
  },
  async remove(product: Listed, guid: string, page?: string): Promise<ListResult> {
    const result = await change('Taking out of a list', () => ListService.remove(product, guid));
    if (result.success) report(false, product, page);
    return result;
  },
  create: (name: string) => change('A new list', () => ListService.create(name.trim())),
  rename: (guid: string, name: string) =>
    change('Renaming a list', () => ListService.rename(guid, name.trim())),
  delete: (guid: string) => change('Deleting a list', () => ListService.delete(guid)),
  copyShared: (guid: string, listName: string) =>
    change('Copying a shared list', () => ListService.copyShared(guid, listName)),
};
