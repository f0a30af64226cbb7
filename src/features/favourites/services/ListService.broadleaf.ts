/*
 * Keeps the shopper's favourites and named lists as item lists of the service, and shows accepted
 * changes even while the service's answers still lack them. Reads go through the shared `lists`,
 * where fetchLists applies the noted list changes and readList the noted product changes. Writes
 * wrap their request in `change`, which tells the shared read about it, and then note the result
 * for later reads. A product that was just added has no item id yet, so removing it may first have
 * to poll for one. Hearts work on the lists that bear the favourites' name.
 */
import type { RequestOptions } from '@/api/ApiClient';
import { serviceClient } from '@/api/broadleaf/clients';
import { messageOf } from '@/api/messageForShopper';
import { toListingPage } from '@/api/toListingPage';
import { ConfigHelper } from '@/config/ConfigHelper';
import { acceptedChanges } from '@/store/acceptedChanges';
import { shopperNow } from '@/store/shopperNow';
import { momentOf } from '@/utils/dates';
import { Logger } from '@/utils/Logger';
import { pollUntil } from '@/utils/pollUntil';
import { readAllPages } from '@/utils/readAllPages';
import { sharedRead } from '@/utils/sharedRead';
import type { Listed } from '../models/Listed';
import { FAVOURITES_NAME, isFavourites, type SavedList } from '../models/SavedList';
import { findNewList } from './findNewList';
import type { ListService as Service } from './ListServiceTypes';

interface ListRecord {
  id: string;
  name?: string;
  lastModifiedTime: string;
  /**
   * May count more items than the record carries, so readList corrects this number instead of
   * replacing it.
   */
  attributes?: { itemCount?: number };
  items?: {
    id: string;
    itemSkuRef?: { sku: string; productId: string; variantId: string };
    /**
     * Keyed by product id. readList takes the entry of the item's own product as its picture.
     */
    attributes?: Partial<Record<string, { contentUrl?: string }>>;
  }[];
}

/** A product in a list. */
interface Item {
  /** The product's sku. */
  id: string;
  /** The service's own id, which removes the product. Unknown until the list shows a new product. */
  itemId?: string;
  /**
   * From the stored reference, or from the id that addProducts sent. findItems also matches on it,
   * so a product is found even if its sku isn't among the known codes.
   */
  variantId: string;
  picture?: string;
}

interface List {
  id: string;
  name: string;
  lastModifiedTime: string;
  count: number;
  /** Newest first. */
  items: Item[];
}

const MyListClient = serviceClient('myList');

const LISTS = 'api/item-lists/lists';
const PICTURES = 5;

const pathOf = (listId: string): string => `${LISTS}/${encodeURIComponent(listId)}`;

/** The tag names the owner of the lists. */
const withTag = (options?: RequestOptions): RequestOptions => ({
  ...options,
  headers: { 'c-tag': `wl_${ConfigHelper.getApplicationId()}_${shopperNow()}` },
});

/**
 * Matched by list id and applied to the raw records, so the fields of a noted change must be those
 * of ListRecord.
 */
const listChanges = acceptedChanges('lists');
/**
 * Matched by the service's item id, whereas productChangesOf goes by sku. A removal is noted in
 * both: this one hides the stored entry, the other undoes a noted addition.
 */
const itemRemovals = acceptedChanges('removed list items');
/**
 * Called anew for each use, so readers and writers must pass the same list id to reach the same
 * changes.
 */
const productChangesOf = (listId: string) => acceptedChanges(`products of ${listId}`);

/**
 * Also takes a list that was only noted as added. Such a record has neither attributes nor items,
 * so the defaults make it an empty list to which noted products can be applied.
 */
function readList({ id, name = '', lastModifiedTime, attributes: facts, items = [] }: ListRecord): List {
  const storedItems = itemRemovals
    .applyTo(items)
    .flatMap(({ id: itemId, itemSkuRef, attributes }): Item[] => {
      // Entries that name no product can't be shown.
      if (!itemSkuRef) return [];
      const { sku, productId, variantId } = itemSkuRef;
      return [{ id: sku, itemId, variantId, picture: attributes?.[productId]?.contentUrl }];
    });
  // New products come last there, but first in the list.
  const shownItems = productChangesOf(id).applyTo(storedItems.reverse()).reverse();
  // Corrects the stored count by the difference between shown and received items. With an
  // itemCount of 12, 10 received items, one of them removed and two added, 11 are shown and the
  // count is 12 + 11 - 10 = 13. Without an itemCount, the result is the number of shown items.
  const count = (facts?.itemCount ?? items.length) + shownItems.length - items.length;
  return { id, name, lastModifiedTime, count, items: shownItems };
}

