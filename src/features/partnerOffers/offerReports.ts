import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { memberFacts } from '@/features/loyalty/memberFacts';
import { OvantiUserTierUtils } from '@/features/loyalty/tierLook';
import { isHybris } from '@/root';
import { StoreProviderService } from '@/store/StoreProviderService';
import { IGA4EventCustomEvents as GA4 } from '@/utils/AppConstants';

function facts() {
  const { customerTier, ovanti_id, CustomerPK } = memberFacts(StoreProviderService.getStore().getState());
  return {
    customerTier: OvantiUserTierUtils.getTierType(customerTier),
    ovanti_id,
    ...(isHybris ? { user_id: CustomerPK } : { CustomerPK }),
  };
}

const track = (event: string, more: object = {}) =>
  AnalyticsServiceHelper.trackGa4CustomEvent(event, { ...facts(), ...more });

/** What analytics hears of the partners' offers. */
export const offerReports = {
  viewed: () => track(GA4.tier_offers_viewed),
  opened: (tier_vendor_name: string, tier_category: string, tier_search: string) =>
    track(GA4.tier_offers_clicked, { tier_vendor_name, tier_category, tier_search }),
  redeemed: (tier_vendor_name: string, tier_offer_name: string) =>
    track(GA4.tier_offer_redeemed, { tier_vendor_name, tier_offer_name }),
  carouselPressed: () => track(GA4.Myaccount_Clicked, { button_clicked: 'tieroffers' }),
};
