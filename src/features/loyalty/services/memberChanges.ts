import { LoyaltyMemberLinkingStatus as Status } from '@/models/Loyalty';
import { acceptedFields } from '@/store/acceptedFields';
import { getState } from '@/store/getState';
import { type Member, NO_MEMBER } from './LoyaltyServiceTypes';

const changes = acceptedFields('membership');

const isLinked = ({ memberLinkingStatus }: Member): boolean =>
  [Status.Linked, Status.JustLinked].some((status) => status === memberLinkingStatus);

/** What a step has led to; nothing if its answer doesn't say. */
function readFields(member: Member = {}): Member | undefined {
  const { memberLinkingStatus, accountEnquiryStatus } = member;
  if (!memberLinkingStatus) return undefined;
  return isLinked(member) ? member : { memberLinkingStatus, accountEnquiryStatus };
}

/** What the last step of joining has led to. The member's record may show it only later. */
export const memberChanges = {
  /** Called when another step begins. */
  forget: changes.forget,
  /** Waits for a request, then notes the member as it has become, unless it was another shopper's. */
  noteAfter: <Answer>(
    request: Promise<Answer>,
    describe: (answer: Answer) => Member | undefined,
  ): Promise<Answer> => changes.noteAfter(request, (answer) => readFields(describe(answer))),
  /** A linked record is never the older one, and an answer that names no state changes none. */
  applyTo(answer: Member): Member {
    const member = answer.memberLinkingStatus
      ? answer
      : { ...NO_MEMBER, ...getState().loyalty.loyalty, ...answer };
    return isLinked(member) ? member : changes.applyTo(member);
  },
};
