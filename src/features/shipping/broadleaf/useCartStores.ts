import { useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import { isToTravel } from '@/features/cart/broadleaf/waysOfGoods';
import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import { StoreLocatorActions } from '@/features/storeLocator/state/StoreLocatorActions';
import { StoreLocatorSelector } from '@/features/storeLocator/state/StoreLocatorSelector';
import { withDefault } from '@/features/storeLocator/storeList';
import { ObjectMapper } from '@/models/ObjectMapper';
import { StoreModel } from '@/models/StoreModel';
import { useAnswer } from '../hooks/useAnswer';

const goodsOf = ({ cartItems = [] }: BroadleafCart): string =>
  cartItems
    .filter(isToTravel)
    .map(({ sku, quantity }) => `${sku}:${quantity}`)
    .join(',');

/** The stores that have all of the cart, the shopper's own one marked. */
export function useCartStores(cart: BroadleafCart | null, isOffered: boolean, defaultStore: string) {
  const dispatch = useDispatch();
  const goods = (isOffered && cart && goodsOf(cart)) || undefined;
  const { value, error, isLoading, retry } = useAnswer(goods, async () => {
    const stores = await BrowseRepository.blProductCncStockAvailablity(goods!);
    dispatch(StoreLocatorActions.cartStoresRead(ObjectMapper.deserializeArray(StoreModel, stores)));
    return true;
  });
  const known = useSelector(StoreLocatorSelector.getStoreList);
  const stores = useMemo(() => (value ? withDefault(known, defaultStore) : []), [known, value, defaultStore]);
  return { stores, error, isLoading, retry };
}
