import { AuthService } from '@/features/session/services/AuthService';
import type { DeletionStatus } from './DeletionStatusTypes';

/** Tells whether the account can be deleted now: open orders prevent it. */
export async function deletionStatus(): Promise<DeletionStatus> {
  const profile = await AuthService.profile();
  if (!profile) throw new Error('The profile could not be loaded');
  return { mayDelete: profile.isAccountOkToDelete, isUnderWay: profile.isAccountDeletionInProgress };
}
