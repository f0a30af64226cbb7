import { ConfigHelper } from '@/config/ConfigHelper';
import { StorageService } from '@/storage/StorageService';
import { StoreProviderService } from '@/store/StoreProviderService';
import { InventoryType, ProductType } from '@/utils/AppConstants';
import type { Cart } from '../models/Cart.broadleaf';
import type { Entries } from '../models/Entries';
import { CartUtils } from '../services/CartUtils';
import { CartActions } from '../state/CartActions';
import type { BroadleafCart, CartItem, FulfillmentGroup, FulfillmentItem } from './BroadleafCart';
import { getCartAlert, setCartAlert } from './cartAlerts';
import type { CartOptions } from './cartCaller';
import { getEntries, getOosEntries, getProduct } from './cartEntries';
import * as savings from './cartSavings';
import { convertBLCartToCart, getOrderTotal, getTotalCount } from './convertBLCartToCart';
import { getAddtoBasketError } from './getAddtoBasketError';
import { guestCartToken } from './guestCartToken';
import { heldCart } from './keepCart';

interface TokenRequest {
  cartId: string;
  options?: CartOptions;
}

interface Order {
  fulfillment?: { fulfillmentID?: string; fulfillmentOption?: { name?: string } }[];
}

const dependentItems = ({ internalAttributes, product }: Entries): CartItem[] =>
  internalAttributes.productType === ProductType.BUNDLE
    ? ((product?.dependentCartItems ?? []) as CartItem[])
    : [];

/** The line that a piece of a delivery stands for; of a bundle the part that it is. */
const lineOf = ({ entries }: Cart, { cartItemId }: FulfillmentItem): (Entries | CartItem)[] => {
  const line = entries.find(({ cartItemID }) => cartItemID === cartItemId);
  return line ? [line] : entries.flatMap(dependentItems).filter(({ id }) => id === cartItemId);
};

const isCart = (cart: Cart | BroadleafCart): cart is Cart => 'entries' in cart;

/** What the Broadleaf root's screens ask about carts. */
export const BLCartUtils = {
  ...savings,
  convertBLCartToCart,
  getEntries,
  getOosEntries,
  getProduct,
  getOrderTotal,
  getTotalCount,
  getAddtoBasketError,
  getCartError: CartUtils.getCartError,
  setCartAlert,
  getCartAlert: async () => getCartAlert(heldCart()?.id ?? ''),

  async getGuestToken({ cartId, options }: TokenRequest, forceNew = false): Promise<string> {
    if (forceNew) await guestCartToken.renew(cartId, options?.version);
    return guestCartToken.of(cartId, options?.version);
  },
  getGuestCartToken: ({ id, version }: BroadleafCart, _isNewCart = false): Promise<string> =>
    guestCartToken.of(id, version),
  clearGuestCartToken: guestCartToken.forget,
  getSavedCartId: async (isRegistered: boolean): Promise<string> =>
    (await (isRegistered ? CartUtils.getUserCartId() : CartUtils.getGuestCartId()))?.guid ?? '',
  /** After an order nothing of its cart may come back, whoever placed it. */
  async clearCart(_isRegistered = true): Promise<void> {
    await StorageService.clearCart(true);
    await StorageService.clearCart(false);
    StoreProviderService.getStore().dispatch(CartActions.clearCart());
  },

  getNonVirtualFulfillmentGroup: ({ fulfillmentGroups = [] }: BroadleafCart): FulfillmentGroup | undefined =>
    fulfillmentGroups.find(({ type }) => type !== InventoryType.VIRTUAL),
  /** What travels that way; with the flag only what a store sends. */
  getProductsByType: (
    groups: readonly FulfillmentGroup[] | undefined,
    cart: Cart,
    type: string,
    isFromStore: boolean,
  ): (Entries | CartItem)[] =>
    (groups ?? [])
      .filter((group) => group.type === type)
      .flatMap(({ fulfillmentItems = [] }) => fulfillmentItems)
      .filter(({ internalAttributes }) => (internalAttributes?.isFFSEnabled === true) === isFromStore)
      .flatMap((item) => lineOf(cart, item)),
  /** What vendors send themselves: lines, or the service's own items on the page after an order. */
  getDropshipItemsInfo: (
    groups: readonly FulfillmentGroup[] | undefined,
    cart: Cart | BroadleafCart,
    _pageName = '',
  ): (Entries | CartItem)[] =>
    (groups ?? [])
      .filter(({ type }) => type.includes('DROPSHIP-'))
      .flatMap(({ fulfillmentItems = [] }) => fulfillmentItems)
      .flatMap((item) =>
        isCart(cart) ? lineOf(cart, item) : (cart.cartItems ?? []).filter(({ id }) => id === item.cartItemId),
      ),
  isFodelOrder: ({ fulfillment = [] }: Order): boolean =>
    ConfigHelper.isFodelEnabled() &&
    fulfillment.some(
      ({ fulfillmentID, fulfillmentOption }) =>
        Boolean(fulfillmentID) && fulfillmentOption?.name?.trim().toLowerCase() === 'collection point',
    ),
};
