import { AlertHelper } from '@/components/notice/AlertHelper';
import { I18nService } from '@/i18n/I18nService';
import { wordList } from '@/i18n/wordList';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { changeQueue } from '@/utils/changeQueue';
import type { AddItemRequest } from '../broadleaf/BLCartRepository';
import type { CartItem } from '../broadleaf/BroadleafCart';
import { getCurrentCart } from '../broadleaf/cartInStore';
import { isLargeItem } from '../broadleaf/itemDelivery';
import { setAsideStorage } from '../broadleaf/setAsideStorage';
import { isPaymentAwaited } from '../isPaymentAwaited';
import type { CartLine } from '../models/CartLine';
import { flattenEntries } from '../models/entrySections';
import { addToBasket } from './addToBasket';
import { CartService } from './CartService';
import { sendRemoval } from './cartChanges.broadleaf';
import { changeCart } from './changeCart';
import { waitForOtherInstance } from './readRememberedCart';

/** Warranties and care plans are added by the key of their choice. Gifts and parts of a bundle come automatically. */
const toCoverRequests = ({ dependentCartItems = [] }: CartItem) =>
  dependentCartItems.flatMap(({ productId, sku, quantity, dependentItemDetails }) => {
    const itemChoiceKey = dependentItemDetails?.itemChoiceKey;
    return itemChoiceKey ? [{ productId, sku, quantity, itemChoiceKey, itemAttributeChoices: {} }] : [];
  });

async function toAddRequest(item: CartItem): Promise<AddItemRequest> {
  const { productId, sku, variantId, quantity } = item;
  const dependentCartItems = toCoverRequests(item);
  // The cart doesn't repeat the warehouse that sends large items.
  const warehouseCode =
    isLargeItem(item) && (await LocalStorage.get<string>(LocalStorageKeys.SELECTED_GDMS_WAREHOUSE));
  return {
    productId,
    sku,
    variantId,
    quantity,
    ...(dependentCartItems.length > 0 && { dependentCartItems }),
    ...(warehouseCode && { itemInternalAttributes: { warehouseCode } }),
  };
}

const enqueue = changeQueue();

/** Lines left out of an order because they can't be delivered like the rest. */
export const linesSetAside = {
  forgetGuestLines: setAsideStorage.forgetGuestLines,
  /** Lines are saved first: a removal whose answer gets lost must not lose them. */
  moveFromCart: (lines: readonly CartLine[]): Promise<void> =>
    enqueue(() =>
      changeCart({
        async send() {
          const ids = lines.map(({ cartItemID }) => cartItemID);
          await setAsideStorage.add((getCurrentCart()?.cartItems ?? []).filter(({ id }) => ids.includes(id)));
          await sendRemoval(ids);
        },
      }),
    ),
  /** Puts lines back into the basket. Those refused twice are named and dropped; unanswered ones are kept. */
  returnToCart: (isQuiet = false): Promise<void> =>
    enqueue(async () => {
      if ((await setAsideStorage.read()).length === 0) return;
      const { entries } = await CartService.tryMergeAndReload({ fields: 'FULL' });
      await setAsideStorage.remove(flattenEntries(entries).map(({ sku }) => sku));
      const returnedNames: string[] = [];
      for (const item of await setAsideStorage.read()) {
        const returnItem = async () => addToBasket(await toAddRequest(item));
        let outcome = await returnItem();
        if (outcome.result === 'refused') outcome = await waitForOtherInstance().then(returnItem);
        if (outcome.result === 'added') returnedNames.push(item.name);
        // A cart whose payment is awaited refuses everything for now.
        else if (outcome.result === 'refused' && !isPaymentAwaited(getCurrentCart())) {
          await setAsideStorage.remove([item.sku]);
          AlertHelper.error({ title: outcome.reason, message: item.name });
        }
      }
      if (returnedNames.length === 0 || isQuiet) return;
      AlertHelper.success({
        message: I18nService.t('checkOut:cartRetailText', { products: wordList(returnedNames) }),
      });
    }),
};
