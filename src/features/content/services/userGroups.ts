import { UserSelector } from '@/features/session/state/UserSelector';
import { StorageService } from '@/storage/StorageService';
import { getState } from '@/store/getState';
import { waitForShopper } from '../transform/audience';

/** Hash of the shopper's groups at the back end, whose pages depend on them. */
export async function userGroupHash(): Promise<string> {
  if (!UserSelector.isUserLoggedIn(getState())) return '';
  const current = () => UserSelector.getUserProfile(getState())?.userGroupsHashString;
  // At a start, the hash of the last visit is still stored.
  const userGroupsHash = current() ?? (await StorageService.getUserHash());
  if (userGroupsHash) return userGroupsHash;
  await waitForShopper();
  return current() ?? '';
}
