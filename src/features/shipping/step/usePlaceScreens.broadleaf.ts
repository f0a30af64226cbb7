/*
 * Turns the current delivery step into functions that open the address, store and point screens.
 * The store and point openers hand their screen the places to show and a callback, so a choice
 * made there comes back through the step's own methods. Saving an address only chooses it, while
 * pinning one also runs the continuation passed in.
 */
import { useSelector } from 'react-redux';
import { type CollectionPoint, isStation, ShippingType } from '@/features/storeLocator/collectionPoints';
import { findStore, numberStores } from '@/features/storeLocator/storeList';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { selectPointOption } from '../broadleaf/fulfillmentOptions';
import { useAddressScreens } from './useAddressScreens';
import type { DeliveryStep } from './useDeliveryStep';

/** Opens the screens for finding a place. A pin on the map also continues to the payment. */
export function usePlaceScreens(step: DeliveryStep, proceedAfterPin: () => void) {
  const navigation = useAppNavigation();
  const { stores } = step.stores;
  // Undefined when the option or its price is missing; the partner details are then left out. A
  // charge of 0 is still passed on as a cost.
  const pointCharge = useSelector(selectPointOption)?.fulfillmentPriceCalculated?.amount;
  const selectedStore = findStore(stores, step.choice.storeCode);
  // One store or more makes the screen Mixed; an empty list narrows it to Fodel.
  const openPoints = (shouldShowPlaceSearchScreen: boolean) =>
    navigation.navigate('fodelStoresListScreen', {
      shouldShowPlaceSearchScreen,
      clickCollectStores: stores,
      screenType: stores.length > 0 ? ShippingType.Mixed : ShippingType.Fodel,
      shippingDetails: {
        isFodelCODAvailable: step.isCashAtPoint,
        collectionPointPartnerDetails:
          pointCharge === undefined ? undefined : { collectionDeliveryCost: { value: pointCharge } },
      },
      onPreview: step.setPreviewPlace,
      onClickCollectStoreCallback: (point: CollectionPoint) =>
        isStation(point) ? step.chooseStation(point) : step.chooseStore(point.rmsStoreCode),
    });
  // A failed request counts as not loaded, just like one that is still running.
  const { isLoading, error } = step.addressRequest;
  const addressScreens = useAddressScreens(step, {
    isAreaChecked: true,
    isBookLoaded: !isLoading && !error,
    onSaved(address, isNew) {
      // An address that is not new skips the marking and is simply chosen.
      if (isNew) step.markAsNew(address);
      step.chooseAddress(address);
    },
    onPinned(address) {
      step.chooseAddress(address);
      proceedAfterPin();
    },
  });
  return {
    ...addressScreens,
    openStoreMap: () =>
      navigation.navigate('storeMapSearch', {
        data: stores,
        selectedStore,
        onClickCollectStoreCallback: step.chooseStore,
      }),
    openStoreSearch: () =>
      navigation.navigate('storeSearch', {
        stores: numberStores(stores),
        selectedStore,
        onSelectedStore: step.chooseStore,
      }),
    openPointList: () => openPoints(false),
    openPointSearch: () => openPoints(true),
  };
}

export type PlaceScreens = ReturnType<typeof usePlaceScreens>;
