import { Address } from '@/models/Address';
import { readModel, readModels, writeModel } from '@/models/model';
import { isHybris } from '@/root';
import { acceptedChanges } from '@/store/acceptedChanges';
import { acceptedDefault } from '@/store/acceptedFields';
import { getState } from '@/store/getState';
import { isRecord } from '@/utils/isRecord';
import { UserSelector } from '../state/UserSelector';

const changes = acceptedChanges('addresses');
const defaultAddress = acceptedDefault('addresses', 'defaultAddress');
const billingAddress = acceptedDefault('billing addresses', 'isDefaultBillingAddress');

function noteDefaults({ id, isDefaultAddress, isDefaultBillingAddress }: Address): void {
  if (isDefaultAddress) defaultAddress.note(id);
  if (isDefaultBillingAddress) billingAddress.note(id);
}

const isFilled = (value: unknown): boolean =>
  isRecord(value) ? Object.values(value).some(isFilled) : Boolean(value);

/** False for billing addresses typed at Broadleaf: their region is a country, and their area a state. */
export const isDeliverable = ({ country, regionCode }: Address): boolean =>
  isHybris || regionCode === '' || regionCode !== country;

/** Services may answer with less than is known of an address. */
export const completeAddress = (answer: Address, known: Address, isTold = isFilled): Address =>
  readModel(Address, {
    ...writeModel(known),
    ...Object.fromEntries(Object.entries(writeModel(answer)).filter(([, value]) => isTold(value))),
  });

/** Adds what the book has known, except flags. An address that has moved has another door, and so keeps nothing. */
function completeFromBook(address: Address): Address {
  const known = UserSelector.getUserAddresses(getState()).find(({ id }) => id === address.id);
  const isMoved = address.regionAreaCode !== '' && address.regionAreaCode !== known?.regionAreaCode;
  if (!known || isMoved) return address;
  return completeAddress(address, known, (value) => value === false || isFilled(value));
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
    const entries = addresses.map((one) => ({ ...writeModel(completeFromBook(one)), id: one.id }));
    return readModels(Address, billingAddress.applyTo(defaultAddress.applyTo(changes.applyTo(entries))));
  },
};
