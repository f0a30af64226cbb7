import { isHybris } from '@/root';
import { getState } from '@/store/getState';
import { memberFacts } from './memberFacts';
import { OvantiUserTierUtils } from './tierDesign';

/** Facts about the shopper for events about tiers. The roots use different names for the customer's number. */
export function tierEventFacts(customerIdKey = isHybris ? 'user_id' : 'CustomerPK') {
  const { customerTier, ovanti_id, CustomerPK } = memberFacts(getState());
  return {
    customerTier: OvantiUserTierUtils.normalizeTier(customerTier),
    ovanti_id,
    [customerIdKey]: CustomerPK,
  };
}
