import { UserSelector } from '@/features/session/state/UserSelector';
import { StorageService } from '@/storage/StorageService';
import { StoreProviderService } from '@/store/StoreProviderService';
import { shopperKnown } from '../transform/audience';

/** The groups that the back end counts the shopper to; its pages differ by them. */
export async function userGroupHash(): Promise<string> {
  const { getState } = StoreProviderService.getStore();
  if (!UserSelector.isUserLoggedIn(getState())) return '';
  const current = () => UserSelector.getUserProfile(getState())?.userGroupsHashString;
  // At a start the phone still knows those of the last visit.
  const known = current() ?? (await StorageService.getUserHash());
  if (known) return known;
  await shopperKnown();
  return current() ?? '';
}
