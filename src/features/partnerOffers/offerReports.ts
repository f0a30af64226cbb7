import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { tierFacts } from '@/features/loyalty/tierFacts';
import { IGA4EventCustomEvents as GA4 } from '@/utils/constants/ga4Events';

const reportEvent = (event: string, more: object = {}) =>
  AnalyticsServiceHelper.trackGa4CustomEvent(event, { ...tierFacts(), ...more });

/** Analytics events of the partners' offers. */
export const offerReports = {
  reportView: () => reportEvent(GA4.tier_offers_viewed),
  reportOpening: (tier_vendor_name: string, tier_category: string, tier_search: string) =>
    reportEvent(GA4.tier_offers_clicked, { tier_vendor_name, tier_category, tier_search }),
  reportRedemption: (tier_vendor_name: string, tier_offer_name: string) =>
    reportEvent(GA4.tier_offer_redeemed, { tier_vendor_name, tier_offer_name }),
};
