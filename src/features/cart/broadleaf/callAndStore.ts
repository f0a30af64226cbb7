import { ApiClientError } from '@/api/ApiClientError';
import { ProductType } from '@/utils/constants/catalogue';
import { flagOf } from '@/utils/flagOf';
import { type AddItemRequest, BLCartRepository, type CreateCartRequest } from './BLCartRepository';
import type { BroadleafCart } from './BroadleafCart';
import { getCurrentCart, storeCartFrom } from './cartInStore';
import { changeLatestVersion } from './changeLatestVersion';
import type { CartOptions } from './createCartCaller';
import { withFailureReports } from './reportIfFails';

/** The warranties and care plans of an item, one for each piece. Gifts follow by themselves. */
function buildCoverUpdates(itemId: string, quantity: number): AddItemRequest['dependentCartItems'] {
  const item = getCurrentCart()?.cartItems?.find(({ id }) => id === itemId);
  if (item?.internalAttributes?.productType === ProductType.BUNDLE) return undefined;
  return item?.dependentCartItems
    ?.filter(({ internalAttributes }) => !flagOf(internalAttributes?.IS_FREE_GIFT_ITEM))
    .map(({ sku, dependentItemDetails }) => ({
      sku,
      quantity,
      itemChoiceKey: dependentItemDetails?.itemChoiceKey,
    }));
}

const changeAndStore = (
  cartId: string,
  change: (current: CartOptions) => Promise<BroadleafCart>,
): Promise<BroadleafCart> => changeLatestVersion(cartId, (current) => storeCartFrom(change(current)));

/**
 * Loads and changes the basket. Failures are reported under the call's name. These calls run inside the queue of cart
 * changes, so they must never wait for it.
 */
export const callAndStore = withFailureReports({
  async getCart(cartId: string, options?: CartOptions): Promise<BroadleafCart> {
    if (!cartId) throw new ApiClientError();
    return storeCartFrom(BLCartRepository.getCartById(cartId, options));
  },

  createCart: (request?: CreateCartRequest) => storeCartFrom(BLCartRepository.createCart(request)),
  addItemToCart: (cartId: string, item: AddItemRequest) =>
    changeAndStore(cartId, (current) => BLCartRepository.addItemToCart(cartId, item, current)),
  addManyItemToCart: (cartId: string, items: AddItemRequest[]) =>
    changeAndStore(
      cartId,
      async (current) => (await BLCartRepository.addManyItemsToCart(cartId, items, current)).cart,
    ),
  updateCartItem: (cartId: string, { itemId, quantity }: { itemId: string; quantity: number }) =>
    changeAndStore(cartId, (current) => {
      const dependentCartItems = buildCoverUpdates(itemId, quantity);
      return BLCartRepository.updateCartItem(cartId, itemId, { quantity, dependentCartItems }, current);
    }),
  deleteCartItem: (cartId: string, itemId: string) =>
    changeAndStore(cartId, (current) => BLCartRepository.deleteCartItem(cartId, itemId, current)),
  removeBulkCartItems: (cartId: string, itemIds: string[]) =>
    changeAndStore(cartId, (current) => BLCartRepository.removeBulkCartItems(cartId, itemIds, current)),

  transferCart: (cartId: string) => storeCartFrom(BLCartRepository.transferCart(cartId)),
  /** Asks for the member's open cart. `chooseCart` may prefer another one. */
  resolveCart: (
    chooseCart: (cart?: BroadleafCart) => Promise<BroadleafCart | undefined>,
  ): Promise<BroadleafCart | undefined> => storeCartFrom(BLCartRepository.getMemberCart().then(chooseCart)),
});
