import { signInSession } from '@/api/AuthHelper';
import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import { readChangeOutcome } from '@/api/readChangeOutcome';
import { toListingPage } from '@/api/toListingPage';
import { ConfigHelper } from '@/config/ConfigHelper';
import { rememberShopperNow } from '@/store/shopperNow';
import { codeFinder, numberInCode } from '@/utils/productCodes';
import type { Listed } from '../models/Listed';
import { FAVOURITES_NAME, type SavedList } from '../models/SavedList';
import { ignoreIfGone } from './ignoreIfGone';
import type { ListService as Service } from './ListServiceTypes';

interface ListRecord extends Omit<SavedList, 'pictures'> {
  data?: { imageFormat: string; imgUrl?: string[] }[];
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

const get = <Answer>(path: string, apiName: string, params = {}) =>
  CommerceClient.get<Answer>(path, params, { apiName });

/** A change of a named list only counts if its response says so. */
async function requireSuccess(change: Promise<unknown>): Promise<void> {
  if (readChangeOutcome(await change) !== 'done') throw new Error();
}

const toSavedList = ({ displayName = '', data = [], ...list }: ListRecord): SavedList => {
  const picturesInFormat = (format: string) =>
    data.find(({ imageFormat }) => imageFormat === format)?.imgUrl ?? [];
  return {
    ...list,
    displayName,
    pictures: [picturesInFormat('165WX165H')[0] ?? '', ...picturesInFormat('65WX65H')],
  };
};

/** Finds a new list by its name, because the answer that made it has no id. */
async function findGuid(name: string, product: Listed): Promise<string> {
  const savedLists = await ListService.listsFor(product).catch(() => []);
  return savedLists.find(({ displayName }) => displayName === name.trim())?.guid ?? '';
}

/** Product codes as the lists have them: with the brand's letters or without. */
const listedCodes = new Set<string>();
/** A listed product is only found under the code that its list has. */
const listedCodeOf = ({ code }: Listed): string => codeFinder(listedCodes)(code) ?? code;

function codesOf({ productCode = [] }: Codes): string[] {
  if (!Array.isArray(productCode)) throw new Error(String(productCode));
  const findEarlierCode = codeFinder(listedCodes);
  for (const code of productCode) {
    listedCodes.delete(findEarlierCode(code) ?? '');
    listedCodes.add(code);
  }
  return productCode;
}

/** The search index may have the codes with or without the letters. */
const idsOf = (answer: Codes) => codesOf(answer).map((code) => [...new Set([code, numberInCode(code)])]);

const fetchFavouriteCodes = () =>
  get<Codes>(customerPath('wishlist/current/getProductCodes'), favourites.getProductCodes);

export const ListService: Service = {
  async marks() {
    const [favourites, listed] = await Promise.all([
      fetchFavouriteCodes(),
      get<Codes>(listPath('/productCodes'), myList.getMyListProductCodes),
    ]);
    return { favourites: codesOf(favourites), listed: codesOf(listed) };
  },
  async like(...products) {
    const hasShopperChanged = rememberShopperNow();
    for (const product of products) {
      if (hasShopperChanged()) break;
      const body = { productId: listedCodeOf(product), appId: ConfigHelper.getAppId() };
      await CommerceClient.post(customerPath('wishlist/current/addProduct'), body, undefined, {
        apiName: favourites.addProductToFavourites,
      });
    }
  },
  async unlike(product) {
    const path = customerPath('wishlist/current/removeProduct');
    const options = { apiName: favourites.removeProductFromFavourites, isRepeatable: true };
    await ignoreIfGone(CommerceClient.delete(path, { productId: listedCodeOf(product) }, options));
  },

  async lists(currentPage) {
    const answer = await get<{ wishList?: ListRecord[] }>(listPath(), myList.fetchMyWishList, {
      currentPage,
    });
    return toListingPage((answer.wishList ?? []).map(toSavedList), answer);
  },
  async listsFor(product) {
    const params = { fields: 'BASIC', productCode: listedCodeOf(product), accessToken: await getToken() };
    const { wishList = [] } = await get<{ wishList?: ListRecord[] }>(
      listPath('/names'),
      myList.getMyListNames,
      params,
    );
    return wishList.map(toSavedList);
  },
  async open(guid) {
    const answer = await get<Codes & { shareURL?: string }>(
      listPath('/products'),
      myList.getProductCodeForMyList,
      { fields: 'DEFAULT', guid, access_token: await getToken() },
    );
    return { guid, name: '', shareUrl: answer.shareURL, productIds: idsOf(answer) };
  },
  async openFavourites() {
    return { guid: '', name: FAVOURITES_NAME, productIds: idsOf(await fetchFavouriteCodes()) };
  },
  async openShared(guid) {
    const answer = await get<Codes & { wishlistName?: string }>(
      sharedListPath(),
      myList.getProductCodesForSharedList,
      { fields: 'DEFAULT', guid, access_token: await getToken() },
    );
    return { guid, name: answer.wishlistName ?? '', productIds: idsOf(answer) };
  },

  async add(products, { guid = '', listName, isNew = false }) {
    const hasShopperChanged = rememberShopperNow();
    for (const [at, product] of products.entries()) {
      if (hasShopperChanged()) break;
      const body = { productcode: listedCodeOf(product), listName, isNew: isNew && at === 0 };
      const apiName = myList.addProductToMyList;
      await requireSuccess(CommerceClient.post(listPath('/products'), body, undefined, { apiName }));
    }
    return { guid: isNew ? await findGuid(listName, products[0]) : guid };
  },
  async remove(product, guid) {
    const params = { guid, productcode: listedCodeOf(product), accessToken: await getToken() };
    const options = { apiName: myList.removeProductFromMyList, isRepeatable: true };
    await ignoreIfGone(requireSuccess(CommerceClient.delete(listPath('/products'), params, options)));
  },
  create: (name) =>
    requireSuccess(CommerceClient.post(listPath(), { name }, undefined, { apiName: myList.createNewList })),
  async rename(guid, newName) {
    const apiName = myList.renameMyList;
    await requireSuccess(CommerceClient.patch(listPath(), { newName, guid }, { apiName }));
  },
  async delete(guid) {
    const params = { guid, access_token: await getToken() };
    const options = { apiName: myList.deleteMyList, isRepeatable: true };
    await ignoreIfGone(requireSuccess(CommerceClient.delete(listPath(), params, options)));
  },
  async copyShared(sharedListGUID, listname) {
    const apiName = myList.moveAllProductsToList;
    const body = { sharedListGUID, listname };
    await requireSuccess(CommerceClient.post(sharedListPath('/copy'), body, undefined, { apiName }));
  },
};
