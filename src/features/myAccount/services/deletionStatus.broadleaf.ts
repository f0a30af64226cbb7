import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { shopperNow } from '@/store/visit';
import type { DeletionStatus } from './DeletionStatusTypes';

/** Whether the account may end now: an open order keeps it. */
export async function deletionStatus(): Promise<DeletionStatus> {
  const answer = await BLCustomerRepository.fetchAccountDetletionStatus(shopperNow());
  return { mayDelete: answer.isAccountOkToDelete, isUnderWay: answer.isAccountDeletionInProgress };
}
