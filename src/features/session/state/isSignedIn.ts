import { getState } from '@/store/getState';
import { UserSelector } from './UserSelector';

/** For code outside screens. */
export const isSignedIn = (): boolean => UserSelector.isUserLoggedIn(getState());
