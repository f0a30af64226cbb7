import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { UserSelector } from '@/features/session/state/UserSelector';
import { StoreProviderService } from '@/store/StoreProviderService';

/** The account keeps the area for the shopper's other devices. */
export async function saveAreaOfShopper(areaCode: string): Promise<unknown> {
  const customerId = UserSelector.getLoginResponse(StoreProviderService.getStore().getState())?.customer_id;
  return customerId ? BLCustomerRepository.saveCustomerLocation({ customerId, areaCode }) : undefined;
}
