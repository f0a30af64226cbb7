import { pinOf } from '@/features/address/form/AddressValues';
import type { NewAddressParams } from '@/features/address/screens/NewAddressScreen';
import type { PinParams } from '@/features/storeLocator/pin/PinParams';
import type { Address } from '@/models/Address';
import type { AppNavigation } from '@/navigation/useAppNavigation';

interface Settings extends Partial<Pick<NewAddressParams, 'isForLargeItems'>> {
  /** True when the shopper is asked about a pin outside the address. */
  isAreaChecked: boolean;
  onSaved: (address: Address, isNew: boolean) => void;
  /** Called when the address has a new pin, and the shopper wants to continue. */
  onPinned: (address: Address) => void;
}

export function createAddressNavigation(
  navigation: AppNavigation,
  { isAreaChecked, isForLargeItems, onSaved, onPinned }: Settings,
) {
  const openForm = (params: Partial<NewAddressParams>) =>
    navigation.navigate('shippingAddressNewAddress', {
      ...params,
      isForLargeItems,
      isFrom: 'checkout',
      onCallback: (address: Address) => onSaved(address, !params.addressData),
    });
  return {
    openNewAddress: () => openForm({}),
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
