import { findStore } from '@/features/storeLocator/storeList';
import type { Address } from '@/models/Address';
import { routeInStack } from '@/navigation/mover';
import { RouteNames } from '@/navigation/RouteNames';
import type { AppNavigation } from '@/navigation/useAppNavigation';
import type { Station } from './getCollectionPointDetails';
import type { DeliveryStep } from './useDeliveryStep';

/** The screens on which a place is found. Each hands back what was chosen and closes by itself. */
export function usePlaceScreens(step: DeliveryStep, navigation: AppNavigation) {
  const open = (name: string, params: object) => navigation.navigate(routeInStack(name, navigation), params);
  const { stores } = step.stores;
  const openAddress = (addressData?: Address) =>
    open(RouteNames.shippingAddressNewAddress, {
      addressData,
      isFrom: 'checkout',
      onCallback: ({ address }: { address: Address }) => step.chooseAddress(address),
    });
  return {
    addAddress: () => openAddress(),
    editAddress: (addressData: Address) => openAddress(addressData),
    chooseStore: () =>
      open(RouteNames.storeMapSearch, {
        data: stores,
        selectedStore: findStore(stores, step.choice.storeCode),
        onClickCollectStoreCallback: step.chooseStore,
      }),
    choosePoint: () =>
      open(RouteNames.fodelStoresListScreen, {
        screenType: 'fodel',
        isFodelCODAvailable: step.isCashAtPoint,
        onClickCollectStoreCallback: (_storeCode: string | undefined, station: Station | undefined) => {
          if (station) step.chooseStation(station);
        },
      }),
  };
}
