import { Address } from '@/models/Address';
import { readModels, writeModel } from '@/models/model';
import { acceptedChanges } from '@/store/acceptedChanges';
import { acceptedDefault } from '@/store/acceptedFields';

const changes = acceptedChanges('addresses');
const defaultAddress = acceptedDefault('addresses', 'defaultAddress');
const billingAddress = acceptedDefault('billing addresses', 'isDefaultBillingAddress');

function noteDefaults({ id, isDefaultAddress, isDefaultBillingAddress }: Address): void {
  if (isDefaultAddress) defaultAddress.note(id);
  if (isDefaultBillingAddress) billingAddress.note(id);
}

/** Added, changed and deleted addresses, for the loaded lists that don't show them yet. */
export const addressChanges = {
  noteAdded(address: Address): void {
    changes.note({ id: address.id, type: 'added', fields: writeModel(address) });
    noteDefaults(address);
  },
  noteChanged(address: Address): void {
    // The service's own record may be newer, and it may suggest another form of the address now.
    const { source, tempAddress, tempAddressPK, ...fields } = writeModel(address);
    changes.note({ id: address.id, type: 'changed', fields });
    noteDefaults(address);
  },
  /** The shopper has taken or declined the form that the service had suggested. */
  noteAnswered(address: Address): void {
    addressChanges.noteChanged(address);
    const fields = { tempAddress: false, tempAddressPK: '' };
    changes.note({ id: address.id, type: 'changed', fields });
  },
  noteDefault: defaultAddress.note,
  noteRemovalAfter: changes.noteRemovalAfter,
  applyTo(addresses: Address[]): Address[] {
    const entries = addresses.map((address) => ({ ...writeModel(address), id: address.id }));
    return readModels(Address, billingAddress.applyTo(defaultAddress.applyTo(changes.applyTo(entries))));
  },
};
