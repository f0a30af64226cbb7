import { useSelector } from 'react-redux';
import type { ShippingDetails } from '@/features/cart/models/hybris/ShippingDetails';
import { UserSelector } from '@/features/session/state/UserSelector';
import { findStore } from '@/features/storeLocator/storeList';
import { CollectPlace } from '../components/CollectPlace';
import { deliveryEstimateText } from '../hybris/deliveryEstimateText';
import type { DeliveryStep } from './useDeliveryStep';
import type { PlaceScreens } from './usePlaceScreens';

interface Props {
  details: ShippingDetails;
  step: DeliveryStep;
  isDefaultStore: boolean;
  onDefaultPress: () => void;
  places: PlaceScreens;
}

export function CollectSection({ details, step, isDefaultStore, onDefaultPress, places }: Props) {
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const { mode, storeCode } = step.choice;
  const deliveryEstimate = step.isChanging ? '' : deliveryEstimateText(details);
  if (mode === 'point') {
    return (
      <CollectPlace
        place={step.station}
        isStore={false}
        readyText={deliveryEstimate}
        takesCash={details.isFodelCODAvailable}
        onChoosePress={places.openPointList}
        onSearchPress={places.openPointSearch}
      />
    );
  }
  const store = findStore(details.clickCollectData.posList, storeCode);
  return (
    <CollectPlace
      place={store}
      directions={details.clickCollectSlotRequired ? store?.pickupDirections : ''}
      isStore
      // With large items, everything is handed out at a time that the shopper chooses.
      readyText={details.clickCollectSlotRequired ? '' : deliveryEstimate}
      onChoosePress={places.openStoreMap}
      onSearchPress={places.openStoreSearch}
      isDefault={isDefaultStore}
      onDefaultPress={
        isSignedIn && !details.isFodelEnabled && store?.isDefault === false ? onDefaultPress : undefined
      }
    />
  );
}
