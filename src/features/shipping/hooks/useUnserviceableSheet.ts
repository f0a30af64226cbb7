import { useEffect, useState } from 'react';
import { AlertHelper } from '@/components/notice/AlertHelper';
import type { CartLine } from '@/features/cart/models/CartLine';
import { messageOf } from '@/store/request';

/**
 * The sheet with articles that can't go to the chosen place. It opens by itself, and again with each press to
 * continue.
 */
export function useUnserviceableSheet(items: readonly CartLine[], removeItems: () => Promise<unknown>) {
  const [isOpen, setIsOpen] = useState(false);
  const [isRemoving, setIsRemoving] = useState(false);
  const key = items.map(({ productCode }) => productCode).join();
  useEffect(() => setIsOpen(key !== ''), [key]);

  async function remove(): Promise<void> {
    setIsRemoving(true);
    try {
      await removeItems();
      setIsOpen(false);
    } catch (error) {
      AlertHelper.error({ message: messageOf(error) });
    }
    setIsRemoving(false);
  }

  return {
    items,
    isOpen: isOpen && items.length > 0,
    isRemoving,
    open: () => setIsOpen(true),
    close: () => setIsOpen(false),
    remove,
  };
}

export type UnserviceableSheet = ReturnType<typeof useUnserviceableSheet>;
