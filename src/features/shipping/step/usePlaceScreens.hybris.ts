/*
 * Builds the functions that open the address, store and point screens from the shipping details
 * and the current step. A station picked on the point screen is chosen directly, whereas a store
 * code is first looked up in posList. Saved and pinned addresses go through
 * step.requestAddressChange, and a pin then runs proceedAfterPin as well.
 */
import { useSelector } from 'react-redux';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AreaSelectionSelector } from '@/features/address/state/AreaSelectionSelector';
import { report } from '@/features/analytics/services/report';
import type { ShippingDetails } from '@/features/cart/models/hybris/ShippingDetails';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { ClickEvents } from '@/features/experiments/vocabulary';
import { type CollectionPoint, isStation, ShippingType } from '@/features/storeLocator/collectionPoints';
import { findStore, putAreaStoreFirst } from '@/features/storeLocator/storeList';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import { listOfferedModes } from '../hybris/createInitialChoice';
import { useAddressScreens } from './useAddressScreens';
import type { DeliveryStep } from './useDeliveryStep';

/** Opens the screens for finding a place. A pin on the map also continues to the payment. */
export function usePlaceScreens(details: ShippingDetails, step: DeliveryStep, proceedAfterPin: () => void) {
  const navigation = useAppNavigation();
  const isMapInCheckout = useSelector(ExperimentSelector.isMapInCheckout);
  const { posList } = details.clickCollectData;
  const areaStore = useSelector(AreaSelectionSelector.getStoreCode);
  // Both switches must be on before the area's store code is used, for the order of the list as
  // well as for ffsRmsStoreCode.
  const isAreaStoreFirst =
    ConfigHelper.isFulfillmentModuleEnabled() && ConfigHelper.isFulfillmentCNCEnabled();

  /** The screen knows a store by another of its codes. */
  const chooseByCode = (code: string) => {
    // A code that matches no store in posList is ignored, so the earlier choice stays. The step
    // receives the store's name, not the code from the screen.
    const store = findStore(posList, code);
    if (store) step.chooseStore(store.name);
  };
  const isAreaChecked = useSelector(ExperimentSelector.isPinChecked);
  const addressScreens = useAddressScreens(step, {
    isAreaChecked,
    isBookLoaded: true,
    isForLargeItems: details.hasLargeItems,
    onSaved: step.requestAddressChange,
    onPinned(address) {
      // The change is requested first, but no result is awaited here before going on.
      step.requestAddressChange(address);
      proceedAfterPin();
    },
  });
  // A function, so the list is put in order when a store screen opens and not on each render.
  const stores = () => putAreaStoreFirst(posList, isAreaStoreFirst ? areaStore : '');
  // For the store screens, large items count only if collection also needs a slot; the address
  // screens above get hasLargeItems alone.
  const storeParams = {
    selectedStore: findStore(posList, step.choice.storeCode),
    isForLargeItems: details.hasLargeItems && details.clickCollectSlotRequired,
    ffsRmsStoreCode: isAreaStoreFirst ? areaStore : '',
  };
  // The screen type follows the offered modes, not the length of posList, and the stores keep the
  // order they have in posList.
  const openPoints = (shouldShowPlaceSearchScreen: boolean) =>
    navigation.navigate('fodelStoresListScreen', {
      shouldShowPlaceSearchScreen,
      shippingDetails: details,
      clickCollectStores: posList,
      screenType: listOfferedModes(details).includes('store') ? ShippingType.Mixed : ShippingType.Fodel,
      onClickCollectStoreCallback: (point: CollectionPoint) =>
        isStation(point) ? step.chooseStation(point) : chooseByCode(point.rmsStoreCode),
    });
  return {
    ...addressScreens,
    // Replaces the function of the same name from the spread, so it has to stay below it. It
    // reports first and then calls the replaced one.
    openNewAddress() {
      report('cart', 'pin_user_location_on_map');
      if (isMapInCheckout && ConfigHelper.userMapSelectionEnabled()) {
        RecommendationsService.trackMonetateABTest(ClickEvents.Add_new_address_on_checkout_RegUsers);
      }
      addressScreens.openNewAddress();
    },
    openStoreMap: () =>
      navigation.navigate('storeMapSearch', {
        ...storeParams,
        data: stores(),
        onClickCollectStoreCallback: chooseByCode,
      }),
    openStoreSearch: () =>
      navigation.navigate('storeSearch', { ...storeParams, stores: stores(), onSelectedStore: chooseByCode }),
    openPointList: () => openPoints(false),
    openPointSearch: () => openPoints(true),
  };
}

export type PlaceScreens = ReturnType<typeof usePlaceScreens>;
