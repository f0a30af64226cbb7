import { BLCartClient } from '@/api/broadleaf/clients';
import { callNames } from '@/api/callNames';
import type { BroadleafCart, FulfillmentOption } from './BroadleafCart';
import { type CartOptions, createCartCaller } from './createCartCaller';
import { guestCartToken } from './guestCartToken';

const CARTS = 'api/cart-operations/cart';

const { carts: names } = callNames;
const { call, send } = createCartCaller(BLCartClient, CARTS);

export interface AddItemRequest {
  productId: string;
  sku: string;
  quantity: number;
  variantId?: string;
  /** Warranties and care plans. */
  dependentCartItems?: {
    productId?: string;
    sku: string;
    quantity: number;
    itemChoiceKey?: string;
    itemAttributeChoices?: object;
  }[];
  itemAttributeChoices?: Record<string, string>;
  itemInternalAttributes?: { warehouseCode: string };
}

export interface CreateCartRequest {
  addItemRequest?: AddItemRequest;
  priceCartRequest: { locale: string; currency: string };
  /** Makes a cart for gift cards, beside the basket. */
  type?: 'GIFT_CARD';
  itemInternalAttributes?: { warehouseCode: string };
}

interface FulfillmentRequest {
  cartId: string;
  fulfillmentGroupID: string | number;
  fulfillmentGroupRequest: object;
  options?: CartOptions;
}

const itemPath = (itemId: string): string => `/items/${encodeURIComponent(itemId)}`;

/** The Broadleaf cart service. Every change answers with the whole cart. */
export const BLCartRepository = {
  getCartById: (cartId: string, options?: CartOptions) => call(cartId, { method: 'get' }, options),
  getArticlesFromAbroad: (cartId: string) =>
    call(
      cartId,
      { method: 'get', url: '/international-shippable', expects: 'nothing' },
      undefined,
      names.getInternationalShippableData,
    ),

  createCart: (data: CreateCartRequest) =>
    send<BroadleafCart>({ method: 'post', url: CARTS, data }, names.createCart),
  async getMemberCart(): Promise<BroadleafCart | undefined> {
    const url = `${CARTS}/resolve`;
    const cart = await send<BroadleafCart>({ method: 'get', url, expects: 'record' }, names.getCart);
    return cart.id ? cart : undefined;
  },
  /** The token proves that the shopper may take over the guest's cart. */
  transferCart: async (cartId: string) =>
    call(
      cartId,
      { method: 'post', url: '/transfer' },
      { guestToken: await guestCartToken.get(cartId) },
      names.mergeCart,
    ),

  addItemToCart: (cartId: string, data: AddItemRequest, options?: CartOptions) =>
    call(cartId, { method: 'post', url: '/items', data }, options, names.addToCart),
  addManyItemsToCart: (cartId: string, data: AddItemRequest[], options?: CartOptions) =>
    call<{ cart: BroadleafCart }>(
      cartId,
      { method: 'post', url: '/items/bulk', data, expects: ['cart'] },
      options,
      names.addMultipleProducts,
    ),
  updateCartItem: (cartId: string, itemId: string, data: Partial<AddItemRequest>, options?: CartOptions) =>
    call(cartId, { method: 'patch', url: itemPath(itemId), data }, options, names.updateProductQty),
  deleteCartItem: (cartId: string, itemId: string, options?: CartOptions) =>
    call(cartId, { method: 'delete', url: itemPath(itemId) }, options, names.deleteProductFromCart),
  removeBulkCartItems: (cartId: string, data: string[], options?: CartOptions) =>
    call(cartId, { method: 'post', url: '/items/bulk-remove', data }, options, names.oosRemoveEntryRequest),

  updateFulfillmentGroupInCart: ({
    cartId,
    fulfillmentGroupID,
    fulfillmentGroupRequest: data,
    options,
  }: FulfillmentRequest) =>
    call(
      cartId,
      { method: 'patch', url: `/fulfillment-groups/${encodeURIComponent(fulfillmentGroupID)}`, data },
      options,
      names.changeDeliveryMode,
    ),
  getFulfillmentOptionsForCart: ({ cartId }: { cartId: string }) =>
    call<FulfillmentOption[]>(cartId, { method: 'get', url: '/fulfillment-options', expects: 'list' }),

  getShippingDetails: (cartId: string) =>
    call<{ cart?: BroadleafCart }>(
      cartId,
      { method: 'get', url: '/shipping-details', expects: 'record' },
      undefined,
      names.getShippingDetails,
    ),

  // Facts about all carts of the shop
  getFunnelMessage: () =>
    send<Record<string, unknown>>(
      { method: 'get', url: `${CARTS}/funnel-message`, expects: 'record' },
      names.getCart,
    ),
  getShippingThresholds: () =>
    send<unknown[]>({ method: 'get', url: `${CARTS}/shipping-thresholds`, expects: 'list' }, names.getCart),
  getLiveStockFlag: () =>
    send<{ isSSEActive: boolean }>(
      { method: 'get', url: `${CARTS}/live-stock`, expects: 'record' },
      names.getCart,
    ),
};
