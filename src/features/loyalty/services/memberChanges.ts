import { LoyaltyMemberLinkingStatus as Status } from '@/models/Loyalty';
import { acceptedFields } from '@/store/acceptedFields';
import { rememberShopperNow } from '@/store/shopperNow';
import type { Member } from './LoyaltyServiceTypes';

const changes = acceptedFields('membership');

const note = (member: Member): void => {
  const { memberLinkingStatus, accountEnquiryStatus } = member;
  if (memberLinkingStatus)
    changes.note(isLinked(member) ? member : { memberLinkingStatus, accountEnquiryStatus });
};

const isLinked = ({ memberLinkingStatus }: Member): boolean =>
  [Status.Linked, Status.JustLinked].some((status) => status === memberLinkingStatus);

/** What the last step of joining has led to. The member's record may show it only later. */
export const memberChanges = {
  /** Called when another step begins. */
  forget: changes.forget,
  note,
  /** Waits for a request, then notes the member as it has become, unless it was another shopper's. */
  async noteAfter<Answer>(
    request: Promise<Answer>,
    describe: (answer: Answer) => Member | undefined,
  ): Promise<Answer> {
    const hasShopperChanged = rememberShopperNow();
    const answer = await request;
    const member = describe(answer);
    if (member && !hasShopperChanged()) note(member);
    return answer;
  },
  /** A linked record is never the older one. */
  applyTo: (member: Member): Member => (isLinked(member) ? member : changes.applyTo(member)),
};
