import { useEffect, useMemo, useRef, useState, useSyncExternalStore } from 'react';
import { useDispatch, useSelector, useStore } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import { AlertHelper } from '@/components/notice/AlertHelper';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import { BLCartUtils } from '@/features/cart/broadleaf/BLCartUtils';
import { CartActions } from '@/features/cart/state/CartActions';
import { CartSelector } from '@/features/cart/state/CartSelector.broadleaf';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import { useParams } from '@/navigation/useAppNavigation';
import { choiceKeeper } from '../choiceKeeper';
import type { DeliveryMode } from '../models/deliveryChoice';
import { choiceOfCart } from './choiceOfCart';
import { deliveryFacts } from './deliveryFacts';
import type { FulfillmentGroupRequest } from './fulfillmentRequest';
import type { Station } from './getCollectionPointDetails';
import type { ShippingParams } from './ShippingParams';
import { useCartStores } from './useCartStores';
import { useLargeItemDays } from './useLargeItemDays';
import { usePromise } from './usePromise';
import { writeChoice } from './writeChoice';

const { getBlCart, getCart, getCartType, getGDMSType, getClickAndCollectEnble, getStandardDeliveryEnable } =
  CartSelector;

/** The ways that the cart can take, in the order of their tabs. */
function offeredModes(state: RootState): DeliveryMode[] {
  const isCollected = getClickAndCollectEnble(state);
  const hasPoints =
    isCollected && ConfigHelper.isFodelEnabled() && CartSelector.getFodelEnabled(state) !== null;
  const modes: [DeliveryMode, boolean][] = [
    ['store', isCollected],
    ['home', getStandardDeliveryEnable(state)],
    ['point', hasPoints],
  ];
  return modes.flatMap(([mode, isOffered]) => (isOffered ? [mode] : []));
}

/** The delivery step of the Broadleaf checkout: what is chosen, what the cart says to it, and what else is known. */
export function useDeliveryStep() {
  const dispatch = useDispatch();
  const store = useStore<RootState>();
  const { selectedShippingMode, isFromPayment = false } = useParams<ShippingParams>();
  const blCart = useSelector(getBlCart);
  const cart = useSelector(getCart);
  const isVirtualCart = useSelector(getCartType);
  const isLargeCart = useSelector(getGDMSType);
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const addresses = useSelector(UserSelector.getUserAddresses);
  const profile = useSelector(UserSelector.getUserProfile);
  const chosenArea = useSelector(AreaSelectionSelector.getPlainAreaCode);
  const chosenAreaName = useSelector(AreaSelectionSelector.getAreaName);

  const hasDropShip = useMemo(
    () => blCart !== null && BLCartUtils.getDropshipItemsInfo(blCart.fulfillmentGroups, blCart).length > 0,
    [blCart],
  );
  /** Large items and vendors' goods are only brought. */
  const isOnlyBrought = isLargeCart || hasDropShip;
  const modes = isOnlyBrought ? HOME_ONLY : offeredModes(store.getState());

  const stations = useRef(new Map<string, Station>());
  const sent = useRef<FulfillmentGroupRequest>(undefined);
  const [keeper] = useState(() => {
    const state = store.getState();
    const start = choiceOfCart(getBlCart(state)!, UserSelector.getUserAddresses(state), selectedShippingMode);
    const stationOf = (id: string) => stations.current.get(id);
    const onSent = (request: FulfillmentGroupRequest) => {
      sent.current = request;
    };
    return choiceKeeper(
      modes.includes(start.mode)
        ? start
        : { ...start, mode: modes.includes('home') ? 'home' : (modes[0] ?? 'home') },
      writeChoice({ facts: () => deliveryFacts(store.getState(), stationOf), onSent }),
      (message) => AlertHelper.error({ message }),
    );
  });
  const { choice, isChanging } = useSyncExternalStore(keeper.subscribe, keeper.get);
  const { mode, address, storeCode } = choice;

  const areaCode = address?.regionAreaCode || chosenArea;
  const areaName = address?.regionAreaName || chosenAreaName;
  const stores = useCartStores(blCart, modes.includes('store'), profile?.defaultCNCStoreCode ?? '');
  const days = useLargeItemDays(mode === 'home' ? blCart : null, {
    areaCode,
    zone: address?.deliveryZone ?? '',
  });
  const promise = usePromise(isVirtualCart ? null : blCart, mode, { areaCode, areaName, storeCode });

  const cartId = blCart?.id;
  useEffect(() => {
    if (cartId) dispatch(CartActions.getFulfillmentOptionsForCart({ cartId }));
  }, [cartId, dispatch]);

  const [hasAsked, setHasAsked] = useState(!isSignedIn || addresses.length > 0);
  useEffect(() => {
    if (hasAsked) return;
    dispatch(UserActions.fetchUserAddresses({ onCallback: () => setHasAsked(true) }));
  }, [hasAsked, dispatch]);

  // A first look prices the cart: with the shopper's own address where there is one.
  const isPriced = useRef(false);
  useEffect(() => {
    if (isPriced.current || !hasAsked || isVirtualCart) return;
    isPriced.current = true;
    const [usual] = addresses;
    const { choice: held } = keeper.get();
    keeper.choose(held.address || !usual ? {} : { address: usual });
  }, [hasAsked, addresses, isVirtualCart, keeper]);

  return {
    keeper,
    choice,
    isChanging,
    sent,
    cart,
    blCart,
    modes,
    isVirtualCart,
    isLargeCart,
    isOnlyBrought,
    isSignedIn,
    isFromPayment,
    addresses,
    isLoadingAddresses: !hasAsked,
    stores,
    days,
    promise,
    profile,
    keepStation: (station: Station & { id: string }) => stations.current.set(station.id, station),
  };
}

const HOME_ONLY: DeliveryMode[] = ['home'];

export type DeliveryStep = ReturnType<typeof useDeliveryStep>;
