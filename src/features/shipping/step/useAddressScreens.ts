import { useEffect } from 'react';
import { useLatest } from '@/components/base/useLatest';
import { pinOf } from '@/features/address/form/AddressValues';
import type { NewAddressParams } from '@/features/address/screens/NewAddressScreen';
import type { PinParams } from '@/features/storeLocator/pin/PinParams';
import type { Address } from '@/models/Address';
import { useAppNavigation } from '@/navigation/useAppNavigation';
import type { DeliveryStep } from './useDeliveryStep';

interface Settings extends Partial<Pick<NewAddressParams, 'isForLargeItems'>> {
  /** True when the shopper is asked about a pin outside the address. */
  isAreaChecked: boolean;
  isBookLoaded: boolean;
  onSaved: (address: Address, isNew: boolean) => void;
  /** Called when the address has a new pin, and the shopper wants to continue. */
  onPinned: (address: Address) => void;
}

/**
 * Opens the screens for adding and changing addresses. The first one opens by itself for a guest who has typed an address
 * and then signed in to an account with others: the shopper decides whether it is saved.
 */
export function useAddressScreens(
  { choiceSync, addresses, typedAddress }: DeliveryStep,
  { isAreaChecked, isBookLoaded, isForLargeItems, onSaved, onPinned }: Settings,
) {
  const navigation = useAppNavigation();
  const openForm = (params: Partial<NewAddressParams>) =>
    navigation.navigate('shippingAddressNewAddress', {
      ...params,
      isForLargeItems,
      isFrom: 'checkout',
      onCallback: (address: Address) => onSaved(address, !params.addressData?.id),
    });
  const openNewAddress = () => openForm({ addressData: typedAddress });

  const openTypedAddress = useLatest(() => {
    const { mode, address } = choiceSync.get().choice;
    if (typedAddress && !address && mode === 'home' && addresses.length > 0) openNewAddress();
  });
  useEffect(() => {
    if (isBookLoaded) openTypedAddress.current();
  }, [isBookLoaded, openTypedAddress]);

  return {
    openNewAddress,
    openAddressEditor: (addressData: Address) => openForm({ addressData }),
    openAddressMap(address: Address) {
      const params: PinParams = {
        address,
        pin: pinOf(address),
        isAreaChecked,
        onAddressPinned: onPinned,
        onNewAddress: (pin, place) => openForm({ pinned: { pin, place } }),
      };
      navigation.navigate('locationSelection', params);
    },
  };
}
