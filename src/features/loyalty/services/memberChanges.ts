import { LoyaltyMemberLinkingStatus as Status } from '@/models/Loyalty';
import { acceptedFields } from '@/store/acceptedFields';
import type { Member } from './LoyaltyServiceTypes';

const lastStep = acceptedFields('membership');

export const isLinked = ({ memberLinkingStatus }: Member): boolean =>
  [Status.Linked, Status.JustLinked].some((status) => status === memberLinkingStatus);

/** What the last step of joining has led to. The member's record may show it only later. */
export const memberChanges = {
  note(member: Member): void {
    lastStep.forget();
    lastStep.note(member);
  },
  /** Waits for a step. Resolves to the member that it leads to, as far as its response tells. */
  noteAfter(response: Promise<Member>, usualOutcome: Member = {}): Promise<Member> {
    // Whoever reads the record meanwhile wants to know whether this step has worked.
    lastStep.forget();
    const outcome = response.then((member) => ({ ...usualOutcome, ...member }));
    return lastStep.noteAfter(outcome, (member) => member);
  },
  /** A linked record is never the older one. */
  applyTo: (record: Member): Member => (isLinked(record) ? record : lastStep.applyTo(record)),
};
