import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { customerId } from '@/features/session/broadleaf/customerId';
import { defaultStores } from '@/features/storeLocator/services/defaultStores.broadleaf';
import { storeKey } from '@/features/storeLocator/storeList';
import type { StoreModel } from '@/models/StoreModel';

/**
 * Makes a store the shopper's default, in the account and in the customer's record. The record is sent back whole, so
 * that no attribute is lost, but without the mobile number: the service would send a code to verify it.
 */
export async function saveDefaultStore(store: StoreModel): Promise<void> {
  const id = customerId();
  await defaultStores.save({}, store);
  const { phone: _phone, ...customer } = await BLCustomerRepository.getCustomer({ customerId: id });
  const attributes = { ...(customer.attributes as object), default_inventory_location_id: storeKey(store) };
  await BLCustomerRepository.updateCustomer({ ...customer, attributes });
}
