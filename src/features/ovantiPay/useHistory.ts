import { useEffect } from 'react';
import { useListing } from '@/components/list/useListing';
import { type IndividualTransaction, movementsOf } from './models/walletHistory';
import { WalletGateway } from './services/WalletGateway';

const PAGE = 20;

/** One order can take money from two credits in the same moment. */
export const idOfMovement = ({ requestId, transactionDate, type, amount }: IndividualTransaction): string =>
  `${requestId} ${transactionDate} ${type} ${amount.value}`;

/** Movements of so many months, the wallet's if not told otherwise, newest first. A short page is the last one. */
export function useHistory(months: number, ask = WalletGateway.history) {
  const list = useListing<IndividualTransaction, { items: IndividualTransaction[]; totalHits: number }>({
    idOf: idOfMovement,
    async load(page) {
      const items = movementsOf(await ask(months, page));
      return { items, totalHits: page * PAGE + items.length + (items.length === PAGE ? 1 : 0) };
    },
  });
  const [, loader] = list;
  // biome-ignore lint/correctness/useExhaustiveDependencies: another time begins anew.
  useEffect(() => {
    loader.reload({ isEmptied: true });
  }, [loader, months]);
  return list;
}
