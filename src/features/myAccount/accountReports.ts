import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { PageName } from '@/features/analytics/services/pageNow';
import { report } from '@/features/analytics/services/report';
import { memberFacts } from '@/features/loyalty/memberFacts';
import { reportPageView } from '@/features/loyalty/reportPageView';
import { LoyaltySelector } from '@/features/loyalty/state/LoyaltySelector';
import { isHybris } from '@/root';
import { getState } from '@/store/getState';

const { trackGa4CustomEvent, trackScreenName, setCustomDimension } = AnalyticsServiceHelper;

/** Settings whose opening is reported, with their names in reports. */
const LABELS: Partial<Record<string, string>> = {
  AccountSettings: 'profile_my_account',
  Settings: 'profile_my_account',
  Communications: 'communication_my_account',
  ChangeLanguage: 'language_change_my_account',
  ChangeCountry: 'country_change_my_account',
  NotificationsSettings: 'notification_settings_my_account',
  SignOut: 'sign_out_my_account',
  Delete: 'delete_account',
};

/** Counts members who look at their purchases, also those in stores. Only the Broadleaf root reports it. */
function reportPurchasesPress(): void {
  const member = isHybris ? null : LoyaltySelector.loyalty(getState());
  if (!member) return;
  const label = member.isLinkedToUser ? 'ovanti' : 'non_ovanti';
  report('in_store_invoice', 'on_click_purchases', label);
}

/** Analytics events of the account's pages. */
export const accountReports = {
  reportView(): void {
    const { customerTier, ovanti_id, CustomerPK } = memberFacts(getState());
    trackGa4CustomEvent('myaccount_viewed', { customerTier, ovanti_id, CustomerPK });
    reportPageView(PageName.account);
  },
  reportSettingsView: () => trackScreenName({ ga: 'My Settings' }),
  reportPress(place: string): void {
    const label = LABELS[place];
    if (label) report('account', 'click', label);
    else if (place === 'PurchaseHistory') reportPurchasesPress();
  },
  reportMessagesOpen(): void {
    const { ovanti_id } = memberFacts(getState());
    trackGa4CustomEvent('bell_notification_viewed', { ovanti_id });
  },
  reportDeletionRefusal: () => report('account', 'error', 'error_pending_orders'),
  reportSignInPress(): void {
    trackScreenName({ ga: 'Sign In', screen_class: 'MyAccountScreen' });
    setCustomDimension({
      key: 'sign_in_touchpoint',
      value: 'non_checkout',
    });
    report('sign_in', 'button_click', 'sign_in');
  },
};