async function fetchLists(): Promise<List[]> {
  const records = await readAllPages<ListRecord>({
    idOf: ({ id }) => id,
    async load(page) {
      const options = withTag({ expects: ['content'], mayBeNone: 'missing' });
      const response = await MyListClient.get<{ content?: ListRecord[] }>(
        LISTS,
        { page, size: 100 },
        options,
      );
      return toListingPage(response.content ?? [], response);
    },
  });
  // The list changes come first, so that new lists also pass through readList, and deleted ones
  // don't.
  return listChanges.applyTo(records).map(readList);
}

/** All lists. A shopper without any gets the default one, only once for simultaneous callers. */
const lists = sharedRead(async (): Promise<readonly List[]> => {
  const storedLists = await fetchLists();
  // Applies just to a shopper without any list. One who has other lists but no favourites gets
  // them with the first heart, in `like`.
  return storedLists.length > 0 ? storedLists : [await createList(FAVOURITES_NAME)];
}, shopperNow);

/** Waits for a change. Lists that are being read meanwhile may lack it. */
const change = <Response>(request: Promise<Response>): Promise<Response> => request.finally(lists.changed);

/**
 * Uses the id in the response if there is one. Otherwise nothing is noted, and the list is looked
 * up by its exact name. That search calls fetchLists and not the shared read, because the shared
 * read may itself be waiting for this call.
 */
async function createList(name: string): Promise<List> {
  const request = change(MyListClient.post<Partial<ListRecord>>(LISTS, { name }, undefined, withTag()));
  const { id, lastModifiedTime = '' } = await listChanges.noteAfter(request, (response) =>
    response.id
      ? { id: response.id, type: 'added', fields: { name, lastModifiedTime: response.lastModifiedTime } }
      : undefined,
  );
  if (id) return { id, name, lastModifiedTime, count: 0, items: [] };
  const list = await findNewList(fetchLists, (one) => one.name === name);
  if (!list) throw new Error('The new list can’t be found');
  return list;
}

async function addProducts(listId: string, products: readonly Listed[]): Promise<void> {
  // An empty product id falls back to the sku. For a product with just the sku A1, all three
  // fields are A1.
  const items = products.map(({ code: sku, product: { id, productId } }) => ({
    sku,
    id: id || sku,
    productcode: productId || id || sku,
  }));
  const request = change(MyListClient.post(`${pathOf(listId)}/items`, { items }, undefined, withTag()));
  const changes = productChangesOf(listId);
  // One request adds all products, but each is noted on its own, so that each can be removed again
  // by its sku. The noted items have no itemId or picture.
  await Promise.all(
    items.map(({ sku, id: variantId }) =>
      changes.noteAfter(request, () => ({ id: sku, type: 'added', fields: { variantId } })),
    ),
  );
}

/** Waits until the list shows a product that was just added. */
async function findItemId(listId: string, sku: string): Promise<string> {
  // Looks for the itemId and not just the product: a noted addition already appears in the list,
  // but without that id.
  const findIn = (shownLists: readonly List[] = []) =>
    shownLists.find(({ id }) => id === listId)?.items.find(({ id }) => id === sku)?.itemId;
  const itemId = findIn(await pollUntil(fetchLists, (shownLists) => findIn(shownLists) !== undefined));
  if (!itemId) throw new Error('The list doesn’t show the product yet');
  return itemId;
}

async function removeItems(listId: string, items: readonly Item[]): Promise<void> {
  // One after the other. The first failure ends the loop, and the items before it stay removed.
  for (const { id: sku, itemId: knownId } of items) {
    const itemId = knownId ?? (await findItemId(listId, sku));
    const path = `${pathOf(listId)}/items/${encodeURIComponent(itemId)}`;
    const request = change(MyListClient.delete(path, undefined, withTag({ isRepeatable: true })));
    await Promise.all([
      itemRemovals.noteRemovalAfter(request, itemId),
      productChangesOf(listId).noteRemovalAfter(request, sku),
    ]);
  }
}

/** The product's items in a list: one for each saved size. */
const findItems = ({ items }: List, { codes, product }: Listed): Item[] =>
  items.filter(({ id, variantId }) => codes.includes(id) || (product.id && variantId === product.id));

/** Some shoppers have several lists with that name. New favourites go into the first one. */
const filterFavourites = (allLists: readonly List[]): List[] =>
  allLists.filter(({ name }) => isFavourites(name));

const findFavourites = async (): Promise<List[]> => filterFavourites(await lists.read());

