import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useListing } from '@/components/list/useListing';
import { type IndividualTransaction, movementsOf } from './models/walletHistory';
import { WalletService } from './services/WalletService';

export const idOfMovement = ({ id }: IndividualTransaction): string => id;

/** Movements in the given months, the newest first. Pages may have any length: the end is one without new movements. */
export function useHistory(months: number, fetchHistory = WalletService.history) {
  const list = useListing({
    idOf: idOfMovement,
    load: async (page) => ({ items: movementsOf(await fetchHistory(months, page)), totalHits: Infinity }),
  });
  const [, loader] = list;
  const shownMonths = useRef<number>(undefined);
  // Another period starts from the beginning. The same one is read again when the page comes back into view.
  useFocusEffect(
    useCallback(() => {
      if (shownMonths.current === months) loader.refresh();
      else loader.reload({ isEmptied: true });
      shownMonths.current = months;
    }, [loader, months]),
  );
  return list;
}
