import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { customerId } from '../broadleaf/customerId';

export async function saveConsent(): Promise<void> {
  const id = customerId();
  if (!id) throw new Error('Nobody is signed in');
  await BLCustomerRepository.updateCustomerConsent({ id, dataProcessingConsent: true });
}
