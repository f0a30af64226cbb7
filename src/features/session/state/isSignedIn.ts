import { StoreProviderService } from '@/store/StoreProviderService';
import { UserSelector } from './UserSelector';

/** For code outside screens. */
export const isSignedIn = (): boolean =>
  UserSelector.isUserLoggedIn(StoreProviderService.getStore().getState());
