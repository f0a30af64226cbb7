import { UserSelector } from '@/features/session/state/UserSelector';
import { StorageService } from '@/storage/StorageService';
import { StoreProviderService } from '@/store/StoreProviderService';
import { shopperKnown } from '../transform/audience';

/** Hash of the shopper's groups at the back end, whose pages depend on them. */
export async function userGroupHash(): Promise<string> {
  const { getState } = StoreProviderService.getStore();
  if (!UserSelector.isUserLoggedIn(getState())) return '';
  const current = () => UserSelector.getUserProfile(getState())?.userGroupsHashString;
  // At a start, the hash of the last visit is still stored.
  const known = current() ?? (await StorageService.getUserHash());
  if (known) return known;
  await shopperKnown();
  return current() ?? '';
}
