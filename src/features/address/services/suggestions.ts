import { UserRepository } from '@/features/session/services/UserRepository';
import { baseFields } from '@/features/session/state/userFields';
import type { Address } from '@/models/Address';

const buildAddressCall = (id: string) => ({
  id,
  params: { ...baseFields(), fields: 'FULL' },
});

/** The shop's corrected version of an address, by its key. */
export async function loadSuggestion(key: string): Promise<Address | undefined> {
  const address = await UserRepository.getAddress(buildAddressCall(key));
  return address.id ? address : undefined;
}

export const answerSuggestion = (addressId: string, action: 'ACCEPT' | 'DECLINE'): Promise<Address> =>
  UserRepository.updateAddresStatus({ ...buildAddressCall(addressId), action });
