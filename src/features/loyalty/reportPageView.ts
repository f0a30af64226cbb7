import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { getState } from '@/store/getState';
import { memberFacts } from './memberFacts';

/** Reports a page view with facts about the shopper. Only the Broadleaf root reports it. */
export function reportPageView(page: string): void {
  if (!ConfigHelper.isTrackingV2()) return;
  const { customerTier, ovanti_id, CustomerPK } = memberFacts(getState());
  AnalyticsServiceHelper.trackGa4CustomEvent('page_view', {
    country: ConfigHelper.getCountryCode(),
    language: ConfigHelper.getLanguage(),
    ovanti_id,
    ovanti_tier: ovanti_id && customerTier.toLowerCase(),
    UserID: CustomerPK,
    page_name: page,
  });
}
