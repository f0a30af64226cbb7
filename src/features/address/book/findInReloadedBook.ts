import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import type { Address } from '@/models/Address';
import { pause } from '@/platform/pause';
import { dispatchOrThrow } from '@/store/dispatchAndWait';
import { getState } from '@/store/getState';
import { addressLines } from './addressText';

/** Includes the name, because two people at one address have an entry each. */
function getAddressKey(address: Address): string {
  const [street] = addressLines(address);
  return [address.firstName.trim(), address.regionAreaCode, street].join('\n');
}

export const findSameAddress = (book: readonly Address[], typedAddress: Address): Address | undefined =>
  book.find((address) => getAddressKey(address) === getAddressKey(typedAddress));

/** The typed address in the shopper's book. Throws when the book can't be loaded. */
export async function findInReloadedBook(typedAddress: Address): Promise<Address | undefined> {
  const findInNextRead = async () => {
    await dispatchOrThrow((callback) => UserActions.fetchUserAddresses({ callback }));
    return findSameAddress(UserSelector.getUserAddresses(getState()), typedAddress);
  };
  // A new address may show only with the second read.
  return (await findInNextRead()) ?? pause(1500).then(findInNextRead);
}
