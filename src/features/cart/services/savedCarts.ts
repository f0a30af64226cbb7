import { isHybris } from '@/root';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys as Keys } from '@/storage/LocalStorageKeys';
import { shopperNow } from '@/store/shopperNow';

export interface SavedCart {
  code: string;
  guid: string;
}

async function readSavedCart(codeKey: string, guidKey: string): Promise<SavedCart | undefined> {
  const [code, guid] = await Promise.all(
    [codeKey, guidKey].map(async (key) => (await LocalStorage.get<string>(key)) ?? ''),
  );
  if (!code && !guid) return undefined;
  // Broadleaf has one id. Earlier releases saved it under either key.
  return isHybris ? { code, guid } : { code: code || guid, guid: guid || code };
}

/** A guest's cart stays until it is merged into the shopper's. */
export const savedGuestCart = (): Promise<SavedCart | undefined> =>
  readSavedCart(Keys.GUEST_CART_CODE, Keys.GUEST_CART_GUID);
export const savedMemberCart = (): Promise<SavedCart | undefined> =>
  readSavedCart(Keys.REGISTER_CART_CODE, Keys.REGISTER_CART_GUID);
/** The saved cart of the current shopper, guest or member. */
export const savedOwnCart = (): Promise<SavedCart | undefined> =>
  shopperNow() ? savedMemberCart() : savedGuestCart();
