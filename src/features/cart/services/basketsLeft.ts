import { LocaleService } from '@/i18n/LocaleService';
import { removeGuestCartFromLocalStorage, saveCartToLocalStorage } from '@/storage/cartStorage';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { type SavedCart, savedGuestCart } from './savedCarts';

const keyHere = (): string => `${LocalStorageKeys.GUEST_CART_LEFT}_${LocaleService.current().country}`;

/** A guest's baskets in other countries. Each exists only in its own country. */
export const basketsLeft = {
  async leave(): Promise<void> {
    const cart = await savedGuestCart();
    if (!cart) return;
    await LocalStorage.set(keyHere(), cart);
    await removeGuestCartFromLocalStorage();
  },
  async takeUp(): Promise<SavedCart | undefined> {
    const cart = await LocalStorage.get<SavedCart>(keyHere());
    if (!cart) return undefined;
    await saveCartToLocalStorage(cart.code, cart.guid, false);
    await LocalStorage.remove(keyHere());
    return cart;
  },
};
