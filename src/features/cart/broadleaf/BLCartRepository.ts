import { BLCartClient } from '@/api/broadleaf/clients';
import { callNames } from '@/api/callNames';
import { ConfigHelper } from '@/config/ConfigHelper';
import { PerfAPIBreakPoints } from '@/utils/performance/breakPoints';
import { timed } from '@/utils/performance/timed';
import { isClosed } from '../currentCart';
import { isReadCartMissing } from '../missingCart';
import type { BroadleafCart, FulfillmentOption } from './BroadleafCart';
import { type CartOptions, createCartCaller } from './createCartCaller';
import { guestCartToken } from './guestCartToken';

const CARTS = 'api/cart-operations/cart';

const { carts: names } = callNames;
const { call, change, send } = createCartCaller(BLCartClient, CARTS);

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
  /** Makes a cart for gift cards, beside the basket. */
  type?: 'GIFT_CARD';
  itemInternalAttributes?: { warehouseCode: string };
}

const itemPath = (itemId: string): string => `/items/${encodeURIComponent(itemId)}`;

/** What a transfer needs: the token proves that the member may take over the guest's cart. Nothing if that is gone. */
async function readGuestCart(cartId: string): Promise<CartOptions | undefined> {
  try {
    const guestToken = await guestCartToken.getOrRenew(cartId);
    const cart = await call(cartId, { method: 'get' }, { guestToken });
    return isClosed(cart) ? undefined : { guestToken, version: cart.version };
  } catch (error) {
    if (isReadCartMissing(error)) return undefined;
    throw error;
  }
}

/** The Broadleaf cart service. Changes answer with the whole cart, except those of a line. */
export const BLCartRepository = {
  getCartById: (cartId: string, options?: CartOptions) => call(cartId, { method: 'get' }, options),
  getArticlesFromAbroad: (cartId: string) =>
    call(
      cartId,
      { method: 'get', url: '/international-shippable', expects: 'nothing' },
      undefined,
      names.getInternationalShippableData,
    ),

  createCart(request: CreateCartRequest = {}): Promise<BroadleafCart> {
    const priceCartRequest = {
      locale: ConfigHelper.getHeaderLocale(),
      currency: ConfigHelper.getISOCurrencyCode(),
    };
    return send({ method: 'post', url: CARTS, data: { ...request, priceCartRequest } }, names.createCart);
  },
  async getMemberCart(): Promise<BroadleafCart | undefined> {
    const cart = await send<BroadleafCart>(
      { method: 'get', url: `${CARTS}/resolve`, expects: 'record', mayBeNone: 'missing' },
      names.getCart,
    );
    return cart.id ? cart : undefined;
  },
  /** Gives a guest's cart to the member. Resolves with nothing if it no longer exists. */
  async transferCart(cartId: string): Promise<BroadleafCart | undefined> {
    const guestCart = await readGuestCart(cartId);
    return guestCart && call(cartId, { method: 'post', url: '/transfer' }, guestCart, names.mergeCart);
  },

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
    change(cartId, { method: 'patch', url: itemPath(itemId), data }, options, names.updateProductQty),
  deleteCartItem: (cartId: string, itemId: string, options?: CartOptions) =>
    change(cartId, { method: 'delete', url: itemPath(itemId) }, options, names.deleteProductFromCart),
  removeBulkCartItems: (cartId: string, data: string[], options?: CartOptions) =>
    change(cartId, { method: 'post', url: '/items/bulk-remove', data }, options, names.oosRemoveEntryRequest),

  updateFulfillmentGroup: (cartId: string, groupId: string | number, data: object, options: CartOptions) =>
    call(
      cartId,
      { method: 'patch', url: `/fulfillment-groups/${encodeURIComponent(groupId)}`, data },
      options,
      names.changeDeliveryMode,
    ),
  getFulfillmentOptions: (cartId: string) =>
    call<FulfillmentOption[]>(cartId, { method: 'get', url: '/fulfillment-options', expects: 'list' }),

  /** Opens the checkout: the back end checks the cart. */
  getShippingDetails: (cartId: string) =>
    timed(PerfAPIBreakPoints.API_GET_SHIPPING_DETAILS, () =>
      call<{ cart?: BroadleafCart }>(
        cartId,
        { method: 'get', url: '/shipping-details', expects: 'record' },
        undefined,
        names.getShippingDetails,
      ),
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
    send<{ isSSEActive: unknown }>(
      { method: 'get', url: `${CARTS}/live-stock`, expects: 'record' },
      names.getCart,
    ),
};
