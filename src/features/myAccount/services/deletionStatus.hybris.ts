import { AuthGateway } from '@/features/session/services/AuthGateway';
import type { DeletionStatus } from './DeletionStatusTypes';

/** Whether the account may end now: an open order keeps it. */
export async function deletionStatus(): Promise<DeletionStatus> {
  const profile = await AuthGateway.profile();
  if (!profile) throw new Error('The profile did not come');
  return { mayDelete: profile.isAccountOkToDelete, isUnderWay: profile.isAccountDeletionInProgress };
}
