import type { TextKey } from '@/i18n/TextKey';
import { AccountEnquiryStatus, type Loyalty, LoyaltyMemberLinkingStatus as Status } from '@/models/Loyalty';

export type LinkAction = 'contactUs' | 'tryAnotherNumber' | 'tryAnotherCard' | 'createAccount' | 'goBack';

/** A reason why a membership can't be linked, with possible next steps, the likeliest first. */
interface LinkFailure {
  title: TextKey;
  description: TextKey;
  actions: LinkAction[];
}

export const ACTION_TITLES: Record<LinkAction, TextKey> = {
  contactUs: 'myAccount:contactUs',
  tryAnotherNumber: 'myAccount:tryAnotherNumber',
  tryAnotherCard: 'myAccount:tryAnotherCard',
  createAccount: 'myAccount:createOvantiAccount',
  goBack: 'myAccount:goBackToMyAccount',
};

const unreachable: LinkFailure = {
  title: 'myAccount:loyaltyUnreachableErrorTitle',
  description: 'myAccount:loyaltyUnreachableErrorDescription',
  actions: ['contactUs'],
};
const cardInUse: LinkFailure = {
  title: 'myAccount:ovantiCardNumberErrorAlreadyInUseTitle',
  description: 'myAccount:ovantiCardNumberErrorAlreadyInUseDescription',
  actions: ['contactUs', 'tryAnotherCard'],
};
const numberInUse: LinkFailure = {
  title: 'myAccount:ovantiMobileNumberErrorAlreadyInUseTitle',
  description: 'myAccount:ovantiMobileNumberErrorAlreadyInUseDescription',
  actions: ['tryAnotherNumber', 'contactUs'],
};

const BY_STATUS: Partial<Record<string, LinkFailure>> = {
  [Status.LockedVerification]: {
    title: 'myAccount:loyaltyCardLockedVerificationErrorTitle',
    description: 'myAccount:loyaltyCardLockedVerificationErrorDescription',
    actions: ['contactUs'],
  },
  [Status.Inactive]: {
    title: 'myAccount:loyaltyCardInactiveErrorTitle',
    description: 'myAccount:loyaltyCardInactiveErrorDescription',
    actions: ['contactUs'],
  },
  [Status.Blocked]: {
    title: 'myAccount:loyaltyCardBlockedErrorTitle',
    description: 'myAccount:loyaltyCardBlockedErrorDescription',
    actions: ['contactUs'],
  },
  [Status.Locked]: {
    title: 'myAccount:loyaltyCardLockedEntryErrorTitle',
    description: 'myAccount:loyaltyCardLockedEntryErrorDescription',
    actions: ['contactUs'],
  },
  [Status.AccountCreationInProgress]: {
    title: 'myAccount:ovantiCreationInProgressTitle',
    description: 'myAccount:ovantiCreationInProgressDescription',
    actions: ['goBack'],
  },
};

/** True while the programme itself stands in the way: the membership is locked, or still being created. */
export const isLinkImpossible = (status: string): boolean => Object.hasOwn(BY_STATUS, status);

const BY_REASON: Partial<Record<string, LinkFailure>> = {
  'loyalty.missing.mobile.number': {
    title: 'myAccount:ovantiInfoMissingErrorTitle',
    description: 'myAccount:ovantiInfoMissingErrorDescription',
    actions: ['contactUs', 'tryAnotherCard', 'createAccount'],
  },
  'loyalty.card.already.linked': cardInUse,
  'loyalty.link.mobile.number.already.used': numberInUse,
};

export const isExplained = (reason: string): boolean => Object.hasOwn(BY_REASON, reason);

const numberUnknown: LinkFailure = {
  title: 'myAccount:ovantiMobileNumberErrorDoesNotExistTitle',
  description: 'myAccount:ovantiMobileNumberErrorDoesNotExistDescription',
  actions: ['createAccount', 'tryAnotherNumber'],
};
const ownNumberInUse: LinkFailure = {
  title: 'myAccount:ovantiMobileNumberInUseTitle',
  description: 'myAccount:ovantiMobileNumberInUseDescription',
  actions: ['contactUs'],
};

/** Explains a refusal by its reason, else by the member record. */
export function linkFailure(record: Loyalty | null, reason = ''): LinkFailure {
  if (reason) return BY_REASON[reason] ?? unreachable;
  if (!record) return unreachable;
  const { memberLinkingStatus: status, accountEnquiryStatus: enquiryStatus, loyaltyLinkingMode } = record;
  const isTaken = enquiryStatus === AccountEnquiryStatus.LinkedAccount;
  if (status === Status.UnLinked && isTaken) return ownNumberInUse;
  if (status === Status.VerificationCompleted) {
    if (isTaken) return loyaltyLinkingMode === 'CARD' ? cardInUse : numberInUse;
    if (enquiryStatus === AccountEnquiryStatus.NoAccount) return numberUnknown;
  }
  return BY_STATUS[status] ?? unreachable;
}
