import type { RequestOptions } from '@/api/ApiClient';
import { serviceClient } from '@/api/broadleaf/clients';
import { backEndReason, messageOf } from '@/api/messageForShopper';
import { toListingPage } from '@/api/toListingPage';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { acceptedChanges } from '@/store/acceptedChanges';
import { rememberShopperNow, shopperNow } from '@/store/shopperNow';
import { momentOf } from '@/utils/dates';
import { Logger } from '@/utils/Logger';
import { pollUntil } from '@/utils/pollUntil';
import { readAllPages } from '@/utils/readAllPages';
import { sharedRead } from '@/utils/sharedRead';
import type { Listed } from '../models/Listed';
import { FAVOURITES_NAME, isFavourites, type OpenList, type SavedList } from '../models/SavedList';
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
  LIST_NAME_TAKEN: 'WishListExist',
  TOO_MANY_LISTS: 'WishListCountexceeds',
  LIST_FULL: 'WishListEntryCountexceeds',
  LIST_NOT_FOUND: 'WishListNoExists',
  ITEM_NOT_FOUND: 'WishListProductNotFound',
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

const listChanges = acceptedChanges('lists');
const itemChangesOf = (listId: string) => acceptedChanges(`items of ${listId}`);

/** An added product has no id until the list shows it. */
const NEW = 'new ';
const isNew = ({ id }: Item): boolean => id.startsWith(NEW);

/** Ids of lists, each with the sku of a product that it has shown. */
const shownProducts = new Set<string>();

/** A list with what this phone has just changed in it, the newest products first. */
function readList({ name = '', items = [], attributes, ...list }: ItemList): ItemList {
  // Entries that name no product can't be shown.
  const listedItems = items.filter(({ itemSkuRef }) => itemSkuRef);
  const changedItems = itemChangesOf(list.id).applyTo(listedItems);
  const storedItems = changedItems.filter((item) => !isNew(item));
  const storedSkus = skusOf([{ items: storedItems }]);
  for (const sku of storedSkus) shownProducts.add(list.id + sku);
  const newItems = changedItems.filter((item) => isNew(item) && !storedSkus.includes(item.itemSkuRef.sku));
  const itemCount =
    (attributes?.itemCount ?? listedItems.length) + newItems.length + storedItems.length - listedItems.length;
  return { ...list, name, items: [...newItems.reverse(), ...storedItems], attributes: { itemCount } };
}

async function readLists(): Promise<readonly ItemList[]> {
  const storedLists = await readAllPages<ItemList>({
    idOf: ({ id }) => id,
    async load(page) {
      // An empty answer doesn't mean that the shopper has no lists: another list of favourites would be made.
      const answer = await call((client, options) =>
        client.get<{ content?: ItemList[] }>(
          LISTS,
          { page, size: 100 },
          { ...options, mayBeNone: 'missing' },
        ),
      );
      return toListingPage(answer.content ?? [], answer);
    },
  });
  return listChanges.applyTo(storedLists).map(readList);
}

/** Sends a change. Reads that are under way may lack it, so lists and favourites are read anew. */
const change: typeof call = (send) =>
  call(send).finally(() => {
    allLists.changed();
    favourites.changed();
  });

const remove = (path: string): Promise<unknown> =>
  change((client, options) => client.delete(path, undefined, { ...options, isRepeatable: true }));

const createList = (name: string): Promise<ItemList> =>
  listChanges.noteAfter(
    change(async (client, options) => {
      const answer = await client.post<ItemList>(LISTS, { name }, undefined, { ...options, expects: ['id'] });
      return readList({ ...answer, name });
    }),
    ({ id, items, attributes, ...fields }) => ({ id, type: 'added', fields }),
  );

/** A taken name says nothing to a shopper who has named no list. */
const createFavourites = (): Promise<ItemList> =>
  createList(FAVOURITES_NAME).catch((error) => {
    throw messageOf(error) === 'WishListExist' ? new Error(I18nService.t('common:genericError')) : error;
  });

/** Makes the default list for shoppers without any, once for several calls at a time. */
const allLists = sharedRead(async (): Promise<readonly ItemList[]> => {
  const lists = await readLists();
  return lists.length > 0 ? lists : [await createFavourites()];
}, shopperNow);

/** Some shoppers have several lists with that name. New favourites go into the first one. */
const favourites = sharedRead(async (): Promise<[ItemList, ...ItemList[]]> => {
  const [first, ...others] = (await allLists.read()).filter(({ name }) => isFavourites(name));
  return [first ?? (await createFavourites()), ...others];
}, shopperNow);

