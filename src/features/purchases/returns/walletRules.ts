import { AccountEnquiryStatus, LoyaltyMemberLinkingStatus as Status } from '@/models/Loyalty';

interface Facts {
  /** State of the shopper's membership, from the refund options. */
  membership: string;
  /** Result of looking up the mobile number. */
  lookUpResult?: string;
  hasOption: boolean;
}

const UNDER_WAY: readonly string[] = [
  Status.AuthorizationPending,
  Status.VerificationPending,
  Status.VerificationCompleted,
  Status.UnLinked,
];
const CLOSED: readonly string[] = [Status.Blocked, Status.Locked, Status.LockedVerification, Status.Inactive];

/** Only customer care can open the membership again. */
export const isMembershipClosed = (membership: string): boolean => CLOSED.includes(membership);

export type WalletState = 'open' | 'being created' | 'blocked' | 'not offered';

/** Tells whether a refund can go to the wallet. Shoppers without one may still get one. */
export function walletState({ membership, lookUpResult = '', hasOption }: Facts): WalletState {
  if (membership === Status.AccountCreationInProgress) return 'being created';
  const isLinkedElsewhere = lookUpResult === AccountEnquiryStatus.LinkedAccount;
  if (isMembershipClosed(membership)) return 'blocked';
  if ((UNDER_WAY.includes(membership) || membership === Status.Linked) && isLinkedElsewhere) return 'blocked';
  const mayLink =
    membership !== Status.Linked && !(UNDER_WAY.includes(membership) && lookUpResult === 'FAIL');
  return mayLink || hasOption ? 'open' : 'not offered';
}

/** Only needed for shoppers without a wallet: their number may have one elsewhere. */
export const needsLookUp = (membership: string, hasWallet: boolean): boolean =>
  !hasWallet &&
  membership !== Status.Linked &&
  membership !== Status.AccountCreationInProgress &&
  !isMembershipClosed(membership);
