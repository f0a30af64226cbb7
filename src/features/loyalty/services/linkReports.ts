import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import { AccountEnquiryStatus, type Loyalty, LoyaltyMemberLinkingStatus as Status } from '@/models/Loyalty';
import { isHybris } from '@/root';
import { GAActions } from '@/utils/constants/gaActions';
import {
  GACustomDimensionKey as Key,
  GACustomDimensionValue as Value,
} from '@/utils/constants/gaCustomDimensions';
import { GALabel } from '@/utils/constants/gaLabel';
import { GA } from '@/utils/constants/screens';

/** Presses while a membership is linked or created, with their labels in analytics. */
const LABELS = {
  createAccount: GALabel.loyaltyCreateAccount,
  linkAccountWithCard: GALabel.loyaltyLinkCard,
  linkAccountWithMobile: GALabel.loyaltyLinkPhone,
  verifyOTP: isHybris ? GALabel.continue : undefined,
  resendOTP: GALabel.resend,
  claimAccount: GALabel.confirm,
  tryAnotherNumber: GALabel.tryAnotherNumber,
  tryAnotherCard: GALabel.tryAnotherCard,
  contactUs: GALabel.contactUs,
  help: GALabel.help,
  // These are not reported.
  requestOTP: undefined,
  goBack: undefined,
};
export type LinkPress = keyof typeof LABELS;

const LINK_ERRORS: Partial<Record<LinkPress, string>> = {
  linkAccountWithCard: GALabel.linkWithCardError,
  linkAccountWithMobile: GALabel.linkWithPhoneError,
};

/** Name of the page in analytics; empty without a member record. */
function screenName(record: Loyalty | null, isSignedIn: boolean): string {
  if (!isSignedIn) return GA.loyaltyGuestLandingPage;
  if (!record) return '';
  const { memberLinkingStatus: status, accountEnquiryStatus: enquiryStatus } = record;
  const success = isHybris ? GA.loyaltySuccessLandingPage : GA.loyaltyNewSuccessLandingPage;
  if (status === Status.UnLinked || record.isLinkedToUser)
    return record.isNewAccount.includes(true) ? success : GA.loyaltyLandingPage;
  if (status === Status.AccountCreationInProgress) return success;
  if (status === Status.AuthorizationPending || status === Status.VerificationPending) {
    return record.loyaltyVerificationMode === 'EMAIL' ? GA.loyaltyEmailOtpPage : GA.loyaltyPhoneOtpPage;
  }
  if (status !== Status.VerificationCompleted) return GA.loyaltyError;
  if (enquiryStatus === AccountEnquiryStatus.UnLinkedAccount) return GA.loyaltyClaimPage;
  if (enquiryStatus === AccountEnquiryStatus.NoAccount) return GA.loyaltyErrorAccountDoesNotExist;
  if (enquiryStatus !== AccountEnquiryStatus.LinkedAccount) return GA.loyaltyError;
  return record.loyaltyLinkingMode === 'CARD' ? GA.loyaltyCardNoAlreadyInUse : GA.loyaltymobileNoAlreadyInUse;
}

function setDimensions(record: Loyalty | null, isRefusal: boolean): void {
  if (!record) return;
  const [yes, no] = isRefusal ? [Value.yes, Value.no] : [Value.verified, Value.notVerified];
  const phone = isRefusal ? Key.verifiedPhone : Key.phoneStatus;
  AnalyticsServiceHelper.setCustomDimension({ key: phone, value: record.verifiedUser ? yes : no });
  const value = record.mapAnalyticsGAState;
  if (value)
    AnalyticsServiceHelper.setCustomDimension({
      key: isRefusal ? Key.ovantiAccount : Key.ovantiStatus,
      value,
    });
}

/** Analytics events of linking and creating a membership. They contain no number, card or code. */
export const linkReports = {
  reportView(record: Loyalty | null, isSignedIn: boolean): void {
    const name = screenName(record, isSignedIn);
    if (!name) return;
    AnalyticsServiceHelper.trackScreenName({ ga: name });
    setDimensions(record, false);
    const isCreating = record?.isAccountCreationInProgress;
    report(name, GAActions.view, isCreating ? GALabel.loyaltyAccountCreationInProgress : GALabel.na);
  },
  reportPress(record: Loyalty | null, press: LinkPress): void {
    const name = screenName(record, true);
    const label = LABELS[press];
    if (!name || !label) return;
    setDimensions(record, false);
    report(name, GAActions.ctaClick, label);
  },
  reportRefusal(record: Loyalty | null, press: LinkPress, reason: string): void {
    setDimensions(record, true);
    report(GA.loyalty, GAActions.error, reason);
    const [name, label] = [screenName(record, true), LINK_ERRORS[press]];
    if (isHybris && name && label) report(name, GAActions.view, label);
  },
};
