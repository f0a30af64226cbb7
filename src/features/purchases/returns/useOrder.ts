import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { Order } from '@/features/orders/models/Order';
import type { OrderSource } from '@/features/orders/models/OrderSource';
import { OrderActions } from '@/features/orders/state/OrderActions';
import { OrderSelector } from '@/features/orders/state/OrderSelector';

/** The order of this number, never one that was looked at before. */
export function useOrder(orderId: string, source?: OrderSource) {
  const dispatch = useDispatch();
  const held = useSelector(OrderSelector.orderDetailsData);
  const error = useSelector(OrderSelector.orderDetailsErrorMessage);
  const heldId = useSelector(OrderSelector.detailsOrderId);
  const order: Order | null = heldId === orderId ? held : null;
  const isKnown = order !== null;
  const load = useCallback(() => {
    dispatch(OrderActions.getOrderDetails({ orderId, source }));
  }, [dispatch, orderId, source]);
  // Left open in another tab, it takes no other order's place.
  useFocusEffect(
    useCallback(() => {
      if (!isKnown) load();
    }, [isKnown, load]),
  );
  return { order, error: isKnown ? '' : error, load };
}
