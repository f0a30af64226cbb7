/*
 * Keeps the shopper's favourites and named lists through the commerce API, where favourites have
 * their own calls without a list id. Accepted changes are noted by list and laid over later
 * responses, which may not contain them yet. readLists remembers which list holds the favourites,
 * so that changes by heart and changes by list id meet under one key. Creating a list doesn't
 * return its id, so findNewGuid looks for it by name. Loops that send several requests stop when
 * the shopper changes meanwhile.
 */
import { signInSession } from '@/api/AuthHelper';
import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import { toListingPage } from '@/api/toListingPage';
import { ConfigHelper } from '@/config/ConfigHelper';
import { acceptedChanges } from '@/store/acceptedChanges';
import { rememberShopperNow } from '@/store/shopperNow';
import { flagOf } from '@/utils/flagOf';
import { numberInCode } from '@/utils/productCodes';
import { readAllPages } from '@/utils/readAllPages';
import { withExtra } from '@/utils/withExtra';
import { FAVOURITES_NAME, isFavourites, type SavedList } from '../models/SavedList';
import { findNewList } from './findNewList';
import type { ListService as Service } from './ListServiceTypes';

/**
 * The service sends pictures grouped by format. toSavedList turns them into the flat `pictures`.
 */
interface ListRecord extends Omit<SavedList, 'pictures'> {
  data?: { imageFormat: string; imgUrl?: string[] }[];
}

interface ListsResponse {
  wishList?: ListRecord[];
}

interface CodesResponse {
  /** Holds an error code if the list was refused. */
  productCode?: string[] | string;
}

const { favourites, myList } = callNames;

const favouritesPath = (tail: string): string => CommonService.sitePath(`customer/wishlist/current/${tail}`);
const listPath = (tail = ''): string => CommonService.sitePath(`mylists${tail}`);
/** Some calls also want the token as a parameter, "accessToken" or "access_token". */
const getToken = () => signInSession.current()?.getAccessToken();

const get = <Response>(path: string, apiName: string, params = {}, mayBeNone?: 'missing') =>
  CommerceClient.get<Response>(path, params, { apiName, mayBeNone });

/**
 * Matched by `id`, which the records don't have, so readLists copies the guid there before
 * applying them.
 */
const listChanges = acceptedChanges('lists');

/** Hearts change this list, too, but without its id. */
let favouritesGuid: string | undefined;

/**
 * Once favouritesGuid is g1, both g1 and FAVOURITES_NAME lead to the same changes, so a heart also
 * shows in the opened list. Before readLists has found that list, its guid has a key of its own.
 */
const productChangesOf = (guid: string) =>
  acceptedChanges(`products of ${guid === favouritesGuid ? FAVOURITES_NAME : guid}`);

/** Lists may name a product with the brand's letters, and pages without. */
const toEntry = (code: string) => ({ id: numberInCode(code), code });

/**
 * The id is the number alone, so that a later removal finds the product however its code is
 * written. The full code is kept for display and search.
 */
const additionOf = (code: string) => ({ id: numberInCode(code), type: 'added' as const, fields: { code } });

/** The products of a list, the newest first. */
function readCodes(guid: string, { productCode = [] }: CodesResponse): string[] {
  // A refusal arrives as text in place of the array and becomes an error here. A missing field
  // counts as an empty list.
  if (!Array.isArray(productCode)) throw new Error(String(productCode));
  // New products come last there, but first in the list.
  const entries = productChangesOf(guid).applyTo(productCode.map(toEntry).reverse());
  // The entries were reversed to oldest first, so that additions land at the end. Turning them
  // back puts the newest first.
  return entries.reverse().map(({ code }) => code);
}

/** The search index may have the codes with or without the letters. */
const toProductIds = (codes: readonly string[]) =>
  codes.map((code) => [...new Set([code, numberInCode(code)])]);

async function fetchFavourites(): Promise<string[][]> {
  const path = favouritesPath('getProductCodes');
  return toProductIds(readCodes(FAVOURITES_NAME, await get(path, favourites.getProductCodes, {}, 'missing')));
}

/** Lists to which this phone has added products. */
const listsAddedTo = new Set<string>();

