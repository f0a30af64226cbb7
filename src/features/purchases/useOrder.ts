import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { OrderSource } from '@/features/orders/models/OrderSource';
import { OrderActions } from '@/features/orders/state/OrderActions';
import { OrderSelector } from '@/features/orders/state/OrderSelector';

type State = Parameters<typeof OrderSelector.detailsOrderId>[0];

/** The order with this number, loaded again when its page opens. */
export function useOrder(orderId: string, source?: OrderSource) {
  const { dispatch, getState } = useStore<State>();
  const held = useSelector(OrderSelector.orderDetailsData);
  const heldId = useSelector(OrderSelector.detailsOrderId);
  const error = useSelector(OrderSelector.orderDetailsErrorMessage);
  const order = heldId === orderId ? held : null;
  const load = useCallback(() => {
    dispatch(OrderActions.getOrderDetails({ orderId, source }));
  }, [dispatch, orderId, source]);
  const loaded = useRef<() => void>(undefined);
  useFocusEffect(
    useCallback(() => {
      // Another tab may have opened another order.
      if (loaded.current !== load || OrderSelector.detailsOrderId(getState()) !== orderId) load();
      loaded.current = load;
    }, [load, getState, orderId]),
  );
  return { order, error: order ? '' : error, load };
}
