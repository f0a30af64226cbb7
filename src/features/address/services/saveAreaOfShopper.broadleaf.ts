import { BLService } from '@/api/broadleaf/BLService';
import { UserSelector } from '@/features/session/state/UserSelector';
import { StoreProviderService } from '@/store/StoreProviderService';

/** The account keeps the area for the shopper's other devices. */
export async function saveAreaOfShopper(areaCode: string): Promise<unknown> {
  const customerId = UserSelector.getLoginResponse(StoreProviderService.getStore().getState())?.customer_id;
  return customerId ? BLService.getInstance().saveCustomerLocation({ customerId, areaCode }) : undefined;
}
