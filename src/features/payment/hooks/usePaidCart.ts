import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { CartActions } from '@/features/cart/state/CartActions';
import { cartOf } from '@/features/cart/state/sharedCartSelector';
import { useAppNavigation } from '@/navigation/useAppNavigation';

/** Keeps apart what is paid: the basket, or gift cards beside it. Whoever comes back to the other one begins it anew. */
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
