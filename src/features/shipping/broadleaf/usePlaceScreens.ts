import { useSelector } from 'react-redux';
import type { RootState } from '@/app/store/createStore';
import type { FulfillmentOption } from '@/features/cart/broadleaf/BroadleafCart';
import { cartOf } from '@/features/cart/state/sharedCartSelector';
import { findStore, numbered } from '@/features/storeLocator/storeList';
import type { Address } from '@/models/Address';
import { routeInStack } from '@/navigation/mover';
import { type RouteName, RouteNames } from '@/navigation/RouteNames';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import { optionFor } from './fulfillmentOptions';
import type { Station } from './getCollectionPointDetails';
import type { DeliveryStep } from './useDeliveryStep';

/** The screens on which a place is found. Each hands back what was chosen and closes by itself. */
export function usePlaceScreens(step: DeliveryStep, navigation: AppNavigation) {
  const open = (name: RouteName, params: object) =>
    navigation.navigate(routeInStack(name, navigation), params);
  const { stores } = step.stores;
  const options = useSelector((state: RootState) => cartOf(state).fulFillmentoptions as FulfillmentOption[]);
  const atPoint = optionFor(options, { mode: 'point' }).fulfillmentPriceCalculated?.amount;
  const openAddress = (addressData?: Address) =>
    open(RouteNames.shippingAddressNewAddress, {
      addressData,
      isFrom: 'checkout',
      onCallback({ address }: { address: Address }) {
        if (!addressData) step.noteNew(address);
        step.chooseAddress(address);
      },
    });
  const selectedStore = findStore(stores, step.choice.storeCode);
  const openPoints = (shouldShowPlaceSearchScreen: boolean) =>
    open(RouteNames.fodelStoresListScreen, {
      shouldShowPlaceSearchScreen,
      screenType: 'fodel',
      isFodelCODAvailable: step.isCashAtPoint,
      shippingDetails: {
        collectionPointPartnerDetails:
          atPoint === undefined ? undefined : { collectionDeliveryCost: { value: atPoint } },
      },
      getSLDPDeliveryPromiseDetails: (_isStore: boolean, place: Station) => step.lookAt(place),
      onClickCollectStoreCallback: (_storeCode: string | undefined, station: Station | undefined) => {
        if (station) step.chooseStation(station);
      },
    });
  return {
    addAddress: () => openAddress(),
    editAddress: (addressData: Address) => openAddress(addressData),
    chooseStore: () =>
      open(RouteNames.storeMapSearch, {
        data: stores,
        selectedStore,
        onClickCollectStoreCallback: step.chooseStore,
      }),
    searchStore: () =>
      open(RouteNames.storeSearch, {
        stores: numbered(stores),
        selectedStore,
        onSelectedStore: step.chooseStore,
      }),
    choosePoint: () => openPoints(false),
    searchPoint: () => openPoints(true),
  };
}

export type PlaceScreens = ReturnType<typeof usePlaceScreens>;
