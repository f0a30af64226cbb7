import type { Expected } from '@/api/ApiClient';
import { CommerceClient } from '@/api/CommerceClient';
import type { UserBasePathParams } from '@/api/CommonService';
import { callNames } from '@/api/callNames';
import { ANONYMOUS } from '@/features/session/AuthConstants';
import { ObjectMapper } from '@/models/ObjectMapper';
import { Cart } from '../models/Cart.hybris';
import type { CartIds } from '../state/CartRequests';

type Fields = Record<string, unknown>;
type CartPath = UserBasePathParams & CartIds;

export interface CartCall {
  pathParams: CartPath;
  params?: Fields;
  data?: Fields;
  headers?: Record<string, string>;
}

const { carts: names } = callNames;

const cartsPath = ({ siteId, language, userId }: CartPath): string =>
  `v2/${siteId}/${language}/users/${userId}/carts`;

/** A guest's cart is found by its guid, a shopper's by its code. The other one is sent too. */
export function cartPath(path: CartPath): string {
  const { userId, cartId, guid } = path;
  const id = userId === ANONYMOUS ? guid || cartId : cartId || guid;
  return `${cartsPath(path)}/${encodeURIComponent(id ?? '')}`;
}

const withGuid = ({ pathParams: { guid }, params }: CartCall): Fields => ({
  ...params,
  ...(guid && { guid }),
});

const callOfCart =
  (method: 'get' | 'post' | 'put' | 'delete') =>
  <Answer = unknown>(
    request: CartCall,
    path: string,
    apiName: string,
    expects: Expected = 'record',
    isRepeatable = false,
  ): Promise<Answer> => {
    const { pathParams, data, headers } = request;
    const url = cartPath(pathParams) + path;
    return CommerceClient.request<Answer>(
      { method, url, data, headers, params: withGuid(request) },
      { apiName, expects, isRepeatable },
    );
  };

export const getOfCart = callOfCart('get');
export const postToCart = callOfCart('post');
export const deleteOfCart = callOfCart('delete');
const putToCart = callOfCart('put');

const CART: Expected = ['code'];

const toCart = (body: unknown): Cart => ObjectMapper.deserialize(Cart, body);

export const CartRepository = {
  createCart: async ({ pathParams, params }: CartCall): Promise<Cart> =>
    toCart(
      await CommerceClient.post(cartsPath(pathParams), {}, params, {
        apiName: names.createCart,
        expects: CART,
      }),
    ),
  mergeCart: async ({ pathParams, data }: CartCall): Promise<Cart> =>
    toCart(
      await CommerceClient.post(cartsPath(pathParams), data, undefined, {
        apiName: names.mergeCart,
        expects: CART,
      }),
    ),
  getCart: async (request: CartCall): Promise<Cart> =>
    toCart(await getOfCart(request, '', names.getCart, CART)),

  addToCart: (request: CartCall) =>
    postToCart<{ totalQuantity: number }>(request, '/entries', names.addToCart, ['totalQuantity']),
  addMultipleProducts: (request: CartCall) =>
    postToCart<{ statusCode: string }>(request, '/addProductsToCart', names.addMultipleProducts, [
      'statusCode',
    ]),
  updateProductQty: (request: CartCall, entryNumber: number) =>
    putToCart(request, `/entries/${entryNumber}`, names.updateProductQty, 'nothing'),
  deleteProductFromCart: (request: CartCall, entryNumber: number) =>
    deleteOfCart(request, `/entries/${entryNumber}`, names.deleteProductFromCart, 'nothing'),
  oosRemoveEntryRequest: (request: CartCall) =>
    postToCart(request, '/removeentries', names.oosRemoveEntryRequest, 'nothing'),

  getShippingDetails: (request: CartCall) =>
    getOfCart<object>(request, '/shippingdetails', names.getShippingDetails, ['cart']),
  getInternationalShippableData: (request: CartCall) =>
    getOfCart<object>(request, '/internationalshippable', names.getInternationalShippableData),
  getOvantiPoints: (request: CartCall) => getOfCart<object>(request, '/ovantipoints', names.getOvantiPoints),
};
