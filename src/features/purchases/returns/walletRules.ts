import { AccountEnquiryStatus, LoyaltyMemberLinkingStatus as Status } from '@/models/Loyalty';

interface Facts {
  /** State of the shopper's membership, from the refund options. */
  linking: string;
  /** Result of looking up the mobile number. */
  found?: string;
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
export const isMembershipClosed = (linking: string): boolean => CLOSED.includes(linking);

export type WalletState = 'open' | 'being created' | 'blocked' | 'not offered';

/** Tells whether a refund can go to the wallet. Shoppers without one may still get one. */
export function walletState({ linking, found = '', hasOption }: Facts): WalletState {
  if (linking === Status.AccountCreationInProgress) return 'being created';
  const isElsewhere = found === AccountEnquiryStatus.LinkedAccount;
  if (isMembershipClosed(linking)) return 'blocked';
  if ((UNDER_WAY.includes(linking) || linking === Status.Linked) && isElsewhere) return 'blocked';
  const mayLink = linking !== Status.Linked && !(UNDER_WAY.includes(linking) && found === 'FAIL');
  return mayLink || hasOption ? 'open' : 'not offered';
}

/** Only needed for shoppers without a wallet: their number may have one elsewhere. */
export const needsLookUp = (linking: string, hasWallet: boolean): boolean =>
  !hasWallet &&
  linking !== Status.Linked &&
  linking !== Status.AccountCreationInProgress &&
  !isMembershipClosed(linking);
