import { LoyaltyMemberLinkingStatus } from '@/models/Loyalty';

export type Member = Record<string, unknown>;

/** The record of a shopper for whom the programme has none. */
export const NO_MEMBER: Member = {
  memberLinkingStatus: LoyaltyMemberLinkingStatus.UnLinked,
  accountEnquiryStatus: '',
};

/** What a new link leads to. */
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
  link(kind: NumberKind, number: string): Promise<Member>;
  /** Cancels linking before it is complete. */
  unlink(): Promise<unknown>;
  requestCode(channel: Channel): Promise<Member>;
  checkCode(channel: Channel, code: string): Promise<Member>;
  claim(): Promise<Member>;
  create(): Promise<Member>;
  /** Looks up the membership of the shopper's own number. Fails unless the answer says whether there is one. */
  lookUp(mobileNumber: string): Promise<LookUp>;
  /** Links the found membership. */
  claimFound(): Promise<unknown>;
  /** Starts creating a membership, which may take a while. */
  requestCreation(): Promise<unknown>;
  loadPassUrl(): Promise<string>;
  reportTierOnboarding(): Promise<unknown>;
  /** Begins an application for the bank's card, and a membership; or gives the state of an earlier application. */
  applyForCard(): Promise<CardApplication>;
}
