import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import type { Address } from '@/models/Address';
import { dispatchOrThrow } from '@/store/dispatchAndWait';
import { getState } from '@/store/getState';
import { addressLines } from '../book/addressText';

/** Includes the name, because two people at one address have an entry each. */
function getAddressKey(address: Address): string {
  const [street] = addressLines(address);
  return [address.firstName.trim(), address.regionAreaCode, street].join('\n');
}

export async function findInReloadedBook(typedAddress: Address): Promise<Address | undefined> {
  await dispatchOrThrow((callback) => UserActions.fetchUserAddresses({ callback }));
  const book = UserSelector.getUserAddresses(getState());
  return book.find((address) => getAddressKey(address) === getAddressKey(typedAddress));
}
