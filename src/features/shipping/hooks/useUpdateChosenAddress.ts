import { useEffect, useRef } from 'react';
import type { Address } from '@/models/Address';
import type { ChoiceSync } from '../step/createChoiceSync';

/**
 * Follows the account's addresses, which may change meanwhile. When the chosen one is deleted, the shopper has to
 * choose another.
 */
export function useUpdateChosenAddress(book: readonly Address[], choiceSync: ChoiceSync): void {
  const lastBook = useRef(book);
  useEffect(() => {
    const previousBook = lastBook.current;
    if (previousBook === book) return;
    lastBook.current = book;
    const { address: chosenAddress, mode, slots } = choiceSync.get().choice;
    choiceSync.correctWithoutSending((choice) => {
      const { address } = choice;
      // The book may not have an address that was just entered.
      if (!address || !previousBook.some(({ id }) => id === address.id)) return choice;
      const updatedAddress = book.find(({ id }) => id === address.id);
      return {
        ...choice,
        address: updatedAddress?.regionAreaCode === address.regionAreaCode ? updatedAddress : undefined,
      };
    });
    const nextAddress = book.find(({ id }) => id === chosenAddress?.id);
    if (!nextAddress || choiceSync.get().choice.address) return;
    // Another area has other prices and days.
    const change = { address: nextAddress, isSameDay: false, slots: { ...slots, home: undefined } };
    if (mode === 'home') choiceSync.choose(change);
    else choiceSync.chooseWithoutSending(change);
  }, [book, choiceSync]);
}
