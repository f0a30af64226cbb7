import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { BottomFunnelMessagePage } from '@/config/ConfigData';
import { CartActions } from '@/features/cart/state/CartActions';
import { CartSelector } from '@/features/cart/state/CartSelector.broadleaf';

/** What the shop says to everybody who is on the way to an order. */
export function useFunnelMessage(): string {
  const dispatch = useDispatch();
  const messages = useSelector(CartSelector.getFunnelMessage);
  useEffect(() => {
    dispatch(CartActions.fetchFunnelMessage());
  }, [dispatch]);
  const message = messages?.[BottomFunnelMessagePage.shippingPage];
  return typeof message === 'string' ? message : '';
}
