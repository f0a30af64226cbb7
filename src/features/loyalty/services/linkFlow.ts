import { AccountEnquiryStatus, LoyaltyMemberLinkingStatus as Status } from '@/models/Loyalty';
import { isHybris } from '@/root';
import { isExplained } from './linkFailures';
import type { LoyaltyError } from './loyaltyErrors';

/** Step that the shopper has to take next, according to the member record. */
export type LinkStep = 'landing' | 'code' | 'claim' | 'error' | 'member';

interface Record {
  memberLinkingStatus?: unknown;
  accountEnquiryStatus?: unknown;
}

const STEPS: Partial<{ [status: string]: LinkStep }> = {
  [Status.UnLinked]: 'landing',
  [Status.AuthorizationPending]: 'code',
  [Status.VerificationPending]: 'code',
  [Status.Linked]: 'member',
  [Status.JustLinked]: 'member',
};

export function stepOf(record: Record | null): LinkStep {
  if (record?.memberLinkingStatus !== Status.VerificationCompleted) {
    return STEPS[String(record?.memberLinkingStatus)] ?? 'error';
  }
  const { accountEnquiryStatus: enquiryStatus } = record;
  const isFree = enquiryStatus === AccountEnquiryStatus.UnLinkedAccount || (!isHybris && !enquiryStatus);
  return isFree ? 'claim' : 'error';
}

/** Whether a record shows a step after the code. One from before the link says that there is none. */
export const isPastCode = (record: Record): boolean => !['landing', 'code'].includes(stepOf(record));

/** Page to open after a step: the next step's, the first one, or none. */
export function pageAfterStep(previousRecord: Record | null, record: Record): LinkStep | 'start' | 'stay' {
  const step = stepOf(record);
  const hasPage = step === 'code' || step === 'claim';
  if (hasPage && previousRecord && stepOf(previousRecord) === step) return 'stay';
  return hasPage || record.memberLinkingStatus === Status.VerificationCompleted ? step : 'start';
}

/** The step after a refusal: a page that explains it, a fresh start, or a text on the current page. */
export function afterRefusal({
  reason,
  isLocked,
}: Pick<LoyaltyError, 'reason' | 'isLocked'>): 'explain' | 'start' | 'stay' {
  if (isExplained(reason)) return 'explain';
  return isLocked || reason === 'loyalty.card.enquiry.limit.exceeded' ? 'start' : 'stay';
}
