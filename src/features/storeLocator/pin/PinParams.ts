import type { Pin } from '@/features/address/form/AddressValues';
import type { MapPlace } from '@/features/address/services/findAreaOfPlace';
import type { Address } from '@/models/Address';

/** Parameters of the map, with the callback for the pin. */
export interface PinParams {
  /** The existing pin. */
  pin?: Pin;
  /** The saved address that gets the pin; missing for a new one. */
  address?: Address;
  /** True when a pin outside the saved address leads to a question. */
  isAreaChecked?: boolean;
  /** Leads shoppers without an address to the stores when they set no pin. */
  isForFirstAddress?: boolean;

  /** Called with the confirmed pin and the place's name, if the map knows it. */
  onPinConfirmed?: (pin: Pin, place?: MapPlace) => void;
  /** Gets the saved address once it has its new pin. */
  onAddressPinned?: (address: Address) => void;
  /** The shopper wants a new address at the pin instead. */
  onNewAddress?: (pin: Pin, place?: MapPlace) => void;
}
