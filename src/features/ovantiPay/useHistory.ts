import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useListing } from '@/components/list/useListing';
import { type IndividualTransaction, movementsOf } from './models/walletHistory';
import { WalletService } from './services/WalletService';

export const idOfMovement = ({ place }: IndividualTransaction): string => place;

/**
 * Movements in the given months, by default the wallet's own period, the newest first. Pages may have any length: the
 * end is an empty one, or the first again from a service that ignores the page number.
 */
export function useHistory(months: number, fetchHistory = WalletService.history) {
  const firstPage = useRef('');
  const list = useListing<IndividualTransaction, { items: IndividualTransaction[]; totalHits: number }>({
    idOf: idOfMovement,
    async load(page) {
      const statement = await fetchHistory(months, page);
      const content = JSON.stringify(statement);
      const isRepeated = page > 0 && content === firstPage.current;
      if (page === 0) firstPage.current = content;
      return { items: isRepeated ? [] : movementsOf(statement, page), totalHits: Infinity };
    },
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
