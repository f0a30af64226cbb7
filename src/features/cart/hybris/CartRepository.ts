import type { UserBasePathParams } from '@/api/CommonService';
import { HybrisApiNames } from '@/api/HybrisApiNames';
import { HybrisClient } from '@/api/HybrisClient';
import { ANONYMOUS } from '@/features/session/AuthConstants';
import { ObjectMapper } from '@/models/ObjectMapper';
import { Cart } from '../models/Cart.hybris';
import { CartModification, ProductReferenceEntry } from '../models/CartModification';
import type { CartIds } from '../state/CartRequests';

type Fields = Record<string, unknown>;
type CartPath = UserBasePathParams & CartIds;

export interface CartCall {
  pathParams: CartPath;
  params?: Fields;
  data?: Fields;
  headers?: Record<string, string>;
}

const { carts: names } = HybrisApiNames;

const cartsPath = ({ siteId, language, userId }: CartPath): string =>
  `v2/${siteId}/${language}/users/${userId}/carts`;

/** A guest's cart is found by its guid, a shopper's by its code; the other one goes along. */
export function cartPath(path: CartPath): string {
  const { userId, cartId, guid } = path;
  const id = userId === ANONYMOUS ? guid || cartId : cartId || guid;
  return `${cartsPath(path)}/${encodeURIComponent(id ?? '')}`;
}

const withGuid = ({ pathParams: { guid }, params }: CartCall): Fields => ({
  ...params,
  ...(guid && { guid }),
});

export const getOfCart = (request: CartCall, path: string, apiName: string): Promise<unknown> =>
  HybrisClient.instance.get(cartPath(request.pathParams) + path, withGuid(request), { apiName });

export const postToCart = (request: CartCall, path: string, apiName: string): Promise<unknown> =>
  HybrisClient.instance.post(cartPath(request.pathParams) + path, request.data, withGuid(request), {
    apiName,
    headers: request.headers,
  });

export const deleteOfCart = (request: CartCall, path: string, apiName: string): Promise<unknown> =>
  HybrisClient.instance.request(
    {
      method: 'delete',
      url: cartPath(request.pathParams) + path,
      data: request.data,
      params: withGuid(request),
    },
    { apiName },
  );

const asCart = (body: unknown): Cart => ObjectMapper.deserialize(Cart, body);

/** The baskets of the commerce back end. */
export const CartRepository = {
  createCart: async ({ pathParams, params }: CartCall): Promise<Cart> =>
    asCart(
      await HybrisClient.instance.post(cartsPath(pathParams), {}, params, { apiName: names.createCart }),
    ),
  mergeCart: async ({ pathParams, data }: CartCall): Promise<Cart> =>
    asCart(
      await HybrisClient.instance.post(cartsPath(pathParams), data, undefined, { apiName: names.mergeCart }),
    ),
  getCart: async (request: CartCall): Promise<Cart> => asCart(await getOfCart(request, '', names.getCart)),
  async deleteCart(request: CartCall): Promise<void> {
    await HybrisClient.instance.delete(cartPath(request.pathParams), withGuid(request), {
      apiName: names.deleteCart,
    });
  },

  addToCart: async (request: CartCall): Promise<CartModification> =>
    ObjectMapper.deserialize(CartModification, await postToCart(request, '/entries', names.addToCart)),
  addMultipleProducts: async (request: CartCall): Promise<ProductReferenceEntry> =>
    ObjectMapper.deserialize(
      ProductReferenceEntry,
      await postToCart(request, '/addProductsToCart', names.addMultipleProducts),
    ),
  async updateProductQty(request: CartCall, entryNumber: number): Promise<void> {
    await HybrisClient.instance.put(
      `${cartPath(request.pathParams)}/entries/${entryNumber}`,
      request.data,
      withGuid(request),
      { apiName: names.updateProductQty },
    );
  },
  async deleteProductFromCart(request: CartCall, entryNumber: number): Promise<void> {
    await HybrisClient.instance.delete(
      `${cartPath(request.pathParams)}/entries/${entryNumber}`,
      withGuid(request),
      { apiName: names.deleteProductFromCart },
    );
  },
  async oosRemoveEntryRequest(request: CartCall): Promise<void> {
    await postToCart(request, '/removeentries', names.oosRemoveEntryRequest);
  },

  getShippingDetails: (request: CartCall): Promise<unknown> =>
    getOfCart(request, '/shippingdetails', names.getShippingDetails),
  getInternationalShippableData: (request: CartCall): Promise<unknown> =>
    getOfCart(request, '/internationalshippable', names.getInternationalShippableData),
  getOvantiPoints: (request: CartCall): Promise<unknown> =>
    getOfCart(request, '/ovantipoints', names.getOvantiPoints),
};
