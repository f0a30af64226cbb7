import { isHybris } from '@/root';
import { StorageService } from '@/storage/StorageService';
import { StoreProviderService } from '@/store/StoreProviderService';

interface Shopper {
  profile?: { userGroupsHashString?: string } | null;
}

/** The groups that the back end counts the shopper to; its pages differ by them. */
export async function userGroupHash(): Promise<string> {
  if (isHybris) return StorageService.getUserHash();
  const { profile } = (StoreProviderService.getStore().getState().user ?? {}) as Shopper;
  return profile?.userGroupsHashString ?? '';
}
