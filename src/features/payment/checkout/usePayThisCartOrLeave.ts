import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { CartActions } from '@/features/cart/state/CartActions';
import { cartState } from '@/features/cart/state/sharedCartSelector';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { CheckoutService } from './CheckoutService';

/**
 * Only one purchase is paid at a time: the basket, gift cards, or a product bought directly. On return to this step, the
 * basket is paid again instead of gift cards, and a step whose own cart was replaced closes.
 */
export function usePayThisCartOrLeave(isSeparateCart: boolean): void {
  const { dispatch, getState } = useStore<RootState>();
  const navigation = useAppNavigation();
  const cartIdOnLeaving = useRef<string>(undefined);
  useFocusEffect(
    useCallback(() => {
      const getPaidCartId = () => CheckoutService.read(getState())?.ids.cartId;
      const { separateCart } = cartState(getState());
      if (!isSeparateCart && separateCart) dispatch(CartActions.setSeparateCart(null));
      const hasOtherCart =
        cartIdOnLeaving.current !== undefined && cartIdOnLeaving.current !== getPaidCartId();
      if (hasOtherCart || (isSeparateCart && !separateCart)) navigation.goBack();
      return () => {
        cartIdOnLeaving.current = getPaidCartId();
      };
    }, [dispatch, getState, isSeparateCart, navigation]),
  );
}
