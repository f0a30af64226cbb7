import { LoyaltyMemberLinkingStatus as Status } from '@/models/Loyalty';
import type { Member } from './LoyaltyServiceTypes';
import { type Operation, requireAccepted } from './loyaltyErrors';
import { memberChanges } from './memberChanges';

const USUAL_OUTCOMES: Partial<Record<Operation, Member>> = {
  linkAccount: { memberLinkingStatus: Status.AuthorizationPending },
  requestOtp: { memberLinkingStatus: Status.VerificationPending },
  createAccount: { memberLinkingStatus: Status.AccountCreationInProgress },
};

/** Waits until a step of joining is accepted. Resolves to the member that it leads to, also if the response is empty. */
export const takeJoinStep = (
  operation: Operation,
  request: Promise<Member>,
  usualOutcome = USUAL_OUTCOMES[operation],
): Promise<Member> => memberChanges.noteAfter(requireAccepted(operation, request), usualOutcome);
