import { useEffect, useMemo } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import { needsDelivery } from '@/features/cart/broadleaf/itemDelivery';
import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import { UserSelector } from '@/features/session/state/UserSelector';
import { defaultStores } from '@/features/storeLocator/services/defaultStores';
import { StoreLocatorActions } from '@/features/storeLocator/state/StoreLocatorActions';
import { markDefault, storeKey } from '@/features/storeLocator/storeList';
import { readModels } from '@/models/model';
import { StoreModel } from '@/models/StoreModel';
import { useOptionalData } from '@/store/useOptionalData';
import { useDeliveryData } from '../hooks/useDeliveryData';

const listSkuQuantities = ({ cartItems = [] }: BroadleafCart): string =>
  cartItems
    .filter(needsDelivery)
    .map(({ sku, quantity }) => `${sku}:${quantity}`)
    .join(',');

/** The shopper's own store: the account's choice, else the one in the profile. Empty until it is known. */
function useDefaultStoreCode(isNeeded: boolean): string {
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const profileStore = useSelector(UserSelector.getUserProfile)?.defaultCNCStoreCode ?? '';
  const hasAccount = isNeeded && isSignedIn;
  const accountStore = useOptionalData(
    async () => {
      const [account] = await defaultStores.fetch();
      return account ? storeKey(account.defaultPOS) : '';
    },
    hasAccount ? 'own store' : '',
    '',
  );
  return hasAccount && accountStore === undefined ? '' : accountStore || profileStore;
}

/** The stores that have all goods of the cart. The shopper's default store is marked. */
export function useLoadCartStores(cart: BroadleafCart | null, isOffered: boolean) {
  const dispatch = useDispatch();
  const defaultStore = useDefaultStoreCode(isOffered);
  const goods = isOffered && cart ? listSkuQuantities(cart) : '';
  const {
    data: cartStores,
    error,
    isLoading,
    retry,
  } = useDeliveryData(
    async () => readModels(StoreModel, await BrowseRepository.blProductCncStockAvailability(goods)),
    goods,
  );
  // Not by the request itself: its late response would replace the stores for newer goods.
  useEffect(() => {
    if (cartStores) dispatch(StoreLocatorActions.cartStoresRead(cartStores));
  }, [cartStores, dispatch]);
  const stores = useMemo(() => markDefault(cartStores ?? [], defaultStore), [cartStores, defaultStore]);
  return { stores, error, isLoading, retry };
}
