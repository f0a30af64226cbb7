import { BLCustomerRepository } from '@/features/account/broadleaf/BLCustomerRepository';
import { StoreProviderService } from '@/store/StoreProviderService';
import { UserSelector } from '../state/UserSelector';

export async function saveConsent(): Promise<void> {
  const { customer_id: id } = UserSelector.getLoginResponse(StoreProviderService.getStore().getState()) ?? {};
  if (!id) throw new Error('Nobody is signed in');
  await BLCustomerRepository.updateCustomerConsent({ data: { id, dataProcessingConsent: true } });
}
