import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import { UserSelector } from '@/features/session/state/UserSelector';
import { isHybris } from '@/root';
import { getState } from '@/store/getState';
import { IGA4EventCustomEvents as GA4 } from '@/utils/constants/ga4Events';
import { GAActions } from '@/utils/constants/gaActions';
import { GAEvents } from '@/utils/constants/gaEvents';
import { memberFacts } from './memberFacts';

const reportClick = (event: string, eventLabel: string) => report(event, GAActions.click, eventLabel);

/**
 * Reports a press on one of the member's cards. Hybris groups it by the shopper's category, and reports some a second
 * time for all shoppers, with another label.
 */
export function reportAccountPress(button_clicked: string, label: string, labelForAll?: string): void {
  const state = getState();
  if (isHybris) {
    const category = UserSelector.getUserProfile(state)?.overview?.userCategory;
    reportClick(category ? `${GAEvents.account}_${category}` : GAEvents.account, label);
  }
  AnalyticsServiceHelper.trackGa4CustomEvent(GA4.Myaccount_Clicked, {
    ...memberFacts(state),
    button_clicked,
  });
  if (isHybris && labelForAll) reportClick(GAEvents.account, labelForAll);
}
