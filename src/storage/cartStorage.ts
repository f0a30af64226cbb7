import { ConfigHelper } from '@/config/ConfigHelper';
import { LocaleService } from '@/i18n/LocaleService';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import { Logger } from '@/utils/Logger';
import { LocalStorage } from './LocalStorage';
import { LocalStorageKeys as Keys } from './LocalStorageKeys';
import { SharedStorage } from './SharedStorage';
import { SharedStorageKeys } from './SharedStorageKeys';
import { isLoggedInUser } from './tokenStorage';

const shopperKeys = { code: Keys.REGISTER_CART_CODE, guid: Keys.REGISTER_CART_GUID };
const guestKeys = { code: Keys.GUEST_CART_CODE, guid: Keys.GUEST_CART_GUID };

const removeKeys = async (keys: { code: string; guid: string }): Promise<void> => {
  await LocalStorage.remove(keys.code);
  await LocalStorage.remove(keys.guid);
};

export const removeGuestCartFromLocalStorage = (): Promise<void> => removeKeys(guestKeys);

export async function saveCartToLocalStorage(
  code: string,
  guid: string,
  isRegistered: boolean,
): Promise<void> {
  const keys = isRegistered ? shopperKeys : guestKeys;
  await LocalStorage.set(keys.guid, guid);
  await LocalStorage.set(keys.code, code);
}

/** The host app on Android keeps a guest's cart apart. */
const sharedGuidKey = (isRegistered: boolean): string =>
  PlatformUtils.isAndroid() && !isRegistered
    ? SharedStorageKeys.ANDROID_GUEST_CARTID
    : SharedStorageKeys.CART_GUID;

/** Only the Gulf's shops share one basket. */
async function shareCartWithHost(code: string, guid: string, isRegistered: boolean): Promise<void> {
  if (!LocaleService.current().isRegionGCC) return;
  await SharedStorage.set(sharedGuidKey(isRegistered), guid);
  await SharedStorage.set(SharedStorageKeys.CART_CODE, code);
}

export async function saveAndShareCart(code: string, guid: string): Promise<void> {
  const isRegistered = await isLoggedInUser();
  await saveCartToLocalStorage(code, guid, isRegistered);
  if (ConfigHelper.isSupportUniversalBasket) await shareCartWithHost(code, guid, isRegistered);
}

export async function clearCart(isRegistered: boolean): Promise<void> {
  if (!isHybris) Logger.info('clearCart');
  if (ConfigHelper.isSupportUniversalBasket) {
    await SharedStorage.remove(SharedStorageKeys.CART_CODE);
    await SharedStorage.remove(sharedGuidKey(isRegistered));
  }
  await removeKeys(isRegistered ? shopperKeys : guestKeys);
}
