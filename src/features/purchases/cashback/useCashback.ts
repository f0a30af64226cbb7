import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { type CashbackData, readCashback } from '@/features/orders/cashback/readCashback';
import type { Order } from '@/features/orders/models/Order';
import { OrderActions } from '@/features/orders/state/OrderActions';
import { OrderSelector } from '@/features/orders/state/OrderSelector';
import { isHybris } from '@/root';

type State = Parameters<typeof OrderSelector.cashback>[0];

/** Cashback for an order. Hybris sends it with the order, Broadleaf on request. */
export function useCashback(order: Order): CashbackData | undefined {
  const dispatch = useDispatch();
  const loadedCashback = useSelector((state: State) => OrderSelector.cashback(state, order.code));
  const isLoadedSeparately = !isHybris && !order.source;
  // Reads the cashback again with the order.
  useEffect(() => {
    if (isLoadedSeparately) dispatch(OrderActions.getCashbackData({ orderId: order.code }));
  }, [dispatch, isLoadedSeparately, order]);
  return readCashback(isLoadedSeparately ? loadedCashback : order.cashbackInfo);
}
