import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useListing } from '@/components/list/useListing';
import { type IndividualTransaction, movementsOf } from './models/walletHistory';
import { WalletService } from './services/WalletService';

export const idOfMovement = ({ id }: IndividualTransaction): string => id;

const countOccurrences = (movement: string, page: readonly string[]): number =>
  page.filter((other) => other === movement).length;

/** Movements in the given months, the newest first. Pages may have any length: the end is one without new movements. */
export function useHistory(months: number, fetchHistory = WalletService.history) {
  const loadedPages = useRef<string[][]>([]);
  const list = useListing({
    idOf: idOfMovement,
    async load(page) {
      if (page === 0) loadedPages.current = [];
      // A late answer belongs to the pages that it was requested with.
      const earlierPages = loadedPages.current;
      const movements = movementsOf(await fetchHistory(months, page));
      const contents = movements.map((movement) => JSON.stringify(movement));
      // A service that ignores the page number sends a page again, perhaps below new movements. It is recognised by its
      // newest movement, which must come as often as before: equal refunds may also continue on the next page.
      const isRepeated = earlierPages.some(
        (earlier) => countOccurrences(earlier[0], contents) === countOccurrences(earlier[0], earlier),
      );
      earlierPages.push(contents);
      const items = movements.map((movement, at) => Object.assign(movement, { id: `${page}/${at}` }));
      return { items: isRepeated ? [] : items, totalHits: Infinity };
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
