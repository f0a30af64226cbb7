import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { OrderSource } from '@/features/orders/models/OrderSource';
import { OrderActions } from '@/features/orders/state/OrderActions';
import { OrderSelector } from '@/features/orders/state/OrderSelector';
import { useAppNavigation } from '@/navigation/useAppNavigation';

/** The order with this number, loaded again each time its page comes forward. */
export function useOrder(orderId: string, source?: OrderSource) {
  const dispatch = useDispatch();
  const navigation = useAppNavigation();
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
    /** A page behind others loads when it comes forward. */
    reload() {
      if (navigation.isFocused()) load();
    },
  };
}
