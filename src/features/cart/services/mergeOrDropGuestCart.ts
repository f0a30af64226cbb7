import { AlertHelper } from '@/components/notice/AlertHelper';
import { I18nService } from '@/i18n/I18nService';
import { removeGuestCartFromLocalStorage } from '@/storage/cartStorage';
import { shopperNow } from '@/store/shopperNow';
import { CartService } from './CartService';
import { guestCartToMerge } from './savedCarts';

/** Tells whether the guest's cart has yet to be merged after the sign-in. */
export const isMergeDue = async (): Promise<boolean> =>
  shopperNow() !== '' && Boolean(await guestCartToMerge());

const confirmWithoutGuestCart = (): Promise<boolean> =>
  new Promise((resolve) => {
    const { t } = I18nService;
    AlertHelper.showAlert(
      t('checkOut:guestCartWaits'),
      t('checkOut:guestCartWaitsText'),
      { text: t('checkOut:checkOutWithoutIt'), onPress: () => resolve(true) },
      { text: t('common:cancel'), onPress: () => resolve(false) },
    );
  });

/**
 * Opens the basket, with the guest's choices from before the sign-in. When only those fail, the shopper may go on
 * without them. Resolves to whether the checkout continues.
 */
export async function mergeOrDropGuestCart(): Promise<boolean> {
  try {
    await CartService.open('FULL');
    return true;
  } catch (error) {
    if (!(await isMergeDue())) throw error;
  }
  await CartService.readOrOpen({ fields: 'FULL' });
  if (!(await isMergeDue())) return true;
  if (!(await confirmWithoutGuestCart())) return false;
  await removeGuestCartFromLocalStorage();
  return true;
}
