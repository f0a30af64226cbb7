import type { ApiErrorDetails } from '@/api/ApiClientError';
import { HybrisErrorTypes } from '@/api/ApiConstants';
import { ConfigHelper } from '@/config/ConfigHelper';
import { I18nService } from '@/i18n/I18nService';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys as Keys } from '@/storage/LocalStorageKeys';
import { orderedCarts } from './orderedCarts';

export interface SavedCart {
  code: string;
  guid: string;
}

async function savedUnder(codeKey: string, guidKey: string): Promise<SavedCart | undefined> {
  const [code, guid] = await Promise.all([
    LocalStorage.get<string>(codeKey),
    LocalStorage.get<string>(guidKey),
  ]);
  return code || guid ? { code: code ?? '', guid: guid ?? '' } : undefined;
}

/** A guest's cart stays until it is merged into the shopper's. */
export const getGuestCartId = (): Promise<SavedCart | undefined> =>
  savedUnder(Keys.GUEST_CART_CODE, Keys.GUEST_CART_GUID);
/**
 * Not merged while an order of it may still arrive: the goods would be in the shopper's cart as well. Nor while an order
 * of the shopper's own cart may: the goods would be bought along.
 */
export async function guestCartToMerge(): Promise<SavedCart | undefined> {
  const guests = await getGuestCartId();
  const isHeld = guests && ((await orderedCarts.isHeld(guests.code)) || (await orderedCarts.isAnyHeld()));
  return isHeld ? undefined : guests;
}
export const getUserCartId = (): Promise<SavedCart | undefined> =>
  savedUnder(Keys.REGISTER_CART_CODE, Keys.REGISTER_CART_GUID);

const LIMIT_REACHED = 'product.threshold.error.msg';

/** The reason why the cart did not change, as shoppers read it, with the product's limit where it is known. */
export function refusalText(details: ApiErrorDetails | null | undefined, threshold?: number): string {
  const { errors, errorType, message = '' } = details ?? {};
  const [{ type, message: code = message } = {}] = errors ?? [];
  if ((errorType ?? type) === 'CommerceCartModificationError') {
    if (code === 'cart.threshold.breach') return I18nService.t('checkOut:cartThresholdMessage');
    const ownReason = code !== LIMIT_REACHED && ConfigHelper.getApiErrorMessagesByError(code);
    if (ownReason) return ownReason;
    return threshold
      ? I18nService.t('checkOut:cartModificationError', { threshold })
      : ConfigHelper.getApiErrorMessagesByError(LIMIT_REACHED);
  }
  const key =
    (errorType ?? type) === HybrisErrorTypes.InsufficientStockError ? 'InsufficientStockError' : code;
  return (
    ConfigHelper.getApiErrorMessagesByError(key) || message || I18nService.t('discovery:failedToAddCart')
  );
}
