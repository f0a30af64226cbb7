import { isUnanswered } from '@/api/classifyFailure';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { AccountEnquiryStatus, LoyaltyMemberLinkingStatus as Status } from '@/models/Loyalty';
import { messageOf } from '@/store/request';
import { pollUntil } from '@/utils/pollUntil';
import { LoyaltyService } from './LoyaltyService';
import { type Member, NO_MEMBER } from './LoyaltyServiceTypes';
import { LoyaltyError } from './loyaltyErrors';
import { memberChanges } from './memberChanges';
import { lookUpOwnNumber } from './offerMembership';

const JOINED: unknown[] = [Status.Linked, Status.JustLinked, Status.AccountCreationInProgress];

/** After a failed step, the member's record may show that it has worked nevertheless. */
export async function findChangedMember(
  error: unknown,
  hasChanged: (member: Member) => boolean,
): Promise<Member | undefined> {
  const isSilent = error instanceof LoyaltyError ? !error.reason : isUnanswered(error);
  const member = await pollUntil(LoyaltyService.loadMember, hasChanged, isSilent ? undefined : 1);
  return member && hasChanged(member) ? member : undefined;
}

/** Runs a step of joining. It also succeeds if it has worked at an earlier try, and then resolves to the member. */
export const runJoinStep = <Answer>(
  step: () => Promise<Answer>,
  successStates = JOINED,
): Promise<Answer | Member> =>
  step().catch(async (error) => {
    const hasWorked = ({ memberLinkingStatus }: Member) => successStates.includes(memberLinkingStatus);
    const member = await findChangedMember(error, hasWorked);
    if (!member) throw error;
    return member;
  });

/** Finds the membership that the shopper's number has already. A new one would replace it, with its points. */
export async function findOwnMembership(): Promise<Member | undefined> {
  const { accountEnquiryResult: accountEnquiryStatus } = (await lookUpOwnNumber()) ?? {};
  if (accountEnquiryStatus !== AccountEnquiryStatus.UnLinkedAccount) return undefined;
  return memberChanges.noteAfter(Promise.resolve({ ...NO_MEMBER, accountEnquiryStatus }), (found) => found);
}

export const createUnlessFound = async (): Promise<Member> =>
  (await findOwnMembership()) ?? LoyaltyService.create();

/** Links the membership that was found for the account's number, or creates one with that number. */
export type JoinWay = 'link' | 'create';

const WAYS: Record<JoinWay, { step: () => Promise<unknown>; failure: TextKey }> = {
  link: { step: LoyaltyService.claimFound, failure: 'myAccount:ovantiPopupLinkAccountError' },
  create: { step: LoyaltyService.requestCreation, failure: 'myAccount:loyaltyErrorCreateDefault' },
};

/** Makes the shopper a member, which needs a confirmed number. Otherwise fails with a text for the shopper. */
export async function joinProgramme(way: JoinWay): Promise<void> {
  const { step, failure } = WAYS[way];
  await runJoinStep(step).catch((error) => {
    throw new LoyaltyError(I18nService.t(failure), { reason: messageOf(error) });
  });
}
