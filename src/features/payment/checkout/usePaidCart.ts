import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { CartActions } from '@/features/cart/state/CartActions';
import { cartState } from '@/features/cart/state/sharedCartSelector';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { CheckoutService } from './CheckoutService';

/**
 * Only one purchase is paid at a time: the basket, gift cards, or a product bought directly. Returning to the payment
 * of another one closes that page.
 */
export function usePaidCart(isApart: boolean): void {
  const { dispatch, getState } = useStore<RootState>();
  const navigation = useAppNavigation();
  const left = useRef<string>(undefined);
  useFocusEffect(
    useCallback(() => {
      const paidId = () => CheckoutService.read(getState())?.ids.cartId;
      const apart = cartState(getState()).checkoutCart;
      if (!isApart && apart) dispatch(CartActions.setCheckoutCart(null));
      const isOther = left.current !== undefined && left.current !== paidId();
      if (isOther || (isApart && !apart)) navigation.goBack();
      return () => {
        left.current = paidId();
      };
    }, [dispatch, getState, isApart, navigation]),
  );
}
