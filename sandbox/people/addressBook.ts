import { knownArea } from '../delivery/areas';
import type { Account, SavedAddress } from './accounts';

/** Changes to an address. Missing fields stay as they were. */
export type AddressChange = Partial<Omit<SavedAddress, 'id' | 'storeCode'>>;

/** Adds the area's region and store to an address. */
function addAreaFacts(change: AddressChange): AddressChange & { storeCode?: string } {
  if (!change.area) return change;
  const area = knownArea(change.area);
  return {
    ...change,
    region: area.region,
    storeCode: area.storeCode,
    latitude: change.latitude || area.latitude,
    longitude: change.longitude || area.longitude,
  };
}

/** A new address: the given fields, and defaults for the others. */
export const newAddress = (id: string, change: AddressChange): SavedAddress => ({
  type: 'Home',
  area: '',
  region: '',
  line1: '',
  line2: '',
  block: '',
  landmark: '',
  postalCode: '',
  shortCode: '',
  latitude: 0,
  longitude: 0,
  storeCode: '',
  isDefault: false,
  ...addAreaFacts(change),
  id,
});

/** The addresses of one account. The first one is the default until another is chosen. */
export function addressBookOf(account: Account) {
  const makeDefault = (chosen: SavedAddress): void => {
    for (const address of account.addresses) address.isDefault = address === chosen;
  };
  const find = (id: string): SavedAddress | undefined =>
    account.addresses.find((address) => address.id === id);
  return {
    find,
    add(change: AddressChange): SavedAddress {
      const id = String(Date.now() + account.addresses.length);
      const address = newAddress(id, change);
      account.addresses.push(address);
      if (address.isDefault || account.addresses.length === 1) makeDefault(address);
      return address;
    },
    change(address: SavedAddress, change: AddressChange): void {
      const wasDefault = address.isDefault;
      Object.assign(address, addAreaFacts(change), { isDefault: wasDefault });
      if (change.isDefault) makeDefault(address);
    },
    /** Accepts or declines the shop's suggestion, which is removed. */
    answer(address: SavedAddress, isRight: boolean): void {
      if (isRight) Object.assign(address, address.suggestion);
      address.suggestion = undefined;
    },
    remove(id: string): boolean {
      const address = find(id);
      if (!address) return false;
      account.addresses = account.addresses.filter((other) => other !== address);
      if (address.isDefault && account.addresses[0]) makeDefault(account.addresses[0]);
      return true;
    },
  };
}
