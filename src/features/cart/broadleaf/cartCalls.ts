import { ApiClientError } from '@/api/ApiClientError';
import { CART_ERROR } from '@/api/HttpConstants';
import { StoreProviderService } from '@/store/StoreProviderService';
import { ProductType } from '@/utils/constants/catalogue';
import { flagOf } from '@/utils/flagOf';
import { collapseRetailMediaAds } from '../state/collapseRetailMediaAds';
import { type AddItemRequest, BLCartRepository, type CreateCartRequest } from './BLCartRepository';
import type { BroadleafCart } from './BroadleafCart';
import type { CartOptions } from './cartCaller';
import { paidCart, storeCartFrom, storedCart } from './keepCart';
import { reported } from './reportFailure';

const isStale = (error: unknown): boolean =>
  error instanceof ApiClientError &&
  (error.details.original as { type?: string } | undefined)?.type === CART_ERROR.STALE_CART_ERROR;

/**
 * Makes a change to the cart's current version. If another phone has changed the cart meanwhile, the cart is reloaded
 * and the change tried once more.
 */
export async function changeLatest<Answer>(
  cartId: string,
  step: (options: CartOptions) => Promise<Answer>,
  options: CartOptions = {},
  ahead = 0,
): Promise<Answer> {
  const held = [storedCart(), paidCart()].find((cart) => cart?.id === cartId);
  const known = held ? Math.max(held.version, options.version ?? 0) : options.version;
  try {
    return await step({ ...options, version: known === undefined ? known : known + ahead });
  } catch (error) {
    if (!isStale(error)) throw error;
  }
  const latest = await storeCartFrom(BLCartRepository.getCartById(cartId));
  return step({ ...options, version: latest.version + ahead });
}

/** The warranties and care plans of an item, one for each piece. Gifts follow by themselves. */
function coversFor(itemId: string, quantity: number): AddItemRequest['dependentCartItems'] {
  const item = storedCart()?.cartItems?.find(({ id }) => id === itemId);
  if (item?.internalAttributes?.productType === ProductType.BUNDLE) return undefined;
  return item?.dependentCartItems
    ?.filter(({ internalAttributes }) => !flagOf(internalAttributes?.IS_FREE_GIFT_ITEM))
    .map(({ sku, dependentItemDetails }) => ({
      sku,
      quantity,
      itemChoiceKey: dependentItemDetails?.itemChoiceKey,
    }));
}

function checkId(cartId: string): void {
  if (!cartId) throw new ApiClientError();
}

const collapseAds = (): void => {
  StoreProviderService.getStore().dispatch(collapseRetailMediaAds());
};

/**
 * Loads and changes the basket. Failures are reported under the call's name. These calls run inside the queue of cart
 * changes, so they must never wait for it.
 */
export const cartCalls = reported({
  async getCart(cartId: string, options?: CartOptions): Promise<BroadleafCart> {
    checkId(cartId);
    return storeCartFrom(BLCartRepository.getCartById(cartId, options));
  },

  async createCart(request: CreateCartRequest): Promise<BroadleafCart> {
    const cart = await storeCartFrom(BLCartRepository.createCart(request));
    if (request.addItemRequest) collapseAds();
    return cart;
  },
  addItemToCart: (cartId: string, item: AddItemRequest): Promise<BroadleafCart> =>
    changeLatest(cartId, async (current) => {
      const cart = await storeCartFrom(BLCartRepository.addItemToCart(cartId, item, current));
      collapseAds();
      return cart;
    }),
  addManyItemToCart: (cartId: string, items: AddItemRequest[]): Promise<{ cart: BroadleafCart }> =>
    changeLatest(cartId, async (current) => {
      const answer = BLCartRepository.addManyItemsToCart(cartId, items, current);
      await storeCartFrom(answer.then(({ cart }) => cart));
      return answer;
    }),
  updateCartItem: (
    cartId: string,
    { itemId, quantity }: { itemId: string; quantity: number },
  ): Promise<BroadleafCart> =>
    changeLatest(cartId, (current) =>
      storeCartFrom(
        BLCartRepository.updateCartItem(
          cartId,
          itemId,
          { quantity, dependentCartItems: coversFor(itemId, quantity) },
          current,
        ),
      ),
    ),
  deleteCartItem: (cartId: string, itemId: string): Promise<BroadleafCart> =>
    changeLatest(cartId, (current) =>
      storeCartFrom(BLCartRepository.deleteCartItem(cartId, itemId, current)),
    ),
  removeBulkCartItems: (cartId: string, itemIds: string[]): Promise<BroadleafCart> =>
    changeLatest(cartId, (current) =>
      storeCartFrom(BLCartRepository.removeBulkCartItems(cartId, itemIds, current)),
    ),

  /** The guest's cart becomes the signed-in shopper's. */
  transferCart: async (cartId: string): Promise<BroadleafCart | undefined> =>
    cartId ? storeCartFrom(BLCartRepository.transferCart(cartId)) : undefined,

  /** The signed-in shopper's open cart, if there is one. */
  resolveCart: (): Promise<BroadleafCart | undefined> => storeCartFrom(BLCartRepository.resolveCart()),
  getShippingDetails: BLCartRepository.getShippingDetails,
});
