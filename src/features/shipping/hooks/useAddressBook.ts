import { useEffect, useRef } from 'react';
import type { Address } from '@/models/Address';
import type { ChoiceKeeper } from '../choiceKeeper';

/**
 * Follows the account's addresses, which may change meanwhile. When the chosen one is deleted, the shopper has to
 * choose another. When none is left, `area` is enough for days and charges.
 */
export function useAddressBook(book: readonly Address[], keeper: ChoiceKeeper, area?: Address): void {
  const last = useRef(book);
  useEffect(() => {
    const before = last.current;
    if (before === book) return;
    last.current = book;
    const { address: chosen, mode, slots } = keeper.get().choice;
    keeper.amend((choice) => {
      const { address } = choice;
      // The book may not have an address that was just entered.
      if (!address || !before.some(({ id }) => id === address.id)) return choice;
      const now = book.find(({ id }) => id === address.id);
      return { ...choice, address: now?.regionAreaCode === address.regionAreaCode ? now : undefined };
    });
    const next = book.length > 0 ? book.find(({ id }) => id === chosen?.id) : area;
    if (!next || keeper.get().choice.address) return;
    // Another area has other prices and days.
    const change = { address: next, isSameDay: false, slots: { ...slots, home: undefined } };
    if (mode === 'home') keeper.choose(change);
    else keeper.note(change);
  }, [book, keeper, area]);
}
