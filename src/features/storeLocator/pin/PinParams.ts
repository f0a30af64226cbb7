import type { Pin } from '@/features/address/form/AddressValues';
import type { MapPlace } from '@/features/address/services/placeOfPin';
import type { Address } from '@/models/Address';

/** With what the map is opened, and who hears of the pin. */
export interface PinParams {
  /** The pin that there is already. */
  pin?: Pin;
  /** The saved address whose pin is set; none for a new one. */
  address?: Address;
  /** Whether a pin outside the saved address is asked about. */
  isAreaChecked?: boolean;
  /** Who has no address yet and sets no pin is led to the stores. */
  isForFirstAddress?: boolean;

  /** Gets the confirmed pin and what its place is called, where the map knows. */
  onPinConfirmed?: (pin: Pin, place?: MapPlace) => void;
  /** Gets the saved address once it has its new pin. */
  onAddressPinned?: (address: Address) => void;
  /** The shopper wants a new address at the pin instead. */
  onNewAddress?: (pin: Pin, place?: MapPlace) => void;
}
