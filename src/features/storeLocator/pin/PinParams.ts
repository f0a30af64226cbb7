import type { AddressComponent } from '@/api/geocoding';
import type { MapLocation, MapLocationDetails } from '@/features/address/sharedAddressUtils';
import type { Address } from '@/models/Address';
import type { Position } from '@/platform/PositionTypes';

/** A confirmed pin. The two roots spell its latitude in their own way. */
export interface ConfirmedPin extends MapLocation, Position {}

type Proceed = (
  isBuyNow: boolean,
  slot: undefined,
  address: Address | undefined,
  isPinConfirmed: boolean,
  latitude?: string,
  longitude?: string,
) => void;

/** With what the map is opened. What was pinned comes back in the opener's own parameters, and by callback. */
export interface PinParams {
  /** The pin that there is already; a coordinate of 0 stands for none. */
  userRegionOnMap?: Partial<ConfirmedPin>;
  /** The saved address whose pin is set; none for a new one. */
  selectedHDAddress?: Address;
  isEnabledEMirateAreaMapFeature?: boolean;
  isCase?: 'savedAddress' | 'notSavedAddress';
  isFirstAddress?: boolean;
  isShippingScreen?: boolean;

  /** Gets the confirmed pin and what its place is called. */
  onPinConfirmed?: (pin: ConfirmedPin, details: MapLocationDetails) => void;
  setEmirateCallback?: (emirate?: AddressComponent) => void;
  /** Told true before a pin is handed back, false when the shopper leaves without one. */
  forceUpdateCallback?: (isConfirmed: boolean) => void;
  onChangeAddNewAddressClick?: (isNew: boolean) => void;
  /** Goes on to the payment once the address has its new pin. */
  proceedToPaymentCallback?: Proceed;
  clickOnConfirm?: Proceed;
}
