import { signInSession } from '@/api/AuthHelper';
import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import { toListingPage } from '@/api/toListingPage';
import { ConfigHelper } from '@/config/ConfigHelper';
import { acceptedChanges } from '@/store/acceptedChanges';
import { rememberShopperNow } from '@/store/shopperNow';
import { flagOf } from '@/utils/flagOf';
import { pollUntil } from '@/utils/pollUntil';
import { codeFinder, numberInCode } from '@/utils/productCodes';
import { readAllPages } from '@/utils/readAllPages';
import { withExtra } from '@/utils/withExtra';
import type { Listed } from '../models/Listed';
import { FAVOURITES_NAME, isFavourites, type SavedList } from '../models/SavedList';
import type { ListService as Service } from './ListServiceTypes';

interface ListRecord extends Omit<SavedList, 'pictures'> {
  data?: { imageFormat: string; imgUrl?: string[] }[];
}

interface Lists {
  wishList?: ListRecord[];
}

interface Entry {
  id: string;
  code: string;
}

interface Codes {
  /** Holds an error code if the list was refused. */
  productCode?: string[] | string;
}

const { favourites, myList } = callNames;

const customerPath = (path: string): string => CommonService.sitePath(`customer/${path}`);
const listPath = (tail = ''): string => CommonService.sitePath(`mylists${tail}`);
const sharedListPath = (tail = ''): string => listPath(`/shared${tail}`);
/** Some calls also want the token as a parameter, "accessToken" or "access_token". */
const getToken = () => signInSession.current()?.getAccessToken();

const get = <Answer>(path: string, apiName: string, params = {}, mayBeNone?: 'missing') =>
  CommerceClient.get<Answer>(path, params, { apiName, mayBeNone });

const toSavedList = ({ displayName = '', count = 0, data = [], ...list }: ListRecord): SavedList => {
  const picturesInFormat = (format: string) =>
    data.find(({ imageFormat }) => imageFormat === format)?.imgUrl ?? [];
  return {
    ...list,
    displayName,
    count,
    pictures: [picturesInFormat('165WX165H')[0] ?? '', ...picturesInFormat('65WX65H')],
  };
};

const listChanges = acceptedChanges('lists');
/** Hearts change this list without its id. */
let favouritesGuid: string | undefined;
const productChangesOf = (guid: string) =>
  acceptedChanges(`products of ${guid === favouritesGuid ? FAVOURITES_NAME : guid}`);

/** The lists with what this phone has just changed in them. */
function readLists({ wishList = [] }: Lists): SavedList[] {
  favouritesGuid = wishList.find(({ displayName = '' }) => isFavourites(displayName))?.guid ?? favouritesGuid;
  return listChanges.applyTo(wishList.map((list) => ({ ...list, id: list.guid }))).map(toSavedList);
}

/** Finds a new list by its name, because the answer that made it has no id. */
async function findNewList(name: string): Promise<string> {
  const hasShopperChanged = rememberShopperNow();
  const readAll = () => readAllPages({ load: ListService.lists, idOf: ({ guid }) => guid });
  const findIn = (lists: readonly SavedList[]) => lists.find((list) => list.displayName === name.trim());
  const list = findIn((await pollUntil(readAll, (lists) => findIn(lists) !== undefined)) ?? []);
  if (!list || hasShopperChanged()) return '';
  const { guid, displayName, lastModifiedTime } = list;
  listChanges.note({ id: guid, type: 'added', fields: { guid, displayName, lastModifiedTime } });
  return guid;
}

/**
 * Product codes as the lists have them, with the brand's letters or without: a listed product is only found under that
 * code. The keys are the codes under which this phone first knew the products.
 */
const listedCodes = new Map<string, string>();

function entryOf({ code }: Pick<Listed, 'code'>): Entry {
  const id = codeFinder(listedCodes.keys())(code) ?? code;
  if (!listedCodes.has(id)) listedCodes.set(id, code);
  return { id, code: listedCodes.get(id) ?? code };
}

/** The codes in a list, newest first, with what this phone has just changed there. */
function readCodes({ productCode = [] }: Codes, guid = ''): string[] {
  if (!Array.isArray(productCode)) throw new Error(String(productCode));
  const findId = codeFinder(listedCodes.keys());
  const entries = productCode.map((code) => ({ id: findId(code) ?? code, code }));
  for (const { id, code } of entries) listedCodes.set(id, code);
  const changedEntries = productChangesOf(guid).applyTo(entries.reverse());
  return changedEntries.reverse().map(({ code }) => code);
}

/** The search index may have the codes with or without the letters. */
const idsOf = (codes: readonly string[]) => codes.map((code) => [...new Set([code, numberInCode(code)])]);

const fetchFavourites = async (): Promise<string[]> => {
  const path = customerPath('wishlist/current/getProductCodes');
  return readCodes(await get<Codes>(path, favourites.getProductCodes, {}, 'missing'), FAVOURITES_NAME);
};

/** Lists to which this phone has added products. */
const listsAddedTo = new Set<string>();

