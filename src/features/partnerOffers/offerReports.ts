import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { tierEventFacts } from '@/features/loyalty/tierEventFacts';

const reportEvent = (event: string, more: object = {}) =>
  AnalyticsServiceHelper.trackGa4CustomEvent(event, { ...tierEventFacts(), ...more });

/** Analytics events of the partners' offers. */
export const offerReports = {
  reportView: () => reportEvent('tier_offers_viewed'),
  reportOpening: (tier_vendor_name: string, tier_category: string, tier_search: string) =>
    reportEvent('tier_offers_clicked', { tier_vendor_name, tier_category, tier_search }),
  reportRedemption: (tier_vendor_name: string, tier_offer_name: string) =>
    reportEvent('tier_offer_redeemed', { tier_vendor_name, tier_offer_name }),
};
