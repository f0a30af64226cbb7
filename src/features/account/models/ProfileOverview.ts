import { LoyaltyMemberLinkingStatus as Linking, Loyalty } from '@/models/Loyalty';
import { flag, model, one, text } from '@/models/model';

const NOT_LINKED: readonly string[] = [
  Linking.UnLinked,
  Linking.AuthorizationPending,
  Linking.VerificationPending,
  Linking.VerificationCompleted,
  Linking.Inactive,
  Linking.LockedVerification,
  Linking.Locked,
];

/** The account in short, with the loyalty membership. */
export class ProfileOverview extends model('ProfileOverview', {
  customerId: text().key('customerPK'),
  isEmployee: flag(),
  loyalty: one(() => Loyalty).orNothing(),
  mobileNumber: text(),
  isTierBenefitEnabled: flag(),
  /** Missing where the shopper has credit in place of a wallet. */
  isOvantiPay: flag().orNothing(),
  /** True when the back end doesn't say: then nobody has to confirm the phone. */
  isDeviceVerified: flag(true),
  userCategory: text(),
}) {
  get userLinkStatusForAnalytics(): string {
    const status = this.loyalty?.memberLinkingStatus ?? '';
    if (status === Linking.Linked) return 'linked';
    return NOT_LINKED.includes(status) ? 'not_linked' : '';
  }
  get isUserProfilePhoneVerified(): boolean {
    return this.mobileNumber !== '';
  }
}
