import { isUnanswered } from '@/api/classifyFailure';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import { LoyaltyMemberLinkingStatus as Status } from '@/models/Loyalty';
import { messageOf } from '@/store/request';
import { pollUntil } from '@/utils/pollUntil';
import { LoyaltyService } from './LoyaltyService';
import type { Member } from './LoyaltyServiceTypes';
import { LoyaltyError } from './loyaltyErrors';

const JOINED: unknown[] = [Status.Linked, Status.JustLinked, Status.AccountCreationInProgress];

/**
 * Runs a step of joining. If it fails, the member record tells whether it has worked nevertheless, now or at an earlier
 * try. Resolves to false if the back end says that it hasn't.
 */
export async function runJoinStep(step: () => Promise<unknown>, successStates = JOINED): Promise<boolean> {
  try {
    return (await step()) !== false;
  } catch (error) {
    const hasWorked = (member: Member) => successStates.includes(member.memberLinkingStatus);
    const member = await pollUntil(LoyaltyService.loadMember, hasWorked, isUnanswered(error) ? undefined : 1);
    if (!member || !hasWorked(member)) throw error;
    return true;
  }
}

/** Links the membership that was found for the account's number, or creates one with that number. */
export type JoinWay = 'link' | 'create';

const WAYS: Record<JoinWay, { step: () => Promise<boolean>; failure: TextKey }> = {
  link: { step: LoyaltyService.claimFound, failure: 'myAccount:ovantiPopupLinkAccountError' },
  create: { step: LoyaltyService.requestCreation, failure: 'myAccount:loyaltyErrorCreateDefault' },
};

/** Makes the shopper a member, which needs a confirmed number. Otherwise fails with a text for the shopper. */
export async function joinProgramme(way: JoinWay): Promise<void> {
  const { step, failure } = WAYS[way];
  let reason: string = 'ovanti_create_error_generic';
  try {
    if (await runJoinStep(step)) return;
  } catch (error) {
    reason = messageOf(error);
  }
  throw new LoyaltyError(I18nService.t(failure), { reason });
}
