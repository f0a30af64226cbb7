import { StorageService } from '@/storage/StorageService';
import { useOptionalData } from '@/store/useOptionalData';

/** Tells whether the shopper signed in with a password. Accounts of Facebook and Apple may have none. */
export function useHasPassword(): boolean {
  const signInType = useOptionalData(StorageService.getSignInType);
  return !signInType || signInType === 'email';
}
