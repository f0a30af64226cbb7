import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { CartActions } from '@/features/cart/state/CartActions';
import { cartOf } from '@/features/cart/state/sharedCartSelector';
import { useAppNavigation } from '@/navigation/useAppNavigation';

/**
 * Separates the basket from gift cards that are paid beside it. Coming back to the other one starts its payment
 * again.
 */
export function usePaidCart(isApart: boolean): void {
  const { dispatch, getState } = useStore<RootState>();
  const navigation = useAppNavigation();
  useFocusEffect(
    useCallback(() => {
      const apart = cartOf(getState()).checkoutCart;
      if (isApart && !apart) navigation.goBack();
      if (!isApart && apart) dispatch(CartActions.payApart(null));
    }, [dispatch, getState, isApart, navigation]),
  );
}
