import { BLService } from '@/api/broadleaf/BLService';
import { shopperNow } from '@/store/visit';
import type { DeletionStatus } from './DeletionStatusTypes';

/** Whether the account may end now: an open order keeps it. */
export async function deletionStatus(): Promise<DeletionStatus> {
  const answer = await BLService.getInstance().fetchAccountDetletionStatus(shopperNow());
  return { mayDelete: answer.isAccountOkToDelete, isUnderWay: answer.isAccountDeletionInProgress };
}
