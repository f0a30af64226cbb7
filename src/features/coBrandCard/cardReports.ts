import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { memberFacts } from '@/features/loyalty/memberFacts';
import { OvantiUserTierUtils } from '@/features/loyalty/tierLook';
import { StoreProviderService } from '@/store/StoreProviderService';
import { IGA4EventCustomEvents as GA4 } from '@/utils/constants/ga4Events';

function facts(isHolder: boolean, entry: string) {
  const { customerTier, ovanti_id, CustomerPK } = memberFacts(StoreProviderService.getStore().getState());
  return {
    customerTier: OvantiUserTierUtils.getTierType(customerTier),
    ovanti_id: ovanti_id || undefined,
    UserID: CustomerPK,
    existing_cobrand_customer: isHolder,
    partner_name: 'nordan',
    entry_from: entry,
  };
}

/** Analytics events of the card's page. Without a previous page, the shopper has followed a message. */
export const cardReports = {
  viewed: (isHolder: boolean, isFrom = 'crm_push_notification') =>
    AnalyticsServiceHelper.trackGa4CustomEvent(GA4.landingpage_viewed, facts(isHolder, isFrom)),
  pressed: (isHolder: boolean, landing_button_click: string, isFrom = '') =>
    AnalyticsServiceHelper.trackGa4CustomEvent(GA4.landingpage_clicked, {
      ...facts(isHolder, isFrom),
      landing_button_click,
    }),
};