const skusOf = (lists: readonly Pick<ItemList, 'items'>[]): string[] => [
  ...new Set(lists.flatMap(({ items }) => items.map(({ itemSkuRef }) => itemSkuRef.sku))),
];

/** The product's entries in a list: one for each saved size. */
const entriesOf = ({ items }: ItemList, { codes, product }: Listed): Item[] =>
  items.filter(
    ({ itemSkuRef: { sku, variantId } }) => codes.includes(sku) || (product.id && variantId === product.id),
  );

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

async function postProducts(guid: string, products: readonly Listed[]): Promise<void> {
  const hasShopperChanged = rememberShopperNow();
  const items = products.map(itemOf);
  await change((client, options) => client.post(`${pathOf(guid)}/items`, { items }, undefined, options));
  if (hasShopperChanged()) return;
  for (const { sku, id: variantId, productcode: productId } of items) {
    const fields = { itemSkuRef: { sku, productId, variantId } };
    itemChangesOf(guid).note({ id: NEW + sku, type: 'added', fields });
  }
}

/** Waits until the list shows a new product, which can't be removed before. Gives none if another phone has removed it. */
async function findStoredId(listId: string, { itemSkuRef: { sku } }: Item): Promise<string | undefined> {
  const wasShown = shownProducts.has(listId + sku);
  const findIn = (lists: readonly ItemList[] = []) =>
    lists.find(({ id }) => id === listId)?.items.find((item) => item.itemSkuRef.sku === sku && !isNew(item));
  const storedItem = findIn(
    await pollUntil(readLists, (lists) => findIn(lists) !== undefined, wasShown ? 3 : 4),
  );
  if (!storedItem && !wasShown) throw new Error('The list doesn’t show the product yet');
  return storedItem?.id;
}

async function removeItems(listId: string, items: readonly Item[]): Promise<void> {
  const changes = itemChangesOf(listId);
  for (const item of new Set(items)) {
    const id = isNew(item) ? await findStoredId(listId, item) : item.id;
    // From now on, the service decides whether the product is there.
    changes.note({ id: NEW + item.itemSkuRef.sku, type: 'removed' });
    shownProducts.delete(listId + item.itemSkuRef.sku);
    if (id) await changes.noteRemovalAfter(remove(`${pathOf(listId)}/items/${encodeURIComponent(id)}`), id);
  }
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
    const [list] = await favourites.read();
    const savedSkus = skusOf([list]);
    const newProducts = products.filter(({ code }) => !savedSkus.includes(code));
    if (newProducts.length > 0) await postProducts(list.id, newProducts);
    const otherSizes = products.flatMap((product) =>
      entriesOf(list, product).filter(({ itemSkuRef }) => itemSkuRef.sku !== product.code),
    );
    // The newest size counts, even if the others can't be removed.
    await removeItems(list.id, otherSizes).catch((error) =>
      Logger.info('Other sizes stay in the favourites', messageOf(error)),
    );
  },
  async unlike(product) {
    for (const list of await favourites.read()) await removeItems(list.id, entriesOf(list, product));
  },

  async lists() {
    const items = sortNewestFirst(await allLists.read()).map(toSavedList);
    return { items, totalHits: items.length };
  },
  async listsFor(product) {
    return sortNewestFirst(await allLists.read()).map((list) => ({
      ...toSavedList(list),
      isProductInWishList: entriesOf(list, product).length > 0,
    }));
  },
  async open(guid) {
    const list = (await readLists()).find(({ id }) => id === guid);
    if (!list) throw new Error('WishListNoExists');
    return toOpenList(list);
  },
  async openFavourites() {
    const lists = await favourites.read();
    return toOpenList({ ...lists[0], items: lists.flatMap(({ items }) => items) });
  },
  // Broadleaf has no service that opens shared lists.
  openShared: () => Promise.reject(new Error('WishListNoExists')),

  async add(products, { guid, listName, isNew }) {
    const { id } = isNew || !guid ? await createList(listName) : { id: guid };
    await postProducts(id, products);
    return { guid: id };
  },
  async remove(product, guid) {
    const list = (await readLists()).find(({ id }) => id === guid);
    if (list) await removeItems(list.id, entriesOf(list, product));
  },
  async create(name) {
    await createList(name);
  },
  async rename(guid, name) {
    await listChanges.noteAfter(
      change((client, options) => client.patch(pathOf(guid), { name }, options)),
      () => ({ id: guid, type: 'changed', fields: { name } }),
    );
  },
  async delete(guid) {
    await listChanges.noteRemovalAfter(remove(pathOf(guid)), guid);
  },
  copyShared: () => Promise.reject(new Error('WishListNoExists')),
};
