import { addressLines, phoneText } from '@/features/address/book/addressText';
import type { Address } from '@/models/Address';
import type { Destination } from './Checkout';

/** Digital goods such as gift cards have a recipient and no address. */
export function describeDestination(
  address: Address,
  kind: Destination['kind'],
  placeName?: unknown,
): Destination | undefined {
  const name = String(placeName || address.firstName);
  const lines = addressLines(address).filter(Boolean);
  if (lines.length > 0) return { kind, name, lines };
  const contact = [address.email || address.emailAddress, phoneText(address)].filter(Boolean);
  return contact.length > 0 ? { kind: 'contact', name, lines: contact } : undefined;
}
