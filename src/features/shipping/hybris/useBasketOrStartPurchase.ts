/*
 * Supplies the delivery step with its details and keeps them in line with the store. For a basket
 * it compares the details with the current basket, loads them again when the goods differ, and
 * goes back when the basket is gone. For a single purchase it starts the purchase on focus and
 * holds the details back until the store's cart is the one started here. Both ways share one
 * request runner with its loading and error state.
 */
import { useFocusEffect, useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { useSelector, useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import type { Cart } from '@/features/cart/models/Cart.hybris';
import { flattenEntries } from '@/features/cart/models/entrySections';
import { CartActions } from '@/features/cart/state/CartActions';
import { CartSelector } from '@/features/cart/state/CartSelector.hybris';
import { dispatchAndWait } from '@/store/dispatchAndWait';
import type { RequestResult } from '@/store/request';
import { useReturnToBasket } from '../hooks/useReturnToBasket';
import type { ShippingParams } from '../ShippingParams';
import { selectDeliveryDetails } from './selectDeliveryDetails';

/**
 * Sorted, so the order of the lines doesn't matter: two of A and one of B give "A:2,B:1" either
 * way.
 */
const getGoodsKey = ({ entries }: Cart): string =>
  flattenEntries(entries)
    .map(({ productCode, quantity }) => `${productCode}:${quantity}`)
    .sort()
    .join();

/** Data for the step: the basket's, which is there when it opens, or that of a single purchase, which begins here. */
export function useBasketOrStartPurchase({ isFromBasket = false, code = '', quantity = 1 }: ShippingParams) {
  const { dispatch, getState } = useStore<RootState>();
  const details = useSelector((state: RootState) => selectDeliveryDetails(state, isFromBasket));
  // A single purchase counts as loading from the first render, before its request has begun.
  const [isLoading, setIsLoading] = useState(!isFromBasket);
  const [error, setError] = useState('');

  const runRequest = useCallback(async (request: Parameters<typeof dispatchAndWait<RequestResult>>[0]) => {
    setIsLoading(true);
    setError('');
    const { status, message } = await dispatchAndWait(request);
    setIsLoading(false);
    if (!status) setError(message);
  }, []);

  const { code: cartId, guid } = details?.cart ?? {};
  /** Another tab may have begun a purchase since, and the store holds only the last. */
  const [startedPurchase, setStartedPurchase] = useState('');
  // Cart 77 with product A1 and quantity 2 gives "77,A1,2". Another cart in the store, product or
  // quantity therefore no longer matches the purchase started.
  const getPurchaseKey = useCallback((cart = '') => [cart, code, quantity].join(), [code, quantity]);
  const startBuyNow = useCallback(
    () =>
      runRequest((resolve) => {
        const callback = (result: RequestResult) => {
          // The cart's code is read from the store when the answer arrives, because the details of
          // the render that sent the request are older.
          if (result.status)
            setStartedPurchase(getPurchaseKey(selectDeliveryDetails(getState(), false)?.cart.code));
          resolve(result);
        };
        return CartActions.buyNow({ code, quantity, callback });
      }),
    [runRequest, code, quantity, getPurchaseKey, getState],
  );
  const isReady = isFromBasket || startedPurchase === getPurchaseKey(cartId);
  useFocusEffect(
    useCallback(() => {
      // Runs on focus and when readiness changes. A failed start changes neither, so it isn't
      // repeated at once, only on the next focus or through load.
      if (!isReady) startBuyNow();
    }, [isReady, startBuyNow]),
  );

  const loadBasketDetails = useCallback(
    () => runRequest((callback) => CartActions.getShippingDetails({ cartId, guid, callback })),
    [runRequest, cartId, guid],
  );

  // Another phone may have ordered or changed the basket. A failed read is left to the basket's page.
  const isFocused = useIsFocused() && isFromBasket;
  const isReadDue = useSelector(
    (state: RootState) => CartSelector.isCartDirty(state) && !CartSelector.getCartError(state),
  );
  const basket = useSelector(CartSelector.getBasketData);
  const isEmpty = basket?.totalUnitCount === 0 && basket.entries.length === 0;
  // A basket that is still null is not gone; one with another code, or without units and entries,
  // is.
  const isGone = basket !== null && (basket.code !== cartId || isEmpty);
  useReturnToBasket(isFromBasket && cartId !== undefined && isGone);
  const hasOtherGoods = basket && details && !isGone && getGoodsKey(basket) !== getGoodsKey(details.cart);
  useEffect(() => {
    // The basket is read first. The details follow only when no read is due, so that they are
    // compared with current goods; once both keys agree, the loading stops.
    if (isFocused && isReadDue) dispatch(CartActions.getCart({ fields: 'FULL' }));
    else if (isFocused && hasOtherGoods) loadBasketDetails();
  }, [isFocused, isReadDue, hasOtherGoods, dispatch, loadBasketDetails]);
  return {
    details: isReady ? details : null,
    isLoading,
    error,
    load: isFromBasket ? loadBasketDetails : startBuyNow,
  };
}
