import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { Order } from '@/features/orders/models/Order';
import { OrderActions } from '@/features/orders/state/OrderActions';
import { OrderSelector } from '@/features/orders/state/OrderSelector';
import { isHybris } from '@/root';

type State = Parameters<typeof OrderSelector.orderReturns>[0];

/** Number of returns of an order in Hybris, of returned articles in Broadleaf. */
export function useReturnedCount(order: Order, isEnabled: boolean): number {
  const { code: orderId, countOfReturnRequests, source } = order;
  const dispatch = useDispatch();
  const returns = useSelector((state: State) => OrderSelector.orderReturns(state, orderId));
  const isLoadedSeparately = !isHybris && isEnabled && source !== 'magento';
  // biome-ignore lint/correctness/useExhaustiveDependencies: another return is another list
  useEffect(() => {
    if (isLoadedSeparately) dispatch(OrderActions.getOrderReturnDetails({ orderId }));
  }, [dispatch, isLoadedSeparately, orderId, countOfReturnRequests]);
  if (isHybris) return countOfReturnRequests;
  // Withdrawn returns don't count.
  const activeReturns = returns.filter(({ isStopped }) => !isStopped);
  return new Set(activeReturns.flatMap(({ items }) => items.map(({ key }) => key))).size;
}
