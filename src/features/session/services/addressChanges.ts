import { Address } from '@/models/Address';
import { readModels, writeModel } from '@/models/model';
import { acceptedChanges } from '@/store/acceptedChanges';

const changes = acceptedChanges('addresses');

/** Added, changed and deleted addresses, for the loaded lists that don't show them yet. */
export const addressChanges = {
  noteSaved: (address: Address): void =>
    changes.note({ id: address.id, type: 'added', fields: writeModel(address) }),
  noteRemoved: (id: string): void => changes.note({ id, type: 'removed' }),
  applyTo: (addresses: Address[]): Address[] =>
    readModels(
      Address,
      changes.applyTo(addresses.map((address) => ({ ...writeModel(address), id: address.id }))),
    ),
};
