import { LoyaltyMemberLinkingStatus as Status } from '@/models/Loyalty';
import { LoyaltyGateway } from './LoyaltyGateway';
import type { Member } from './LoyaltyGatewayTypes';

const TAKEN_IN: unknown[] = [Status.Linked, Status.JustLinked, Status.AccountCreationInProgress];

/** A step to a membership. It may have worked where its answer was lost: then the shopper's record tells it. */
export async function orMember<Answer>(
  step: () => Promise<Answer>,
  answerOf: (member: Member) => Answer,
): Promise<Answer> {
  try {
    return await step();
  } catch (error) {
    const member = await LoyaltyGateway.member().catch((): Member => ({}));
    if (!TAKEN_IN.includes(member.memberLinkingStatus)) throw error;
    return answerOf(member);
  }
}
