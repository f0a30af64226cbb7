import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { PageName } from '@/features/analytics/services/pageNow';
import { report } from '@/features/analytics/services/report';
import { memberFacts } from '@/features/loyalty/memberFacts';
import { reportPageView } from '@/features/loyalty/reportPageView';
import { LoyaltySelector } from '@/features/loyalty/state/LoyaltySelector';
import { isHybris } from '@/root';
import { getState } from '@/store/getState';
import { IGA4EventCustomEvents as GA4 } from '@/utils/constants/ga4Events';
import { GAActions } from '@/utils/constants/gaActions';
import { GACustomDimensionKey, GACustomDimensionValue } from '@/utils/constants/gaCustomDimensions';
import { GAEvents } from '@/utils/constants/gaEvents';
import { GALabel } from '@/utils/constants/gaLabel';
import { GA } from '@/utils/constants/screens';

const { trackGa4CustomEvent, trackScreenName, setCustomDimension } = AnalyticsServiceHelper;

/** Settings whose opening is reported, with their names in reports. */
const LABELS: Partial<Record<string, string>> = {
  AccountSettings: GALabel.profileMyAccount,
  Settings: GALabel.profileMyAccount,
  Communications: GALabel.communicationMyAccount,
  ChangeLanguage: GALabel.languageChangeMyAccount,
  ChangeCountry: GALabel.countryChangeMyAccount,
  NotificationsSettings: GALabel.notificationSettingsMyAccount,
  SignOut: GALabel.signOutMyAccount,
  Delete: GALabel.deleteAccount,
};

/** Counts members who look at their purchases, also those in stores. Only the Broadleaf root reports it. */
function reportPurchasesPress(): void {
  const member = isHybris ? null : LoyaltySelector.loyalty(getState());
  if (!member) return;
  const label = member.isLinkedToUser ? GALabel.ovanti : GALabel.nonOvanti;
  report(GAEvents.inStoreInvoice, GAActions.OnClickPurchases, label);
}

/** Analytics events of the account's pages. */
export const accountReports = {
  reportView(): void {
    const { customerTier, ovanti_id, CustomerPK } = memberFacts(getState());
    trackGa4CustomEvent('myaccount_viewed', { customerTier, ovanti_id, CustomerPK });
    reportPageView(PageName.account);
  },
  reportSettingsView: () => trackScreenName({ ga: GA.mySettings }),
  reportPress(place: string): void {
    const label = LABELS[place];
    if (label) report(GAEvents.account, GAActions.click, label);
    else if (place === 'PurchaseHistory') reportPurchasesPress();
  },
  reportMessagesOpen(): void {
    const { ovanti_id } = memberFacts(getState());
    trackGa4CustomEvent(GA4.bellNotificationViewed, { ovanti_id });
  },
  reportDeletionRefusal: () => report(GAEvents.account, GAActions.error, GALabel.errorPendingOrders),
  reportSignInPress(): void {
    trackScreenName({ ga: GA.signIn, screen_class: 'MyAccountScreen' });
    setCustomDimension({
      key: GACustomDimensionKey.signInTouchpoint,
      value: GACustomDimensionValue.nonCheckout,
    });
    report(GAEvents.signIn, GAActions.buttonClick, GALabel.signIn);
  },
};
