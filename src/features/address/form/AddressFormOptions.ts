import type { Address } from '@/models/Address';
import type { Area } from '../models/Area';
import type { MapPlace } from '../services/findAreaOfPlace';
import type { ContactValues, Pin } from './AddressValues';

/** Result of looking up the short national address that was typed. */
export interface ShortAddress {
  code: string;
  /** Street and place, as the post writes them. */
  street: string;
  /** The reason why it cannot be used. */
  fault: string;
}

export interface AddressFormOptions {
  /** True inside the delivery step, whose own button submits the form. */
  isInStep?: boolean;
  existingAddress?: Address;
  /** Known values of these fields. */
  contact?: ContactValues;
  /** Countries and states, no phone number and no pin. */
  isForBilling?: boolean;
  isMapEnabled?: boolean;
  isForOrder?: boolean;
  /** Opens the map at once for shoppers who haven't named a place yet. */
  opensMap?: boolean;
  pinned?: { pin: Pin; place?: MapPlace };
  /** True when the cart has large items, which one city's warehouse sends. */
  isForLargeItems?: boolean;
  onAreaChange?: (area: Area) => void;
  /** Gets the address: the saved one of a shopper, a guest's as it was typed. */
  onSubmitSuccess?: (address: Address) => unknown;
  onSubmitError?: (error: unknown) => void;
}
