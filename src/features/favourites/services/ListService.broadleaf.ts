import type { RequestOptions } from '@/api/ApiClient';
import { MyListErrorCodes } from '@/api/ApiConstants';
import { serviceClient } from '@/api/broadleaf/clients';
import { backEndReason } from '@/api/messageForShopper';
import { toListingPage } from '@/api/toListingPage';
import { ConfigHelper } from '@/config/ConfigHelper';
import { shopperNow } from '@/store/shopperNow';
import { momentOf } from '@/utils/dates';
import { readAllPages } from '@/utils/readAllPages';
import { sharedRead } from '@/utils/sharedRead';
import type { Listed } from '../models/Listed';
import { FAVOURITES_NAME, isFavourites, type OpenList, type SavedList } from '../models/SavedList';
import { ignoreIfGone } from './ignoreIfGone';
import type { ListService as Service } from './ListServiceTypes';

interface Item {
  id: string;
  itemSkuRef: { sku: string; productId: string; variantId: string };
  attributes?: Record<string, { contentUrl?: string }>;
}

interface ItemList {
  id: string;
  name: string;
  lastModifiedTime: string;
  attributes?: { itemCount?: number };
  items: Item[];
}

const BLMyListClient = serviceClient('myList');

const LISTS = 'api/item-lists/lists';
const PICTURES = 5;

/** The service's refusals, as error codes that both back ends share. */
const REFUSALS: Partial<Record<string, string>> = {
  LIST_NAME_TAKEN: MyListErrorCodes.WishListExist,
  TOO_MANY_LISTS: MyListErrorCodes.WishListCountexceeds,
  LIST_FULL: MyListErrorCodes.WishListEntryCountexceeds,
  LIST_NOT_FOUND: MyListErrorCodes.WishListNoExists,
  ITEM_NOT_FOUND: MyListErrorCodes.WishListProductNotFound,
};

/** The tag names the owner of the lists: the shopper who is signed in when the call is sent. */
async function call<Answer>(
  send: (client: typeof BLMyListClient, options: RequestOptions) => Promise<Answer>,
): Promise<Answer> {
  const tag = `wl_${ConfigHelper.getApplicationId()}_${shopperNow()}`;
  try {
    return await send(BLMyListClient, { headers: { 'c-tag': tag } });
  } catch (error) {
    const code = REFUSALS[backEndReason(error)];
    throw code ? new Error(code) : error;
  }
}

const pathOf = (guid: string): string => `${LISTS}/${encodeURIComponent(guid)}`;

/** Entries that name no product can't be shown. */
const readList = ({ name = '', items = [], ...list }: ItemList): ItemList => ({
  ...list,
  name,
  items: items.filter(({ itemSkuRef }) => itemSkuRef),
});

const readLists = (): Promise<readonly ItemList[]> =>
  readAllPages({
    idOf: ({ id }) => id,
    async load(page) {
      const answer = await call((client, options) =>
        client.get<{ content: ItemList[] }>(LISTS, { page, size: 100 }, { ...options, expects: ['content'] }),
      );
      return toListingPage(answer.content.map(readList), answer);
    },
  });

/** Sends a change. Reads that are under way may lack it, so lists and favourites are read anew. */
const change: typeof call = (send) =>
  call(send).finally(() => {
    allLists.changed();
    favourites.changed();
  });

const createList = (name: string): Promise<ItemList> =>
  change(async (client, options) =>
    readList(await client.post<ItemList>(LISTS, { name }, undefined, { ...options, expects: ['id'] })),
  );

/** Makes the default list for shoppers without any, once for several calls at a time. */
const allLists = sharedRead(async (): Promise<readonly ItemList[]> => {
  const lists = await readLists();
  return lists.length > 0 ? lists : [await createList(FAVOURITES_NAME)];
}, shopperNow);

const favourites = sharedRead(async (): Promise<ItemList> => {
  const lists = await allLists.read();
  return lists.find(({ name }) => isFavourites(name)) ?? createList(FAVOURITES_NAME);
}, shopperNow);

const skusOf = (lists: readonly ItemList[]): string[] => [
  ...new Set(lists.flatMap(({ items }) => items.map(({ itemSkuRef }) => itemSkuRef.sku))),
];

/** The product's entries in a list: one for each saved size. */
const entriesOf = ({ items }: ItemList, { codes, product }: Listed): Item[] =>
  items.filter(
    ({ itemSkuRef: { sku, variantId } }) => codes.includes(sku) || (product.id && variantId === product.id),
  );
const isIn = (list: ItemList, product: Listed): boolean => entriesOf(list, product).length > 0;

