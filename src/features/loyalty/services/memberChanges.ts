import { LoyaltyMemberLinkingStatus as Status } from '@/models/Loyalty';
import { acceptedFields } from '@/store/acceptedFields';
import type { Member } from './LoyaltyServiceTypes';

const changes = acceptedFields('membership');

const isLinked = ({ memberLinkingStatus }: Member): boolean =>
  [Status.Linked, Status.JustLinked].some((status) => status === memberLinkingStatus);

/** What the last step of joining has led to. The member's record may show it only later. */
export const memberChanges = {
  ...changes,
  /** Until the membership is linked, only the states of the steps are the shopper's own. */
  note(member: Member): void {
    const { memberLinkingStatus, accountEnquiryStatus } = member;
    if (memberLinkingStatus)
      changes.note(isLinked(member) ? member : { memberLinkingStatus, accountEnquiryStatus });
  },
  /** A linked record is never the older one. */
  applyTo: (member: Member): Member => (isLinked(member) ? member : changes.applyTo(member)),
};
