import { useEffect, useState } from 'react';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { BLCartUtils } from '@/features/cart/broadleaf/BLCartUtils';
import { CartGateway } from '@/features/cart/services/CartGateway';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { messageOf } from '@/store/request';
import type { DeliveryStep } from './useDeliveryStep';

/** The sheet of what does not come to the chosen area. It opens by itself, and again with each try to go on. */
export function useUnserviceable({ cart, days }: DeliveryStep, navigation: AppNavigation) {
  const [isOpen, setIsOpen] = useState(false);
  const [isRemoving, setIsRemoving] = useState(false);
  const key = days.unserviceable.map(({ id }) => id).join();
  useEffect(() => setIsOpen(key !== ''), [key]);
  const items = BLCartUtils.getOosEntries(days.unserviceable);

  async function remove(): Promise<void> {
    const isAll = items.length === cart?.entries.length;
    setIsRemoving(true);
    try {
      await CartGateway.remove(items);
      setIsOpen(false);
      if (isAll) navigation.goBack();
    } catch (error) {
      AlertHelper.error({ message: messageOf(error) });
    }
    setIsRemoving(false);
  }

  return {
    isOpen: isOpen && items.length > 0,
    isRemoving,
    items,
    open: () => setIsOpen(true),
    close: () => setIsOpen(false),
    remove,
  };
}
