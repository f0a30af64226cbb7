import { useEffect, useMemo, useRef } from 'react';
import { useSelector } from 'react-redux';
import type { BroadleafCart } from '@/features/cart/broadleaf/BroadleafCart';
import { needsDelivery } from '@/features/cart/broadleaf/itemDelivery';
import { BrowseRepository } from '@/features/product/broadleaf/BrowseRepository';
import { UserSelector } from '@/features/session/state/UserSelector';
import { defaultStores } from '@/features/storeLocator/services/defaultStores';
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
  const lastStores = useRef<readonly StoreModel[]>([]);
  useEffect(() => {
    if (cartStores) lastStores.current = cartStores;
  }, [cartStores]);
  const stores = useMemo(() => markDefault(cartStores ?? [], defaultStore), [cartStores, defaultStore]);
  return {
    stores,
    /** Also known while they are loaded again, so that the cart doesn't lose its store. */
    lastStores,
    error,
    isLoading,
    retry,
  };
}
