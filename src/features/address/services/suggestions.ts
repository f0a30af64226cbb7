import { UserRepository } from '@/features/session/services/UserRepository';
import { baseFields, shopperPathParams } from '@/features/session/state/userFields';
import type { Address } from '@/models/Address';

const buildAddressCall = async (addressId: string) => ({
  pathParams: await shopperPathParams({ addressId }),
  params: { ...baseFields(), fields: 'FULL' },
});

/** The shop's corrected version of an address, by its key. */
export async function loadSuggestion(key: string): Promise<Address | undefined> {
  const address = await UserRepository.getAddress(await buildAddressCall(key));
  return address.id ? address : undefined;
}

export const answerSuggestion = async (addressId: string, action: 'ACCEPT' | 'DECLINE'): Promise<Address> =>
  UserRepository.updateAddresStatus({ ...(await buildAddressCall(addressId)), action });
