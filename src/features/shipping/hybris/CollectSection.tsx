/*
 * Shows the place where the shopper collects the order, as a CollectPlace card for either kind of
 * place. The mode in the step's choice picks the branch: a partner's station comes ready from the
 * step, while a store is looked up by its code in the details. Both are reduced to name, address
 * and hours, and presses go up to the parent.
 */
import { useSelector } from 'react-redux';
import type { ShippingDetails } from '@/features/cart/models/ShippingDetails.hybris';
import { UserSelector } from '@/features/session/state/UserSelector';
import { findStore } from '@/features/storeLocator/storeList';
import { CollectPlace, type Place } from '../components/CollectPlace';
import type { DeliveryStep } from './useDeliveryStep';

interface Props {
  details: ShippingDetails;
  step: DeliveryStep;
  isDefaultStore: boolean;
  onDefaultPress: () => void;
  onChooseStorePress: () => void;
  onChoosePointPress: () => void;
}

/** In which store, or at which of the partner's shops. */
export function CollectSection({
  details,
  step,
  isDefaultStore,
  onDefaultPress,
  onChooseStorePress,
  onChoosePointPress,
}: Props) {
  const isSignedIn = useSelector(UserSelector.isUserLoggedIn);
  const { mode, storeCode } = step.choice;
  // Every other mode falls through to the store branch, even home delivery, during which the
  // parent keeps this section mounted but hidden.
  if (mode === 'point') {
    const { station } = step;
    const place: Place | undefined = station && {
      name: station.stationName,
      address: station.addressInfo,
      hours: station.extraInfo ?? '',
    };
    return (
      <CollectPlace
        place={place}
        isStore={false}
        takesCash={details.isFodelCODAvailable}
        onChoosePress={onChoosePointPress}
      />
    );
  }
  const store = findStore(details.clickCollectData.posList, storeCode);
  const place: Place | undefined = store && {
    name: store.displayName,
    address: store.address.formattedAddress,
    hours: store.workingHours,
  };
  // The default switch gets a handler only for a signed-in shopper whose store has isDefault
  // exactly false; with true, no flag or no store it gets undefined.
  return (
    <CollectPlace
      place={place}
      isStore
      onChoosePress={onChooseStorePress}
      isDefault={isDefaultStore}
      onDefaultPress={isSignedIn && store?.isDefault === false ? onDefaultPress : undefined}
    />
  );
}