const pictureOf = ({ attributes = {}, itemSkuRef }: Item): string =>
  attributes[itemSkuRef.productId]?.contentUrl ?? '';

const toSavedList = (list: ItemList): SavedList => ({
  guid: list.id,
  displayName: list.name,
  count: list.attributes?.itemCount ?? list.items.length,
  lastModifiedTime: list.lastModifiedTime,
  pictures: list.items.slice(0, PICTURES).map(pictureOf),
});

const toOpenList = ({ id: guid, name, items }: ItemList): OpenList => ({
  guid,
  name,
  productIds: items.map(({ itemSkuRef: { sku, variantId } }) => [sku, variantId]),
});

const sortNewestFirst = (lists: readonly ItemList[]): ItemList[] =>
  [...lists].sort((a, b) => momentOf(b.lastModifiedTime) - momentOf(a.lastModifiedTime));

/** The service has no catalogue and returns exactly these facts. */
const itemOf = ({ code: sku, product: { id, productId } }: Listed) => ({
  sku,
  id: id || sku,
  productcode: productId || id || sku,
});

const postItems = (guid: string, items: readonly ReturnType<typeof itemOf>[]): Promise<unknown> =>
  change((client, options) => client.post(`${pathOf(guid)}/items`, { items }, undefined, options));

async function removeItems(list: ItemList, products: readonly Listed[]): Promise<void> {
  for (const { id } of new Set(products.flatMap((product) => entriesOf(list, product)))) {
    const path = `${pathOf(list.id)}/items/${encodeURIComponent(id)}`;
    await ignoreIfGone(
      change((client, options) => client.delete(path, undefined, { ...options, isRepeatable: true })),
    );
  }
}

/**
 * Adds products again that a failed change has removed. Reads the list first, because the answer to the change may
 * have been lost.
 */
async function restoreItems(previousList: ItemList, products: readonly Listed[]): Promise<void> {
  const currentList = await favourites.read();
  const missingItems = products
    .filter((product) => !isIn(currentList, product))
    .flatMap((one) => entriesOf(previousList, one));
  const items = missingItems.map(({ itemSkuRef: { sku, variantId: id, productId: productcode } }) => ({
    sku,
    id,
    productcode,
  }));
  if (items.length > 0) await postItems(currentList.id, items);
}

export const ListService: Service = {
  async marks() {
    const lists = await allLists.read();
    return {
      favourites: skusOf(lists.filter(({ name }) => isFavourites(name))),
      listed: skusOf(lists),
    };
  },
  async like(...products) {
    const list = await favourites.read();
    const missing = products.filter((product) => {
      const [savedItem, ...otherItems] = entriesOf(list, product);
      return savedItem?.itemSkuRef.sku !== product.code || otherItems.length > 0;
    });
    if (missing.length === 0) return;
    try {
      // The size saved last replaces the others.
      await removeItems(list, missing);
      await postItems(list.id, missing.map(itemOf));
    } catch (error) {
      await restoreItems(list, missing).catch(() => {});
      throw error;
    }
  },
  async unlike(product) {
    await removeItems(await favourites.read(), [product]);
  },

  async lists() {
    const items = sortNewestFirst(await allLists.read()).map(toSavedList);
    return { items, totalHits: items.length };
  },
  async listsFor(product) {
    return sortNewestFirst(await allLists.read()).map((list) => ({
      ...toSavedList(list),
      isProductInWishList: isIn(list, product),
    }));
  },
  async open(guid) {
    const list = (await readLists()).find(({ id }) => id === guid);
    if (!list) throw new Error(MyListErrorCodes.WishListNoExists);
    return toOpenList(list);
  },
  openFavourites: async () => toOpenList(await favourites.read()),
  // Broadleaf has no service that opens shared lists.
  openShared: () => Promise.reject(new Error(MyListErrorCodes.WishListNoExists)),

  async add(products, { guid, listName, isNew }) {
    const { id } = isNew || !guid ? await createList(listName) : { id: guid };
    await postItems(id, products.map(itemOf));
    return { guid: id };
  },
  async remove(product, guid) {
    const list = (await readLists()).find(({ id }) => id === guid);
    if (list) await removeItems(list, [product]);
  },
  async create(name) {
    await createList(name);
  },
  async rename(guid, name) {
    await change((client, options) => client.patch(pathOf(guid), { name }, options));
  },
  async delete(guid) {
    await ignoreIfGone(
      change((client, options) => client.delete(pathOf(guid), undefined, { ...options, isRepeatable: true })),
    );
  },
  copyShared: () => Promise.reject(new Error(MyListErrorCodes.WishListNoExists)),
};
