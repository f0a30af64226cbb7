import { ApiClientError } from '@/api/ApiClientError';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import type { Address } from '@/models/Address';
import { dispatchOrThrow } from '@/store/dispatchAndWait';
import { getState } from '@/store/getState';
import { pollUntil } from '@/utils/pollUntil';
import { addressLines } from '../book/addressText';

/** Includes the name, because two people at one address have an entry each. */
function getAddressKey(address: Address): string {
  const [street] = addressLines(address);
  return [address.firstName.trim(), address.regionAreaCode, street].join('\n');
}

/** The typed address in the shopper's book, which may show a new one only with its second read. */
export async function findInReloadedBook(typedAddress: Address): Promise<Address | undefined> {
  const isTyped = (address: Address) => getAddressKey(address) === getAddressKey(typedAddress);
  const loadBook = async () => {
    await dispatchOrThrow((callback) => UserActions.fetchUserAddresses({ callback }));
    return UserSelector.getUserAddresses(getState());
  };
  const book = await pollUntil(loadBook, (addresses) => addresses.some(isTyped), 2);
  if (!book) throw new ApiClientError();
  return book.find(isTyped);
}
