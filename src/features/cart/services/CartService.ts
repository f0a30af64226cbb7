/*
 * Runs opening and reloading of the basket as queued steps that both end in `readCartAndFollowUp`,
 * and takes the changing operations from `cartChanges`.
 */
import { rememberShopperNow } from '@/store/shopperNow';
import type { CartService as Service } from './CartServiceTypes';
import { cartChanges } from './cartChanges';
import { markCartOutdated, queueCartStep, readCartAndFollowUp, tryMergeGuestCart } from './changeCart';
import { mergeOrOpenCart, reloadOrOpenBasket } from './mergeOrOpenCart';

export const CartService: Service = {
  mergeOrOpen: (level = 'BASIC') =>
    queueCartStep(async () => {
      // Taken before the request, so that the catch can tell whether the failure still concerns
      // the same shopper.
      const hasShopperChanged = rememberShopperNow();
      try {
        return await readCartAndFollowUp(() => mergeOrOpenCart(level));
      } catch (error) {
        // The merged basket has to be read, because its content is unknown.
        if (!hasShopperChanged()) markCartOutdated();
        throw error;
      }
    }),
  tryMergeAndReload: ({ fields }) =>
    queueCartStep(async () => {
      // Comes before the reload, so that the answer can already contain the guest's lines.
      await tryMergeGuestCart();
      return readCartAndFollowUp(() => reloadOrOpenBasket(fields));
    }),
  ...cartChanges,
};
