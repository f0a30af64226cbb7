import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { tierEventFacts } from '@/features/loyalty/tierEventFacts';

function eventFields(isHolder: boolean, entry: string) {
  const member = tierEventFacts('UserID');
  return {
    ...member,
    ovanti_id: member.ovanti_id || undefined,
    existing_cobrand_customer: isHolder,
    partner_name: 'nordan',
    entry_from: entry,
  };
}

/** Analytics events of the card's page. Without a previous page, the shopper has followed a message. */
export const cardReports = {
  reportView: (isHolder: boolean, isFrom = 'crm_push_notification') =>
    AnalyticsServiceHelper.trackGa4CustomEvent('landingpage_viewed', eventFields(isHolder, isFrom)),
  reportPress: (isHolder: boolean, landing_button_click: string, isFrom = '') =>
    AnalyticsServiceHelper.trackGa4CustomEvent('landingpage_clicked', {
      ...eventFields(isHolder, isFrom),
      landing_button_click,
    }),
};
