import { LoyaltyMemberLinkingStatus as Status } from '@/models/Loyalty';
import { acceptedFields } from '@/store/acceptedFields';
import { getState } from '@/store/getState';
import { type Member, NO_MEMBER } from './LoyaltyServiceTypes';

const changes = acceptedFields('membership');

export const isLinked = ({ memberLinkingStatus }: Member): boolean =>
  [Status.Linked, Status.JustLinked].some((status) => status === memberLinkingStatus);

/** An unlinked shopper may have a membership all the same. Unless the answer tells, a new one would replace it. */
const isWhole = ({ memberLinkingStatus, accountEnquiryStatus }: Member): boolean =>
  Boolean(memberLinkingStatus === Status.UnLinked ? accountEnquiryStatus : memberLinkingStatus);

/** What a step has led to; nothing if its answer doesn't say. */
function readFields(member: Member): Member | undefined {
  const { memberLinkingStatus, accountEnquiryStatus } = member;
  if (!memberLinkingStatus) return undefined;
  return isLinked(member) ? member : { memberLinkingStatus, accountEnquiryStatus };
}

/** What the last step of joining has led to. The member's record may show it only later. */
export const memberChanges = {
  /** Called when another step begins. */
  forget: changes.forget,
  /** Waits for a request, then notes the member that it leads to, unless it was another shopper's. */
  noteAfter: <Response>(request: Promise<Response>, outcome?: Member): Promise<Response> =>
    changes.noteAfter(request, (response) => readFields(outcome ?? (response as Member))),
  /**
   * Reads the member. An answer that lacks the state takes none away, and counts only if it comes twice. If there is none,
   * the last step tells the state.
   */
  async load(read: () => Promise<Member>): Promise<Member> {
    const firstAnswer = await read().catch((error) => {
      const lastStep: Member = changes.applyTo({});
      if (!lastStep.memberLinkingStatus) throw error;
      return { ...getState().loyalty.loyalty, ...lastStep };
    });
    const answer = isWhole(firstAnswer) ? firstAnswer : await read();
    const member = {
      ...NO_MEMBER,
      ...(!answer.memberLinkingStatus && getState().loyalty.loyalty),
      ...answer,
    };
    // A linked record is never the older one.
    return isLinked(member) ? member : changes.applyTo(member);
  },
};
