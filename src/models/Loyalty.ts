import { flag, model, number, one, text } from './model';
import { Price } from './Price';

/** State of the link between the shopper's account and a membership. */
export const LoyaltyMemberLinkingStatus = {
  Linked: 'LINKED',
  UnLinked: 'UNLINKED',
  JustLinked: 'JUST_LINKED',
  AuthorizationPending: 'AUTHORIZATION_PENDING',
  VerificationPending: 'VERIFICATION_PENDING',
  Locked: 'LOCKED_CARD_ENTRY',
  LockedVerification: 'LOCKED_CARD_VERIFICATION',
  Inactive: 'INACTIVE',
  Blocked: 'BLOCKED',
  VerificationCompleted: 'VERIFICATION_COMPLETED',
  AccountCreationInProgress: 'ACCOUNT_CREATION_IN_PROGRESS',
} as const;

/** Result of looking up a number or card. */
export const AccountEnquiryStatus = {
  UnLinkedAccount: 'UNLINKED_ACCOUNT',
  LinkedAccount: 'LINKED_ACCOUNT',
  NoAccount: 'NO_ACCOUNT',
} as const;

const CREATED = ['loyalty.sso.create.success', 'loyalty.sso.create.success.mobile.update.ecomm'];
const LINKED = [
  'loyalty.sso.link.success',
  'loyalty.sso.link.success.mobile.update.ecomm',
  'loyalty.sso.link.success.mobile.update.ovanti',
];

const Status = LoyaltyMemberLinkingStatus;

type ByEnquiry = Partial<Record<string, string>>;
const whenVerified: ByEnquiry = {
  [AccountEnquiryStatus.LinkedAccount]: 'linked_with_another',
  [AccountEnquiryStatus.NoAccount]: 'not_found',
  [AccountEnquiryStatus.UnLinkedAccount]: 'found',
};

const analyticsState: Partial<Record<string, string>> = {
  [Status.AuthorizationPending]: 'authorization_pending',
  [Status.VerificationPending]: 'verification_pending',
  [Status.LockedVerification]: 'blocked',
  [Status.Locked]: 'blocked',
  [Status.Blocked]: 'blocked',
  [Status.Inactive]: 'inactive',
  [Status.AccountCreationInProgress]: 'not_found',
};

/** The shopper's membership of the group's loyalty programme. */
export class Loyalty extends model('Loyalty', {
  cardNumber: text(),
  displayName: text(),
  emailId: text(),
  firstName: text(),
  memberLinkingStatus: text(),
  message: text(),
  mobileNumber: text(),
  okToRedeem: flag().orNothing(),
  nextTierName: text(),
  isCBCCUser: flag(),
  /** Purchases that are missing for the next tier. */
  pendingTranxCount: number().orNothing(),
  processedTranxCount: number().orNothing(),
  tierExpiryDate: text(),
  tierOnboardFlag: flag(),
  lastTierEvaluateDate: text(),
  loyaltyPointsValue: one(() => Price).orNothing(),
  pointsAvailable: number().orNothing(),
  tierStatus: text().or('userTier'),
  tierForMessageDisplay: text(),
  tierActivity: text(),
  accountEnquiryStatus: text(),
  verifiedUser: flag(),
  loyaltyLinkingMode: text(),
  loyaltyVerificationMode: text(),
  isTierBenefitEnabled: flag(),
  conversionRate: number(),
  /** The most points that one order takes. */
  maximumRedeemablePoints: number().orNothing(),
}) {
  /** Value of one point. Hybris sends only the value of all points together. */
  get pointWorth(): number {
    return this.conversionRate || (this.loyaltyPointsValue?.value ?? 0) / (this.pointsAvailable || 1);
  }
  get isLinkedToUser(): boolean {
    return this.memberLinkingStatus === Status.Linked || this.memberLinkingStatus === Status.JustLinked;
  }
  get isAccountCreationInProgress(): boolean {
    return this.memberLinkingStatus === Status.AccountCreationInProgress;
  }
  /** Tells whether the last request created a membership, and whether it linked one. */
  get isNewAccount(): [isCreated: boolean, isLinked: boolean] {
    if (this.memberLinkingStatus !== Status.Linked) return [false, false];
    return [CREATED.includes(this.message), LINKED.includes(this.message)];
  }
  /** The membership for analytics; empty when there is nothing to report. */
  get mapAnalyticsGAState(): string {
    const { memberLinkingStatus, accountEnquiryStatus } = this;
    if (memberLinkingStatus === Status.Linked) return this.isNewAccount[0] ? 'new_created' : 'linked';
    if (memberLinkingStatus === Status.VerificationCompleted) return whenVerified[accountEnquiryStatus] ?? '';
    if (memberLinkingStatus === Status.UnLinked) return whenVerified[accountEnquiryStatus] ?? 'not_found';
    return analyticsState[memberLinkingStatus] ?? '';
  }
}
