import { LoyaltyMemberLinkingStatus } from '@/models/Loyalty';

export type Member = Record<string, unknown>;

/** The record of a shopper for whom the programme has none. */
export const NO_MEMBER: Member = {
  memberLinkingStatus: LoyaltyMemberLinkingStatus.UnLinked,
  accountEnquiryStatus: '',
};

/** The outcome of a new link. */
export const LINKED_MEMBER: Member = {
  memberLinkingStatus: LoyaltyMemberLinkingStatus.Linked,
  message: 'loyalty.sso.link.success',
  // The record of an open membership has no points.
  pointsAvailable: null,
};

/** Codes of the programme for the kinds of numbers. */
export const NumberKind = { card: 'CN', mobile: 'MN' } as const;
export type NumberKind = (typeof NumberKind)[keyof typeof NumberKind];

type Channel = 'SMS' | 'EMAIL';

/** The programme's data about a mobile number. */
export interface LookUp {
  accountEnquiryResult: string;
  firstName?: string;
  displayName?: string;
  mobileNumber?: string;
  cardNumber?: string;
}

export interface CardApplication {
  /** "UNDER_REVIEW" or "APPROVED" where the shopper has applied before. */
  applicationStatus?: string;
  applicationURL?: string;
}

/** The loyalty programme at either back end. Refusals are thrown as a `LoyaltyError`. */
export interface LoyaltyService {
  /** Number of digits of the code that confirms a membership. */
  codeLength: number;
  loadMember(): Promise<Member>;
  /** Looks up the membership of the shopper's own number. Fails unless the answer says whether there is one. */
  lookUp(mobileNumber: string): Promise<LookUp>;

  /** Begins to link a membership by its card or number. The next steps are its owner's code, and `claimVerified`. */
  link(kind: NumberKind, number: string): Promise<Member>;
  requestCode(channel: Channel): Promise<Member>;
  /** The response may only say that the code is right, not whose membership it is. */
  checkCode(channel: Channel, code: string): Promise<Member>;
  claimVerified(): Promise<Member>;
  /** Cancels linking before it is complete. */
  unlink(): Promise<Member>;

  /** Links the membership that `lookUp` has found. The shopper's own number is confirmed, so this needs no code. */
  linkFoundMembership(): Promise<Member>;
  /** For the programme's own pages, which show the new member. */
  createNow(): Promise<Member>;
  /** For offers elsewhere, which don't wait for the new membership. */
  createInBackground(): Promise<Member>;

  loadPassUrl(): Promise<string>;
  reportTierOnboarding(): Promise<unknown>;
  /** Begins an application for the bank's card, and a membership; or gives the state of an earlier application. */
  applyForCard(): Promise<CardApplication>;
}
