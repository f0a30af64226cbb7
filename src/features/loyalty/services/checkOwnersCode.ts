import { LoyaltyMemberLinkingStatus as Status } from '@/models/Loyalty';
import { pollUntil } from '@/utils/pollUntil';
import { LoyaltyService } from './LoyaltyService';
import type { Member } from './LoyaltyServiceTypes';
import { isPastCode } from './linkFlow';

/**
 * Checks the code of the membership's owner, and tells the next step. If the response only says that the code is right,
 * the member's record has that step, perhaps some seconds later.
 */
export async function checkOwnersCode(
  ...[channel, code]: Parameters<typeof LoyaltyService.checkCode>
): Promise<Member> {
  const response = await LoyaltyService.checkCode(channel, code);
  if (response.memberLinkingStatus) return response;
  const member = await pollUntil(LoyaltyService.loadMember, isPastCode);
  return member && isPastCode(member) ? member : { memberLinkingStatus: Status.VerificationCompleted };
}