/** The codes in any list, which the back end may tell some seconds late. */
const readListedCodes = (answer: Codes): string[] => {
  const addedEntries = [...listsAddedTo].flatMap((guid) => productChangesOf(guid).applyTo<Entry>([]));
  return [...new Set([...readCodes(answer), ...addedEntries.map(({ code }) => code)])];
};

export const ListService: Service = {
  async marks() {
    const listedCall = get<Codes>(listPath('/productCodes'), myList.getMyListProductCodes);
    const [favouriteCodes, listed] = await withExtra(fetchFavourites(), listedCall.then(readListedCodes));
    return { favourites: favouriteCodes, ...(listed && { listed }) };
  },
  async like(...products) {
    const hasShopperChanged = rememberShopperNow();
    for (const { id, code } of products.map(entryOf)) {
      if (hasShopperChanged()) break;
      const body = { productId: code, appId: ConfigHelper.getAppId() };
      const apiName = favourites.addProductToFavourites;
      await productChangesOf(FAVOURITES_NAME).noteAfter(
        CommerceClient.post(customerPath('wishlist/current/addProduct'), body, undefined, { apiName }),
        () => ({ id, type: 'added', fields: { code } }),
      );
    }
  },
  async unlike(product) {
    const { id, code: productId } = entryOf(product);
    const path = customerPath('wishlist/current/removeProduct');
    const options = { apiName: favourites.removeProductFromFavourites, isRepeatable: true };
    const removal = CommerceClient.delete(path, { productId }, options);
    await productChangesOf(FAVOURITES_NAME).noteRemovalAfter(removal, id);
  },

  async lists(currentPage) {
    const answer = await get<Lists>(listPath(), myList.fetchMyWishList, { currentPage }, 'missing');
    return toListingPage(readLists(answer), answer);
  },
  async listsFor(product) {
    const entry = entryOf(product);
    const params = { fields: 'BASIC', productCode: entry.code, accessToken: await getToken() };
    const answer = await get<Lists>(listPath('/names'), myList.getMyListNames, params, 'missing');
    return readLists(answer).map((list) => {
      const wasIn = flagOf(list.isProductInWishList) ?? false;
      const entries = productChangesOf(list.guid).applyTo(wasIn ? [entry] : []);
      const isIn = entries.some(({ id }) => id === entry.id);
      return { ...list, isProductInWishList: isIn, count: list.count + Number(isIn) - Number(wasIn) };
    });
  },
  async open(guid) {
    const answer = await get<Codes & { shareURL?: string }>(
      listPath('/products'),
      myList.getProductCodeForMyList,
      { fields: 'DEFAULT', guid, access_token: await getToken() },
    );
    return { guid, name: '', shareUrl: answer.shareURL, productIds: idsOf(readCodes(answer, guid)) };
  },
  openFavourites: async () => ({
    guid: '',
    name: FAVOURITES_NAME,
    productIds: idsOf(await fetchFavourites()),
  }),
  async openShared(guid) {
    const answer = await get<Codes & { wishlistName?: string }>(
      sharedListPath(),
      myList.getProductCodesForSharedList,
      { fields: 'DEFAULT', guid, access_token: await getToken() },
    );
    return { guid, name: answer.wishlistName ?? '', productIds: idsOf(readCodes(answer, guid)) };
  },

  async add(products, { guid: knownGuid = '', listName, isNew = false }) {
    const hasShopperChanged = rememberShopperNow();
    let guid = knownGuid;
    for (const [at, { id, code }] of products.map(entryOf).entries()) {
      const body = { productcode: code, listName, isNew: isNew && at === 0 };
      const apiName = myList.addProductToMyList;
      await CommerceClient.post(listPath('/products'), body, undefined, { apiName });
      guid ||= await findNewList(listName);
      if (hasShopperChanged()) break;
      listsAddedTo.add(guid);
      productChangesOf(guid).note({ id, type: 'added', fields: { code } });
    }
    return { guid };
  },
  async remove(product, guid) {
    const { id, code: productcode } = entryOf(product);
    const params = { guid, productcode, accessToken: await getToken() };
    const options = { apiName: myList.removeProductFromMyList, isRepeatable: true };
    const removal = CommerceClient.delete(listPath('/products'), params, options);
    await productChangesOf(guid).noteRemovalAfter(removal, id);
  },
  async create(name) {
    await CommerceClient.post(listPath(), { name }, undefined, { apiName: myList.createNewList });
    await findNewList(name);
  },
  async rename(guid, newName) {
    await listChanges.noteAfter(
      CommerceClient.patch(listPath(), { newName, guid }, { apiName: myList.renameMyList }),
      () => ({ id: guid, type: 'changed', fields: { displayName: newName } }),
    );
  },
  async delete(guid) {
    const params = { guid, access_token: await getToken() };
    const options = { apiName: myList.deleteMyList, isRepeatable: true };
    await listChanges.noteRemovalAfter(CommerceClient.delete(listPath(), params, options), guid);
    listsAddedTo.delete(guid);
  },
  async copyShared(sharedListGUID, listname) {
    const apiName = myList.moveAllProductsToList;
    const body = { sharedListGUID, listname };
    await CommerceClient.post(sharedListPath('/copy'), body, undefined, { apiName });
    await findNewList(listname);
  },
};
