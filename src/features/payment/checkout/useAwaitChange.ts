import { useCallback, useState } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import type { TenderKinds } from '@/features/cart/models/Tender';
import { messageOf } from '@/store/request';
import { withTimeout } from '@/utils/withTimeout';
import { CheckoutService } from './CheckoutService';
import { tendersKey } from './checkoutKeys';

/** Milliseconds for checking the result of a change. */
const CHECK_TIMEOUT_MS = 4000;

/** Finds out whether changes to the checkout were made. `isChanging` stays true until that is certain. */
export function useAwaitChange() {
  const { getState } = useStore<RootState>();
  const [changeCount, setChangeCount] = useState(0);

  /**
   * Awaits a change and returns its error text. Changes that can run beside others name the kinds of tenders that they
   * are about.
   */
  const awaitChange = useCallback(
    async (change: Promise<void>, kinds?: TenderKinds, isDone?: () => boolean): Promise<string> => {
      // The shopper may choose another way to pay meanwhile, which says nothing about this change.
      const tenders = () => tendersKey(CheckoutService.read(getState()), kinds);
      const tendersBefore = tenders();
      setChangeCount((count) => count + 1);
      let reloading: Promise<unknown> | undefined;
      try {
        await change;
        return '';
      } catch (failure) {
        reloading = CheckoutService.reloadAndRepriceCart().catch(() => undefined);
        // The change may have been made although its request failed. If checking takes long, the shopper sees the
        // failure first.
        await withTimeout(CHECK_TIMEOUT_MS, reloading).catch(() => undefined);
        return (isDone?.() ?? tenders() !== tendersBefore) ? '' : messageOf(failure);
      } finally {
        Promise.resolve(reloading).then(() => setChangeCount((count) => count - 1));
      }
    },
    [getState],
  );
  return { isChanging: changeCount > 0, awaitChange };
}
