import { useSelector } from 'react-redux';
import type { Order } from '@/features/orders/models/Order';
import { OrderSelector } from '@/features/orders/state/OrderSelector';
import { isHybris } from '@/root';

type State = Parameters<typeof OrderSelector.orderReturns>[0];

/** Number of returns of an order in Hybris, of returned articles in Broadleaf. */
export function useReturnedCount({ code: orderId, countOfReturnRequests }: Order): number {
  const returns = useSelector((state: State) => OrderSelector.orderReturns(state, orderId));
  if (isHybris) return countOfReturnRequests;
  // Withdrawn returns don't count.
  const activeReturns = returns.filter(({ isStopped }) => !isStopped);
  return new Set(activeReturns.flatMap(({ items }) => items.map(({ key }) => key))).size;
}
