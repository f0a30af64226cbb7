import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { type CashbackData, readCashback } from '@/features/orders/cashback/OrderDetailCashbackStatus';
import type { Order } from '@/features/orders/models/Order';
import { OrderActions } from '@/features/orders/state/OrderActions';
import { OrderSelector } from '@/features/orders/state/OrderSelector';
import { isHybris } from '@/root';

type State = Parameters<typeof OrderSelector.cashback>[0];

/** What of an order comes back into the wallet. One back end says so with the order, the other one when asked. */
export function useCashback(order: Order): CashbackData | undefined {
  const dispatch = useDispatch();
  const told = useSelector((state: State) => OrderSelector.cashback(state, order.code));
  const isAsked = !isHybris && !order.orderSourceType;
  // Read anew with the order.
  useEffect(() => {
    if (isAsked) dispatch(OrderActions.getCashbackData({ orderId: order.code }));
  }, [dispatch, isAsked, order]);
  return readCashback(isAsked ? told : order.cashbackInfo);
}