/** The products that are in any list. */
async function fetchListedCodes(): Promise<string[]> {
  // The empty guid stands for no particular list. `add` notes products under it when it can't find
  // the id of their list.
  const codes = readCodes('', await get(listPath('/productCodes'), myList.getMyListProductCodes));
  // An empty response leaves just the noted changes of each list, which gives the products added
  // there and not removed since. Removals aren't applied to the combined codes, because the
  // product may still be in another list.
  const addedCodes = [...listsAddedTo].flatMap((guid) => readCodes(guid, {}));
  return [...new Set([...codes, ...addedCodes])];
}

function toSavedList({ displayName = '', count = 0, data = [], ...list }: ListRecord): SavedList {
  const picturesInFormat = (format: string) =>
    data.find(({ imageFormat }) => imageFormat === format)?.imgUrl ?? [];
  // The large picture keeps the first place even if it is missing: two small ones alone give an
  // empty string, then the two.
  const pictures = [picturesInFormat('165WX165H')[0] ?? '', ...picturesInFormat('65WX65H')];
  return { ...list, displayName, count, pictures };
}

function readLists({ wishList = [] }: ListsResponse): SavedList[] {
  const lists = listChanges.applyTo(wishList.map((list) => ({ ...list, id: list.guid }))).map(toSavedList);
  // A page without the favourites keeps the guid found earlier. productChangesOf depends on this
  // value, so lists must be read before their product changes are looked up.
  favouritesGuid = lists.find(({ displayName }) => isFavourites(displayName))?.guid ?? favouritesGuid;
  return lists;
}

/** Responses to a new list don't have its id. Gives none if the list can't be found. */
async function findNewGuid(name: string): Promise<string> {
  const hasShopperChanged = rememberShopperNow();
  // Reads through ListService.lists, so lists that were noted earlier are found too.
  const fetchLists = () => readAllPages({ load: ListService.lists, idOf: ({ guid }) => guid });
  const list = await findNewList(fetchLists, ({ displayName }) => displayName === name);
  // After a change of shopper, nothing may be noted, since the list belongs to the previous one.
  if (!list || hasShopperChanged()) return '';
  const { guid, displayName, lastModifiedTime } = list;
  listChanges.note({ id: guid, type: 'added', fields: { guid, displayName, lastModifiedTime } });
  return guid;
}

