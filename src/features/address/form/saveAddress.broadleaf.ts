import { readCustomerAddress } from '@/features/account/broadleaf/customerRecords';
import { customerId } from '@/features/session/broadleaf/customerId';
import { UserActions } from '@/features/session/state/UserActions';
import type { Address } from '@/models/Address';
import { successOf } from '@/store/answerTo';
import { transformAddressToBLAddress } from '../broadleaf/transformAddressToBLAddress';

/** Writes the changes into the customer service's own record, so that its other fields survive. */
function recordOf(address: Address): Record<string, unknown> {
  const fields = transformAddressToBLAddress(address);
  if (!address.source) return fields;
  const before = transformAddressToBLAddress(readCustomerAddress(address.source));
  const changes = Object.entries(fields).filter(
    ([key, value]) => JSON.stringify(value) !== JSON.stringify(before[key]),
  );
  return { ...address.source, ...Object.fromEntries(changes) };
}

/** Adds an address to the shopper's book, or changes the one with its id. */
export async function saveAddress(address: Address): Promise<Address> {
  const data = { customerId: customerId(), addressId: address.id, updatedAddress: recordOf(address) };
  if (address.id) {
    await successOf((onCallback) => UserActions.updateAddress({ data: { data, onCallback } }));
    return address;
  }
  const answer = await successOf((onCallback) => UserActions.addUserAddress({ data, onCallback }));
  return answer.address as Address;
}
