import { addressLines } from '@/features/address/addressText';
import type { Address } from '@/models/Address';
import type { Destination } from './Checkout';

/** Nothing where no parcel goes, as with e-gift cards. */
export function destinationOf(
  address: Address,
  kind: Destination['kind'],
  name = address.firstName,
): Destination | undefined {
  const lines = addressLines(address).filter(Boolean);
  return lines.length > 0 ? { kind, name, lines } : undefined;
}