export const ListService: Service = {
  async marks() {
    const [favouriteIds, listed] = await withExtra(fetchFavourites(), fetchListedCodes());
    // Leaves `listed` out if that read gave nothing, so callers can tell unknown from an empty
    // array.
    return { favourites: favouriteIds, ...(listed && { listed }) };
  },
  async like(...products) {
    const hasShopperChanged = rememberShopperNow();
    for (const { code: productId } of products) {
      // Checked before each request, because the shopper may have changed while the previous one
      // was under way. The remaining products are then not sent.
      if (hasShopperChanged()) break;
      const body = { productId, appId: ConfigHelper.getAppId() };
      const options = { apiName: favourites.addProductToFavourites };
      const request = CommerceClient.post(favouritesPath('addProduct'), body, undefined, options);
      await productChangesOf(FAVOURITES_NAME).noteAfter(request, () => additionOf(productId));
    }
  },
  async unlike(...products) {
    const hasShopperChanged = rememberShopperNow();
    for (const { code: productId } of products) {
      if (hasShopperChanged()) break;
      const options = { apiName: favourites.removeProductFromFavourites, isRepeatable: true };
      const request = CommerceClient.delete(favouritesPath('removeProduct'), { productId }, options);
      // Removed by number, the same id that toEntry and additionOf give.
      await productChangesOf(FAVOURITES_NAME).noteRemovalAfter(request, numberInCode(productId));
    }
  },

  async lists(currentPage) {
    const response = await get<ListsResponse>(listPath(), myList.fetchMyWishList, { currentPage }, 'missing');
    return toListingPage(readLists(response), response);
  },
  async listsFor({ code: productCode }) {
    const params = { fields: 'BASIC', productCode, accessToken: await getToken() };
    const response = await get<ListsResponse>(listPath('/names'), myList.getMyListNames, params, 'missing');
    // readLists has finished before the first list is mapped, so favouritesGuid is set when
    // productChangesOf needs it.
    return readLists(response).map((list) => {
      const wasIn = flagOf(list.isProductInWishList) ?? false;
      // Starts with the product if the response has it in the list, otherwise with nothing, and
      // then lets the noted changes decide.
      const isIn = productChangesOf(list.guid)
        .applyTo(wasIn ? [toEntry(productCode)] : [])
        .some(({ id }) => id === numberInCode(productCode));
      // Moves the count along with the flag. If the response says 4 without the product and an
      // addition was noted, the result is 4 + 1 - 0 = 5. If both agree, the count stays.
      return { ...list, isProductInWishList: isIn, count: list.count + Number(isIn) - Number(wasIn) };
    });
  },
  async open(guid) {
    const params = { fields: 'DEFAULT', guid, access_token: await getToken() };
    const response = await get<CodesResponse & { shareURL?: string }>(
      listPath('/products'),
      myList.getProductCodeForMyList,
      params,
    );
    const productIds = toProductIds(readCodes(guid, response));
    // The name is left empty here, so the caller has to know it from elsewhere.
    return { guid, name: '', shareUrl: response.shareURL, productIds };
  },
  openFavourites: async () => ({
    guid: '',
    name: FAVOURITES_NAME,
    productIds: await fetchFavourites(),
  }),
  async openShared(guid) {
    const params = { fields: 'DEFAULT', guid, access_token: await getToken() };
    const response = await get<CodesResponse & { wishlistName?: string }>(
      listPath('/shared'),
      myList.getProductCodesForSharedList,
      params,
    );
    // Noted changes apply here too, if this phone has changed the list with that guid.
    return { guid, name: response.wishlistName ?? '', productIds: toProductIds(readCodes(guid, response)) };
  },

  async add(products, { guid: knownGuid = '', listName, isNew = false }) {
    const hasShopperChanged = rememberShopperNow();
    let guid = knownGuid;
    for (const [index, { code }] of products.entries()) {
      // Just the first product may create the list. Three products for a new list send true,
      // false, false, so the others go into the same one by its name.
      const body = { productcode: code, listName, isNew: isNew && index === 0 };
      await CommerceClient.post(listPath('/products'), body, undefined, {
        apiName: myList.addProductToMyList,
      });
      // Looked up after the first request, since the list may not exist before. The guid is then
      // kept for the remaining products, and an empty result is tried again with the next one.
      guid ||= await findNewGuid(listName);
      // Comes after both waits and before the notes, so that nothing is noted for the next
      // shopper.
      if (hasShopperChanged()) break;
      listsAddedTo.add(guid);
      productChangesOf(guid).note(additionOf(code));
    }
    return { guid };
  },
  async remove({ code: productcode }, guid) {
    const params = { guid, productcode, accessToken: await getToken() };
    const options = { apiName: myList.removeProductFromMyList, isRepeatable: true };
    const request = CommerceClient.delete(listPath('/products'), params, options);
    await productChangesOf(guid).noteRemovalAfter(request, numberInCode(productcode));
  },
  async create(name) {
    await CommerceClient.post(listPath(), { name }, undefined, { apiName: myList.createNewList });
    // The guid isn't needed, but the search also notes the new list for later reads.
    await findNewGuid(name);
  },
  async rename(guid, newName) {
    const request = CommerceClient.patch(listPath(), { newName, guid }, { apiName: myList.renameMyList });
    // The field is displayName, as in the records to which readLists applies the change.
    await listChanges.noteAfter(request, () => ({
      id: guid,
      type: 'changed',
      fields: { displayName: newName },
    }));
  },
  async delete(guid) {
    const params = { guid, access_token: await getToken() };
    const options = { apiName: myList.deleteMyList, isRepeatable: true };
    await listChanges.noteRemovalAfter(CommerceClient.delete(listPath(), params, options), guid);
    // Reached just after a successful deletion. From then on, fetchListedCodes no longer counts
    // the products that were added to this list.
    listsAddedTo.delete(guid);
  },
  async copyShared(sharedListGUID, listname) {
    const options = { apiName: myList.moveAllProductsToList };
    await CommerceClient.post(listPath('/shared/copy'), { sharedListGUID, listname }, undefined, options);
    // The response isn't used for the copy's id, so the copy is found by its name and noted like
    // any new list.
    await findNewGuid(listname);
  },
};
