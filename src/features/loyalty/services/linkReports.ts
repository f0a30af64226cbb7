import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import { AccountEnquiryStatus, type Loyalty, LoyaltyMemberLinkingStatus as Status } from '@/models/Loyalty';
import { isHybris } from '@/root';

/** Presses while a membership is linked or created, with their labels in analytics. */
const LABELS = {
  createAccount: 'loyalty_create_account',
  linkAccountWithCard: 'loyalty_link_card',
  linkAccountWithMobile: 'loyalty_link_phone',
  verifyOTP: isHybris ? 'continue' : undefined,
  resendOTP: 'resend',
  claimAccount: 'confirm',
  tryAnotherNumber: 'try_another_number',
  tryAnotherCard: 'try_another_card',
  contactUs: 'contact_us',
  help: 'help',
  // These are not reported.
  requestOTP: undefined,
  goBack: undefined,
};
export type LinkPress = keyof typeof LABELS;

const LINK_ERRORS: Partial<Record<LinkPress, string>> = {
  linkAccountWithCard: 'link_with_card_error',
  linkAccountWithMobile: 'link_with_phone_error',
};

/** Name of the page in analytics; empty without a member record. */
function screenName(record: Loyalty | null, isSignedIn: boolean): string {
  if (!isSignedIn) return 'Loyalty: Guest Landing Page';
  if (!record) return '';
  const { memberLinkingStatus: status, accountEnquiryStatus: enquiryStatus } = record;
  const success = isHybris ? 'Loyalty: Success Landing Page' : 'Loyalty: New Success Landing Page';
  if (status === Status.UnLinked || record.isLinkedToUser)
    return record.isNewAccount.includes(true) ? success : 'Loyalty: Landing Page';
  if (status === Status.AccountCreationInProgress) return success;
  if (status === Status.AuthorizationPending || status === Status.VerificationPending) {
    return record.loyaltyVerificationMode === 'EMAIL' ? 'Loyalty: Email Code' : 'Loyalty: Phone Code';
  }
  if (status !== Status.VerificationCompleted) return 'Loyalty: Error';
  if (enquiryStatus === AccountEnquiryStatus.UnLinkedAccount) return 'Loyalty: Claim Account';
  if (enquiryStatus === AccountEnquiryStatus.NoAccount) return 'Loyalty: Account Does Not Exist';
  if (enquiryStatus !== AccountEnquiryStatus.LinkedAccount) return 'Loyalty: Error';
  return record.loyaltyLinkingMode === 'CARD'
    ? 'Loyalty: Card Number Already in Use'
    : 'Loyalty: Mobile Number Already in Use';
}

function setDimensions(record: Loyalty | null, isRefusal: boolean): void {
  if (!record) return;
  const [yes, no] = isRefusal ? ['yes', 'no'] : ['verified', 'not_verified'];
  const phone = isRefusal ? 'verified_phone' : 'phone_status';
  AnalyticsServiceHelper.setCustomDimension({ key: phone, value: record.verifiedUser ? yes : no });
  const value = record.mapAnalyticsGAState;
  if (value)
    AnalyticsServiceHelper.setCustomDimension({
      key: isRefusal ? 'ovanti_account' : 'ovanti_status',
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
    report(name, 'view', isCreating ? 'loyalty_account_creation_in_progress' : 'na');
  },
  reportPress(record: Loyalty | null, press: LinkPress): void {
    const name = screenName(record, true);
    const label = LABELS[press];
    if (!name || !label) return;
    setDimensions(record, false);
    report(name, 'cta_click', label);
  },
  reportRefusal(record: Loyalty | null, press: LinkPress, reason: string): void {
    setDimensions(record, true);
    report('Loyalty', 'error', reason);
    const [name, label] = [screenName(record, true), LINK_ERRORS[press]];
    if (isHybris && name && label) report(name, 'view', label);
  },
};