async function findList(guid: string): Promise<List> {
  const list = (await lists.read()).find(({ id }) => id === guid);
  if (!list) throw new Error('WishListNoExists');
  return list;
}

/**
 * Gives the sku first, then the variant id. `marks` relies on that order when it keeps just the
 * first of each pair.
 */
const productIdsOf = (someLists: readonly List[]): string[][] =>
  someLists.flatMap(({ items }) => items.map(({ id, variantId }) => [id, variantId]));

async function readSavedLists(product?: Listed): Promise<SavedList[]> {
  // Sorts a copy, because other callers hold the same array from the shared read.
  const newestFirst = [...(await lists.read())].sort(
    (a, b) => momentOf(b.lastModifiedTime) - momentOf(a.lastModifiedTime),
  );
  // Items without a picture give an empty string, so the others keep their places. Without a
  // product, isProductInWishList stays undefined, which means unknown and not false.
  return newestFirst.map((list) => ({
    guid: list.id,
    displayName: list.name,
    count: list.count,
    lastModifiedTime: list.lastModifiedTime,
    pictures: list.items.slice(0, PICTURES).map(({ picture = '' }) => picture),
    isProductInWishList: product && findItems(list, product).length > 0,
  }));
}

export const ListService: Service = {
  async marks() {
    const allLists = await lists.read();
    return {
      favourites: productIdsOf(filterFavourites(allLists)),
      listed: productIdsOf(allLists).map(([sku]) => sku),
    };
  },
  async like(...products) {
    // The hearts were read after the last change, so a press needn't wait for the lists again.
    const [list = await createList(FAVOURITES_NAME)] = filterFavourites(await lists.latest());
    // Compares the exact sku, so another size of a saved product still counts as new. If S is
    // saved and M is pressed, M is added here and S removed below. The list was read before the
    // addition, so M isn't among the items to remove. If adding fails, S stays.
    const newProducts = products.filter(({ code }) => !list.items.some(({ id }) => id === code));
    if (newProducts.length > 0) await addProducts(list.id, newProducts);
    const otherSizes = products.flatMap((product) =>
      findItems(list, product).filter(({ id }) => id !== product.code),
    );
    // The newest size counts, even if the others can't be removed.
    await removeItems(list.id, otherSizes).catch((error) =>
      Logger.info('Other sizes stay in the favourites', messageOf(error)),
    );
  },
  async unlike(...products) {
    // Goes through every list with the favourites' name, because `marks` fills a heart if the
    // product is in any of them.
    for (const list of await findFavourites()) {
      await removeItems(
        list.id,
        products.flatMap((product) => findItems(list, product)),
      );
    }
  },

  // Ignores the page that callers may ask for: all lists come at once, so the total is their
  // number.
  async lists() {
    const items = await readSavedLists();
    return { items, totalHits: items.length };
  },
  listsFor: readSavedLists,
  async open(guid) {
    const list = await findList(guid);
    return { guid, name: list.name, productIds: productIdsOf([list]) };
  },
  async openFavourites() {
    const favourites = await findFavourites();
    // Shows several favourites lists as one, under the id of the first. The id is empty if the
    // shopper has other lists but no favourites.
    return { guid: favourites[0]?.id ?? '', name: FAVOURITES_NAME, productIds: productIdsOf(favourites) };
  },
  // Broadleaf has no service that opens shared lists.
  openShared: () => Promise.reject(new Error('WishListNoExists')),

  async add(products, { guid, listName, isNew }) {
    // The name matters just for a new list. With a known guid, it is ignored.
    const listId = isNew || !guid ? (await createList(listName)).id : guid;
    await addProducts(listId, products);
    return { guid: listId };
  },
  async remove(product, guid) {
    const list = await findList(guid);
    // Removes all saved sizes of the product, not just the given one.
    await removeItems(guid, findItems(list, product));
  },
  async create(name) {
    await createList(name);
  },
  async rename(guid, name) {
    // The noted name is laid over the stored record, so reads show it even if the service still
    // gives the old one.
    await listChanges.noteAfter(change(MyListClient.patch(pathOf(guid), { name }, withTag())), () => ({
      id: guid,
      type: 'changed',
      fields: { name },
    }));
  },
  async delete(guid) {
    const options = withTag({ isRepeatable: true });
    // Noted once the request has succeeded, so a list that couldn't be deleted stays visible.
    await listChanges.noteRemovalAfter(change(MyListClient.delete(pathOf(guid), undefined, options)), guid);
  },
  copyShared: () => Promise.reject(new Error('WishListNoExists')),
};
