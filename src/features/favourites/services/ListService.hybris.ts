import { signInSession } from '@/api/AuthHelper';
import { CommerceClient } from '@/api/CommerceClient';
import { CommonService } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import { ConfigHelper } from '@/config/ConfigHelper';
import { rememberShopperNow } from '@/store/shopperNow';
import { CTLConstants } from '@/utils/constants/catalogue';
import type { Listed } from '../models/Listed';
import type { SavedList } from '../models/SavedList';
import { ignoreIfGone } from './ignoreIfGone';
import type { ListService as Service } from './ListServiceTypes';

interface Outcome {
  success?: boolean;
  errorCode?: string;
}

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

/** Refusals of named lists come with status 200. */
async function requireSuccess(call: Promise<Outcome>): Promise<void> {
  const { success, errorCode } = (await call) ?? {};
  if (!success) throw new Error(errorCode ?? '');
}

const toSavedList = ({ data = [], ...list }: ListRecord): SavedList => {
  const picturesInFormat = (format: string) =>
    data.find(({ imageFormat }) => imageFormat === format)?.imgUrl ?? [];
  return { ...list, pictures: [picturesInFormat('165WX165H')[0] ?? '', ...picturesInFormat('65WX65H')] };
};

/** Finds a new list by its name, because the answer that made it has no id. */
async function findGuid(name: string, product: Listed): Promise<string> {
  const savedLists = await ListService.listsFor(product).catch(() => []);
  return savedLists.find(({ displayName }) => displayName === name.trim())?.guid ?? '';
}

function codesOf({ productCode = [] }: Codes): string[] {
  if (!Array.isArray(productCode)) throw new Error(String(productCode));
  return productCode;
}

const idsOf = (answer: Codes) => codesOf(answer).map((code) => [code]);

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
    for (const { code } of products) {
      if (hasShopperChanged()) break;
      const body = { productId: code, appId: ConfigHelper.getAppId() };
      await CommerceClient.post(customerPath('wishlist/current/addProduct'), body, undefined, {
        apiName: favourites.addProductToFavourites,
      });
    }
  },
  async unlike({ code }) {
    const path = customerPath('wishlist/current/removeProduct');
    const options = { apiName: favourites.removeProductFromFavourites, isRepeatable: true };
    await ignoreIfGone(CommerceClient.delete(path, { productId: code }, options));
  },

  async lists(currentPage) {
    const { wishList = [], pagination } = await get<{
      wishList?: ListRecord[];
      pagination?: { totalResults?: number };
    }>(listPath(), myList.fetchMyWishList, { currentPage });
    return { lists: wishList.map(toSavedList), total: pagination?.totalResults ?? wishList.length };
  },
  async listsFor({ code }) {
    const params = { fields: 'BASIC', productCode: code, accessToken: await getToken() };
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
    return { guid: '', name: CTLConstants.myFavourite, productIds: idsOf(await fetchFavouriteCodes()) };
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
    for (const [at, { code }] of products.entries()) {
      if (hasShopperChanged()) break;
      const body = { productcode: code, listName, isNew: isNew && at === 0 };
      const call = CommerceClient.post<Outcome>(listPath('/products'), body, undefined, {
        apiName: myList.addProductToMyList,
      });
      await requireSuccess(call);
    }
    return { guid: isNew ? await findGuid(listName, products[0]) : guid };
  },
  async remove({ code }: Listed, guid) {
    const params = { guid, productcode: code, accessToken: await getToken() };
    const options = { apiName: myList.removeProductFromMyList, isRepeatable: true };
    await ignoreIfGone(
      requireSuccess(CommerceClient.delete<Outcome>(listPath('/products'), params, options)),
    );
  },
  create: (name) =>
    requireSuccess(
      CommerceClient.post<Outcome>(listPath(), { name }, undefined, { apiName: myList.createNewList }),
    ),
  async rename(guid, newName) {
    const apiName = myList.renameMyList;
    await requireSuccess(
      CommerceClient.patch<Outcome>(listPath(), { newName, guid }, undefined, { apiName }),
    );
  },
  async delete(guid) {
    const params = { guid, access_token: await getToken() };
    const options = { apiName: myList.deleteMyList, isRepeatable: true };
    await ignoreIfGone(requireSuccess(CommerceClient.delete<Outcome>(listPath(), params, options)));
  },
  async copyShared(sharedListGUID, listname) {
    const apiName = myList.moveAllProductsToList;
    const body = { sharedListGUID, listname };
    await requireSuccess(CommerceClient.post<Outcome>(sharedListPath('/copy'), body, undefined, { apiName }));
  },
};
