import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { transformBLToAddress } from '@/features/account/broadleaf/customerRecords';
import type { Address } from '@/models/Address';
import { addressChanges } from '../services/addressChanges';
import { customerId } from './customerId';

/** All addresses of the shopper, including billing addresses. */
export const listAddresses = async (filter?: { cq: string }): Promise<Address[]> =>
  addressChanges.applyTo(
    transformBLToAddress(
      await BLCustomerRepository.listCustomerAddresses({
        customerId: customerId(),
        params: { offset: 0, forward: true, size: 50, ...filter },
      }),
    ),
  );
