import { useState } from 'react';
import { isMissing } from '@/api/isMissing';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { messageOf } from './request';
import { rememberShopperNow } from './shopperNow';

/**
 * Changes of a shown list. It is loaded again even after a failed change, because another phone may have changed it
 * too. Failures are shown to the shopper who made the change, not to the next one.
 */
export function useReloadAfterChange(reload: () => unknown) {
  const [isChanging, setChanging] = useState(false);
  async function change(request: Promise<unknown>): Promise<void> {
    const hasShopperChanged = rememberShopperNow();
    setChanging(true);
    try {
      await request;
    } catch (failure) {
      // An entry that no longer exists disappears from the list without a message.
      if (!hasShopperChanged() && !isMissing(failure)) AlertHelper.error({ message: messageOf(failure) });
    }
    setChanging(false);
    if (!hasShopperChanged()) reload();
  }
  return { isChanging, change };
}
