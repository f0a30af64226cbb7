import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { customerId } from '@/features/session/broadleaf/customerId';

/** Makes a store the shopper's own. Merged into the service's record, so that no attribute is lost. */
export async function saveDefaultStore(storeCode = ''): Promise<void> {
  if (!storeCode) return;
  const held = await BLCustomerRepository.getCustomer({ customerId: customerId() });
  const attributes = { ...(held.attributes as object), default_inventory_location_id: storeCode };
  await BLCustomerRepository.updateCustomer({ ...held, attributes });
}
