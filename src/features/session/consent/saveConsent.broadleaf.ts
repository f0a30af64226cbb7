/*
 * Saves the consent through the customer repository, under the id that customerId gives.
 */
import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { customerId } from '../broadleaf/customerId';

export const saveConsent = (): Promise<unknown> =>
  BLCustomerRepository.updateCustomerConsent({ id: customerId(), dataProcessingConsent: true });
