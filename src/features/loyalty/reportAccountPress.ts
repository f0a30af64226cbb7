import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { UserSelector } from '@/features/session/state/UserSelector';
import { isHybris } from '@/root';
import { StoreProviderService } from '@/store/StoreProviderService';
import { IGA4EventCustomEvents as GA4, GAActions, GAEvents } from '@/utils/AppConstants';
import { memberFacts } from './memberFacts';

/** Tells of a press on one of the member's cards; one root's analytics sorts it by the shopper's category too. */
export function reportAccountPress(button_clicked: string, eventLabel: string): void {
  const state = StoreProviderService.getStore().getState();
  if (isHybris) {
    const category = UserSelector.getUserProfile(state)?.overview?.userCategory;
    const event = category ? `${GAEvents.account}_${category}` : GAEvents.account;
    AnalyticsServiceHelper.trackEvent({ event, eventAction: GAActions.click, eventLabel });
  }
  AnalyticsServiceHelper.trackGa4CustomEvent(GA4.Myaccount_Clicked, {
    ...memberFacts(state),
    button_clicked,
  });
}
