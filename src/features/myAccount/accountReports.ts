import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { memberFacts } from '@/features/loyalty/memberFacts';
import { reportPageView } from '@/features/loyalty/reportPageView';
import { StoreProviderService } from '@/store/StoreProviderService';
import {
  GA,
  GAActions,
  GACustomDimensionKey,
  GACustomDimensionValue,
  GAEvents,
  GALabel,
} from '@/utils/AppConstants';

const { trackEvent, trackGa4Event, trackScreenName, setCustomDimension } = AnalyticsServiceHelper;

/** Places of the settings whose opening is reported, and under which name. */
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

const click = (eventLabel: string, eventAction: string = GAActions.click) =>
  trackEvent({ event: GAEvents.account, eventAction, eventLabel });

/** What analytics hears of the account's pages. */
export const accountReports = {
  viewed(): void {
    const { customerTier, ovanti_id, CustomerPK } = memberFacts(StoreProviderService.getStore().getState());
    trackGa4Event({ event: 'myaccount_viewed', eventData: { customerTier, ovanti_id, CustomerPK } });
    reportPageView('my_account');
  },
  settingsViewed: () => trackScreenName({ ga: GA.mySettings }),
  pressed(place: string): void {
    const label = LABELS[place];
    if (label) click(label);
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
