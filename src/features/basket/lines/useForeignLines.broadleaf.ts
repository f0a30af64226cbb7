import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import type { Cart } from '@/features/cart/models/Cart.broadleaf';
import type { CartLine } from '@/features/cart/models/CartLine';
import { CartActions } from '@/features/cart/state/CartActions';
import { CartSelector } from '@/features/cart/state/CartSelector.broadleaf';

const isTold = (): boolean =>
  ConfigHelper.isInternationShippingRailEnabled() && ConfigHelper.isInternationShippingFromMdcEnableCheck();

/** Loads which articles ship from another country whenever the lines change: the cart itself does not tell. */
export function useForeignLines(cart: Cart | null): void {
  const dispatch = useDispatch();
  const articles = (cart?.entries ?? [])
    .map(({ sku }) => sku)
    .sort()
    .join();
  const cartId = cart?.cartId;
  useEffect(() => {
    if (articles && cartId && isTold()) dispatch(CartActions.fetchIsMdcCartProductDetails({ cartId }));
  }, [articles, cartId, dispatch]);
}

export const useIsFromAbroad = ({ sku }: CartLine): boolean =>
  useSelector(CartSelector.getIsMdcProducts).includes(sku);
