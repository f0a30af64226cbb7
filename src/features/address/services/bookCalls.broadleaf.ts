import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { readCustomerAddress } from '@/features/account/broadleaf/customerRecords';
import { customerId } from '@/features/session/broadleaf/customerId';
import { listAddresses } from '@/features/session/broadleaf/listAddresses';
import { I18nService } from '@/i18n/I18nService';
import type { Address } from '@/models/Address';
import { transformAddressToBLAddress } from '../book/broadleaf/transformAddressToBLAddress';
import type { BookCalls } from './bookCallsTypes';

/** Writes the changes into the customer service's own record, so that its other fields survive. */
function recordOf(address: Address): Record<string, unknown> {
  const fields = transformAddressToBLAddress(address);
  if (!address.source) return fields;
  const previousFields = transformAddressToBLAddress(readCustomerAddress(address.source));
  const changes = Object.entries(fields).filter(
    ([key, value]) => JSON.stringify(value) !== JSON.stringify(previousFields[key]),
  );
  return { ...address.source, ...Object.fromEntries(changes) };
}

const sendAddress = (addressId: string, updatedAddress: Record<string, unknown>) =>
  BLCustomerRepository.updateCustomerAddress(customerId(), addressId, updatedAddress);

export const bookCalls: BookCalls = {
  add: async (address) =>
    readCustomerAddress(await BLCustomerRepository.addCustomerAddress(customerId(), recordOf(address))),
  change: (address) => sendAddress(address.id, recordOf(address)),
  async makeDefault({ id }) {
    // The whole record is sent: another phone may have changed it since this one has read it.
    const address = (await listAddresses()).find((record) => record.id === id);
    if (!address) throw new Error(I18nService.t('common:genericError'));
    return sendAddress(id, {
      ...recordOf(address),
      isActive: true,
      isDefault: true,
      defaultAddress: true,
      defaultBillingAddress: true,
      defaultShippingAddress: true,
    });
  },
  remove: (addressId) => BLCustomerRepository.deleteCustomerAddress(customerId(), addressId),
};
