import { isUnanswered } from '@/api/classifyFailure';
import { AuthService } from '@/features/session/services/AuthService';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { AccountEnquiryStatus, LoyaltyMemberLinkingStatus as Status } from '@/models/Loyalty';
import { messageOf } from '@/store/request';
import { rememberShopperNow } from '@/store/shopperNow';
import { pollUntil } from '@/utils/pollUntil';
import { internationalNumber } from './confirmNumber';
import { joinMemory } from './joinMemory';
import { LoyaltyService } from './LoyaltyService';
import type { Member } from './LoyaltyServiceTypes';
import { LoyaltyError } from './loyaltyErrors';
import { isLinked, memberChanges } from './memberChanges';

const hasJoined = (member: Member): boolean =>
  isLinked(member) || member.memberLinkingStatus === Status.AccountCreationInProgress;

/**
 * Runs a step of joining. If it fails because its response was lost, or an earlier try has worked, the member's record
 * shows that. Then resolves to the member.
 */
export const runJoinStep = <Answer>(
  step: () => Promise<Answer>,
  hasWorked: (member: Member, error: unknown) => boolean = hasJoined,
): Promise<Answer | Member> =>
  step().catch(async (error) => {
    const isDone = (member: Member) => hasWorked(member, error);
    const member = await pollUntil(LoyaltyService.loadMember, isDone, isUnanswered(error) ? undefined : 1);
    if (!member || !isDone(member)) throw error;
    return member;
  });

const FOUND: Member = {
  memberLinkingStatus: Status.UnLinked,
  accountEnquiryStatus: AccountEnquiryStatus.UnLinkedAccount,
};

/**
 * Creates a membership. If the shopper's number has one already, a new one would replace it, with its points: unless the
 * shopper has refused it, resolves to the found one instead.
 */
export async function createUnlessFound<Answer>(create: () => Promise<Answer>): Promise<Answer | Member> {
  const hasShopperChanged = rememberShopperNow();
  // The number may have been changed on another phone.
  await AuthService.reloadProfile();
  const { accountEnquiryResult } = await LoyaltyService.lookUp(internationalNumber());
  const mayCreate = accountEnquiryResult !== FOUND.accountEnquiryStatus || (await joinMemory.isNotMine());
  // The next shopper's membership stays as it is. Callers ignore the result then.
  if (hasShopperChanged()) return FOUND;
  if (mayCreate) return create();
  memberChanges.note(FOUND);
  return FOUND;
}

/** Links the membership that was found for the account's number, or creates one with that number. */
export type JoinWay = 'link' | 'create';

const WAYS: Record<JoinWay, { step: () => Promise<unknown>; failure: TextKey }> = {
  link: { step: LoyaltyService.linkFoundMembership, failure: 'myAccount:ovantiPopupLinkAccountError' },
  create: {
    step: () => createUnlessFound(LoyaltyService.createInBackground),
    failure: 'myAccount:loyaltyErrorCreateDefault',
  },
};

/**
 * Makes the shopper a member, which needs a confirmed number. Resolves to false if that has a membership which the shopper
 * should see first. Otherwise fails with a text for the shopper.
 */
export async function joinProgramme(way: JoinWay): Promise<boolean> {
  const { step, failure } = WAYS[way];
  const answer = await runJoinStep(step).catch((error) => {
    throw new LoyaltyError(I18nService.t(failure), { reason: messageOf(error) });
  });
  return answer !== FOUND;
}
