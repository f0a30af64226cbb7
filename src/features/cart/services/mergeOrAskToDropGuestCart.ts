import { AlertHelper } from '@/components/notice/AlertHelper';
import { I18nService } from '@/i18n/I18nService';
import { removeGuestCartFromLocalStorage } from '@/storage/cartStorage';
import { CartService } from './CartService';
import { canMergeGuestCart } from './mergeableGuestCart';

const askToDropGuestCart = (): Promise<boolean> =>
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
 * Reads the basket with the guest's cart merged into it. While the merge fails, the shopper may check out without the
 * guest's cart, which is then dropped. False if the shopper cancels.
 */
export async function mergeOrAskToDropGuestCart(): Promise<boolean> {
  await CartService.tryMergeAndReload({ fields: 'FULL' });
  if (!(await canMergeGuestCart())) return true;
  if (!(await askToDropGuestCart())) return false;
  await removeGuestCartFromLocalStorage();
  return true;
}
