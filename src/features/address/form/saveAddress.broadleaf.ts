import { transformAddressToCustomerAddress } from '@/features/account/broadleaf/customerRecords';
import { UserActions } from '@/features/session/state/UserActions';
import { UserSelector } from '@/features/session/state/UserSelector';
import type { Address } from '@/models/Address';
import { successOf } from '@/store/answerTo';
import { StoreProviderService } from '@/store/StoreProviderService';

/** Adds an address to the shopper's book, or changes the one with its id. */
export async function saveAddress(address: Address): Promise<Address> {
  const login = UserSelector.getLoginResponse(StoreProviderService.getStore().getState());
  const data = {
    customerId: login?.customer_id ?? '',
    addressId: address.id,
    updatedAddress: transformAddressToCustomerAddress(address),
  };
  if (address.id) {
    await successOf((onCallback) => UserActions.updateAddress({ data: { data, onCallback } }));
    return address;
  }
  const answer = await successOf((onCallback) => UserActions.addUserAddress({ data, onCallback }));
  return answer.address as Address;
}
