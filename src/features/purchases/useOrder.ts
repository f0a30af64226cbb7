import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { OrderSource } from '@/features/orders/models/OrderSource';
import { OrderActions } from '@/features/orders/state/OrderActions';
import { OrderSelector } from '@/features/orders/state/OrderSelector';

type State = Parameters<typeof OrderSelector.openedOrderId>[0];

/** The order with this number, loaded again each time its page comes forward. */
export function useOrder(orderId: string, source?: OrderSource) {
  const { dispatch, getState } = useStore<State>();
  const storedOrder = useSelector(OrderSelector.openedOrder);
  const storedOrderId = useSelector(OrderSelector.openedOrderId);
  const error = useSelector(OrderSelector.openedOrderError);
  const order = storedOrderId === orderId ? storedOrder : null;
  const load = useCallback(() => {
    dispatch(OrderActions.getOrderDetails({ orderId, source }));
    // They name returned goods before the order does. Orders of the oldest service have none.
    if (source !== 'magento') dispatch(OrderActions.getOrderReturnDetails({ orderId }));
  }, [dispatch, orderId, source]);
  useFocusEffect(load);
  return {
    order,
    error: order ? '' : error,
    /** A page in another tab may show another order, which stays until this page is in front again. */
    reload() {
      if (OrderSelector.openedOrderId(getState()) === orderId) load();
    },
  };
}
