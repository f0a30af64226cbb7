import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import { UserSelector } from '@/features/session/state/UserSelector';
import { isHybris } from '@/root';
import { getState } from '@/store/getState';
import { memberFacts } from './memberFacts';

const reportClick = (event: string, eventLabel: string) => report(event, 'click', eventLabel);

/** Hybris groups presses on the account page by the shopper's category. */
export function reportPressByCategory(label: string): void {
  if (!isHybris) return;
  const category = UserSelector.getUserProfile(getState())?.overview?.userCategory;
  reportClick(category ? `account_${category}` : 'account', label);
}

export const reportPressByMember = (button_clicked: string): unknown =>
  AnalyticsServiceHelper.trackGa4CustomEvent('myaccount_clicked', {
    ...memberFacts(getState()),
    button_clicked,
  });

/** Reports a press on one of the member's cards. Hybris reports some also for all shoppers, with another label. */
export function reportAccountPress(button_clicked: string, label: string, labelForAll?: string): void {
  reportPressByCategory(label);
  reportPressByMember(button_clicked);
  if (isHybris && labelForAll) reportClick('account', labelForAll);
}
