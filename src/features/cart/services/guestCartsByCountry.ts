import { LocaleService } from '@/i18n/LocaleService';
import { removeGuestCartFromLocalStorage, saveCartToLocalStorage } from '@/storage/cartStorage';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { type SavedCart, savedGuestCart } from './savedCarts';

const storageKey = (): string => `${LocalStorageKeys.GUEST_CART_LEFT}_${LocaleService.current().country}`;

/** A guest's baskets in other countries. Each exists only in its own country. */
export const guestCartsByCountry = {
  async moveCurrentAside(): Promise<void> {
    const cart = await savedGuestCart();
    if (!cart) return;
    await LocalStorage.set(storageKey(), cart);
    await removeGuestCartFromLocalStorage();
  },
  async moveCurrentBack(): Promise<SavedCart | undefined> {
    const cart = await LocalStorage.get<SavedCart>(storageKey());
    if (!cart) return undefined;
    await saveCartToLocalStorage(cart.code, cart.guid, false);
    await LocalStorage.remove(storageKey());
    return cart;
  },
};
