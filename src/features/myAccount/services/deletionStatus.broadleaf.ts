import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { shopperNow } from '@/store/shopperNow';
import type { DeletionStatus } from './DeletionStatusTypes';

/** Tells whether the account can be deleted now: open orders prevent it. */
export async function deletionStatus(): Promise<DeletionStatus> {
  const answer = await BLCustomerRepository.fetchAccountDeletionStatus(shopperNow());
  return { mayDelete: answer.isAccountOkToDelete, isUnderWay: answer.isAccountDeletionInProgress };
}
