import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { PageName } from '@/features/analytics/services/pageNow';
import { memberFacts } from '@/features/loyalty/memberFacts';
import { reportPageView } from '@/features/loyalty/reportPageView';
import { LoyaltySelector } from '@/features/loyalty/state/LoyaltySelector';
import { isHybris } from '@/root';
import { StoreProviderService } from '@/store/StoreProviderService';
import {
  GA,
  IGA4EventCustomEvents as GA4,
  GAActions,
  GACustomDimensionKey,
  GACustomDimensionValue,
  GAEvents,
  GALabel,
} from '@/utils/AppConstants';

const { trackEvent, trackGa4Event, trackGa4CustomEvent, trackScreenName, setCustomDimension } =
  AnalyticsServiceHelper;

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
function countPurchases(): void {
  const member = isHybris ? null : LoyaltySelector.loyalty(StoreProviderService.getStore().getState());
  if (!member) return;
  trackEvent({
    event: GAEvents.inStoreInvoice,
    eventAction: GAActions.OnClickPurchases,
    eventLabel: member.isLinkedToUser ? GALabel.ovanti : GALabel.nonOvanti,
  });
}

const click = (eventLabel: string, eventAction: string = GAActions.click) =>
  trackEvent({ event: GAEvents.account, eventAction, eventLabel });

/** Analytics events of the account's pages. */
export const accountReports = {
  viewed(): void {
    const { customerTier, ovanti_id, CustomerPK } = memberFacts(StoreProviderService.getStore().getState());
    trackGa4Event({ event: 'myaccount_viewed', eventData: { customerTier, ovanti_id, CustomerPK } });
    reportPageView(PageName.account);
  },
  settingsViewed: () => trackScreenName({ ga: GA.mySettings }),
  pressed(place: string): void {
    const label = LABELS[place];
    if (label) click(label);
    else if (place === 'PurchaseHistory') countPurchases();
  },
  messagesOpened(): void {
    const { ovanti_id } = memberFacts(StoreProviderService.getStore().getState());
    trackGa4CustomEvent(GA4.bellNotificationViewed, { ovanti_id });
  },
  deletionRefused: () => click(GALabel.errorPendingOrders, GAActions.error),
  signInPressed(): void {
    trackScreenName({ ga: GA.signIn, screen_class: 'MyAccountScreen' });
    setCustomDimension({
      key: GACustomDimensionKey.signInTouchpoint,
      value: GACustomDimensionValue.nonCheckout,
    });
    trackEvent({ event: GAEvents.signIn, eventAction: GAActions.buttonClick, eventLabel: GALabel.signIn });
  },
};
