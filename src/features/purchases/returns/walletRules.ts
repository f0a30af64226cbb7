import { isLinkImpossible } from '@/features/loyalty/services/linkFailures';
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

export type WalletState = 'open' | 'being created' | 'blocked' | 'not offered';

/** Tells whether a refund can go to the wallet. Shoppers without one may still get one. */
export function walletState({ membership, lookUpResult = '', hasOption }: Facts): WalletState {
  if (membership === Status.AccountCreationInProgress) return 'being created';
  const isUnderWay = UNDER_WAY.includes(membership);
  const isLinkedElsewhere = isUnderWay && lookUpResult === AccountEnquiryStatus.LinkedAccount;
  if (isLinkImpossible(membership) || isLinkedElsewhere) return 'blocked';
  const mayLink = membership !== Status.Linked && !(isUnderWay && lookUpResult === 'FAIL');
  return mayLink || hasOption ? 'open' : 'not offered';
}

/** Only needed for shoppers without a wallet: their number may have one elsewhere. */
export const needsLookUp = (membership: string, hasWallet: boolean): boolean =>
  !hasWallet && membership !== Status.Linked && !isLinkImpossible(membership);
