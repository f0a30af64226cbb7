import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { customerId } from '@/features/session/broadleaf/customerId';
import { storeKey } from '@/features/storeLocator/storeList';
import type { StoreModel } from '@/models/StoreModel';

/**
 * Makes a store the shopper's own, for the account and in the service's record. Merged into that, so that no attribute
 * is lost.
 */
export async function saveDefaultStore(store: StoreModel): Promise<void> {
  await BLCustomerRepository.saveStoreLocationId(customerId(), store.rmsStoreCode);
  const held = await BLCustomerRepository.getCustomer({ customerId: customerId() });
  const attributes = { ...(held.attributes as object), default_inventory_location_id: storeKey(store) };
  await BLCustomerRepository.updateCustomer({ ...held, attributes });
}
