import { ApiClientError } from '@/api/ApiClientError';
import { I18nService } from '@/i18n/I18nService';
import { callAndStore } from '../broadleaf/callAndStore';
import { getCurrentCart } from '../broadleaf/cartInStore';
import { findBasketId } from '../currentCart';
import type { CartChanges } from './CartServiceTypes';
import { changeCart } from './changeCart';

const filterIdsInCart = (ids: readonly string[]): string[] =>
  (getCurrentCart()?.cartItems ?? []).flatMap(({ id }) => (ids.includes(id) ? id : []));

/** A step of `changeCart`. */
export async function sendRemoval(itemIds: readonly string[]): Promise<void> {
  const ids = filterIdsInCart(itemIds);
  if (ids.length === 0) return;
  const cartId = await findBasketId();
  try {
    if (ids.length === 1) await callAndStore.deleteCartItem(cartId, ids[0]);
    else await callAndStore.removeBulkCartItems(cartId, ids);
  } catch (error) {
    // Another phone may have removed some of the lines.
    if (filterIdsInCart(ids).length === ids.length) throw error;
    await sendRemoval(ids);
  }
}

export const cartChanges: CartChanges = {
  async setQuantity({ cartItemID: itemId }, quantity) {
    await changeCart({
      async send() {
        try {
          await callAndStore.updateCartItem(await findBasketId(), { itemId, quantity });
        } catch (error) {
          throw filterIdsInCart([itemId]).length > 0
            ? error
            : new ApiClientError(I18nService.t('checkOut:lineMissing'));
        }
      },
    });
  },
  remove: (lines) =>
    changeCart({
      send: () => sendRemoval(lines.map(({ cartItemID }) => cartItemID)),
    }),
};
