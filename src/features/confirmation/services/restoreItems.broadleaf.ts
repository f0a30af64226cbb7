import { AlertHelper } from '@/components/notice/AlertHelper';
import type { AddItemRequest } from '@/features/cart/broadleaf/BLCartRepository';
import { blAddFlow } from '@/features/cart/broadleaf/blAddFlow';
import { forgetCart } from '@/features/cart/services/forgetCart';
import { I18nService } from '@/i18n/I18nService';
import { wordList } from '@/i18n/wordList';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';

const KEY = LocalStorageKeys.BL_DELETED_CARTITEMS;

/** Each add-on says again for which choice of its product it is. */
const withChoices = (item: AddItemRequest): AddItemRequest => ({
  ...item,
  dependentCartItems: item.dependentCartItems?.map((part) => ({
    ...part,
    itemChoiceKey:
      (part as { dependentItemDetails?: { itemChoiceKey?: string } }).dependentItemDetails?.itemChoiceKey ??
      part.itemChoiceKey,
  })),
});

/** What had to leave the cart before it was ordered goes into the next one. While that fails, it waits. */
export async function restoreItems(cartId: string): Promise<void> {
  const items = await LocalStorage.get<AddItemRequest[]>(KEY);
  if (!items?.length) return;
  await forgetCart(cartId);
  const outcome = await blAddFlow.addMany(items.map(withChoices));
  if (!outcome?.isAdded) return;
  await LocalStorage.remove(KEY);
  const products = wordList((outcome.cart.cartItems ?? []).map(({ name }) => name));
  AlertHelper.success({ message: I18nService.t('checkOut:cartRetailText', { products }) });
}
