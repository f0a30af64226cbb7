import { isHybris } from '@/root';
import { StoreProviderService } from '@/store/StoreProviderService';
import { memberFacts } from './memberFacts';
import { OvantiUserTierUtils } from './tierLook';

/** Who shops, as events about the tiers tell it. The roots name the shopper differently. */
export function tierFacts() {
  const { customerTier, ovanti_id, CustomerPK } = memberFacts(StoreProviderService.getStore().getState());
  return {
    customerTier: OvantiUserTierUtils.getTierType(customerTier),
    ovanti_id,
    ...(isHybris ? { user_id: CustomerPK } : { CustomerPK }),
  };
}
