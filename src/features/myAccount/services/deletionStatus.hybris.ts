import { AuthGateway } from '@/features/session/services/AuthGateway';
import type { DeletionStatus } from './DeletionStatusTypes';

/** Tells whether the account can be deleted now: open orders prevent it. */
export async function deletionStatus(): Promise<DeletionStatus> {
  const profile = await AuthGateway.profile();
  if (!profile) throw new Error('The profile did not come');
  return { mayDelete: profile.isAccountOkToDelete, isUnderWay: profile.isAccountDeletionInProgress };
}
