import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { customerId } from '@/features/session/broadleaf/customerId';
import { defaultStores } from '@/features/storeLocator/services/defaultStores.broadleaf';
import { storeKey } from '@/features/storeLocator/storeList';
import type { StoreModel } from '@/models/StoreModel';

/**
 * Makes a store the shopper's default, in the account and in the customer's record. The record is sent back whole, so
 * that no attribute is lost, but without what the service would act upon: it would send a code to the mobile number, and
 * replace the newsletters of other shops.
 */
export async function saveDefaultStore(store: StoreModel): Promise<void> {
  const id = customerId();
  await defaultStores.save({}, store);
  const record = await BLCustomerRepository.getCustomer(id);
  const { phone: _phone, receiveNewsletter: _newsletters, ...customer } = record;
  const attributes = { ...(customer.attributes as object), default_inventory_location_id: storeKey(store) };
  await BLCustomerRepository.updateCustomer({ ...customer, attributes });
}
