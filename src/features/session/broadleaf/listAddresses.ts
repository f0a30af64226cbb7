import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { transformBLToAddress } from '@/features/account/broadleaf/customerRecords';
import type { Address } from '@/models/Address';
import { getState } from '@/store/getState';
import { addressChanges } from '../services/addressChanges';
import { UserSelector } from '../state/UserSelector';
import { customerId } from './customerId';

/** All addresses of the shopper, including billing addresses. An answer without a list takes none of them away. */
export async function listAddresses(filter?: { cq: string }): Promise<Address[]> {
  const page = await BLCustomerRepository.listCustomerAddresses(customerId(), filter);
  const knownAddresses = UserSelector.getUserAddresses(getState());
  return addressChanges.applyTo(page.content ? transformBLToAddress(page) : knownAddresses);
}
