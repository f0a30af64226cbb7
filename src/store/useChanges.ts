import { useState } from 'react';
import { isMissing } from '@/api/isMissing';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { messageOf } from './request';
import { visitNow } from './visit';

/**
 * Changes of a shown list. It is read again whatever came of a change, because another phone may have changed it too.
 * Failures are told to the shopper who asked, not to the next one.
 */
export function useChanges(readAgain: () => unknown) {
  const [isChanging, setChanging] = useState(false);
  async function change(sent: Promise<unknown>): Promise<void> {
    const hasShopperChanged = visitNow();
    setChanging(true);
    try {
      await sent;
    } catch (failure) {
      // Whatever is missing leaves the list without a word.
      if (!hasShopperChanged() && !isMissing(failure)) AlertHelper.error({ message: messageOf(failure) });
    }
    setChanging(false);
    if (!hasShopperChanged()) readAgain();
  }
  return { isChanging, change };
}
