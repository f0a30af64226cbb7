import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { UserSelector } from '@/features/session/state/UserSelector';
import { isHybris } from '@/root';
import { StoreProviderService } from '@/store/StoreProviderService';
import { IGA4EventCustomEvents as GA4, GAActions, GAEvents, GALabel } from '@/utils/AppConstants';
import { memberFacts } from './memberFacts';

const { trackEvent, trackGa4CustomEvent } = AnalyticsServiceHelper;

const state = () => StoreProviderService.getStore().getState();

/** One root counts clicks on the account page twice: for all, and for the group that the shopper is in. */
function count(eventLabel: string, isByGroup = false): void {
  if (!isHybris) return;
  const group = isByGroup && UserSelector.getUserProfile(state())?.overview?.userCategory;
  const event = group ? `${GAEvents.account}_${group}` : GAEvents.account;
  trackEvent({ event, eventAction: GAActions.click, eventLabel });
}

const report = (button_clicked: string) =>
  trackGa4CustomEvent(GA4.Myaccount_Clicked, { ...memberFacts(state()), button_clicked });

/** What analytics hears of what a member has, when it is pressed on the account page. */
export const accountClicks = {
  card(): void {
    count(GALabel.ovantiCard, true);
    report('ovanticard');
    count(GALabel.ovantisMyAccount);
  },
  wallet(): void {
    if (!isHybris) return;
    count(GALabel.ovantiPayCard, true);
    report('ovantipay');
    count(GALabel.ovantiPayMyAccount);
    trackEvent({
      event: GAEvents.ovantiPay,
      eventAction: GAActions.ovantiPayScreenViewed,
      eventLabel: GALabel.na,
    });
  },
  offers(): void {
    if (isHybris) count(GALabel.tierBenefits, true);
    else report('tieroffers');
  },
};
