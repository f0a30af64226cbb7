import { addressBook } from '@/features/address/book/addressBook';
import { listAddresses } from '@/features/session/broadleaf/listAddresses';
import type { Address } from '@/models/Address';
import { copyWith } from '@/models/model';
import { shopperNow } from '@/store/shopperNow';

/** Saves the typed address as the billing address, in place of the former one. Nothing is delivered there. */
export const saveDefaultBillingAddress = (address: Address): Promise<Address> =>
  addressBook.save(
    copyWith(address, {
      // The form's first choice is a country here, the second a state in it.
      country: address.regionCode,
      isDefaultAddress: false,
      isShippingAddress: false,
      isDefaultBillingAddress: true,
      isDefaultShippingAddress: false,
    }),
  );

/** The shopper's billing address; undefined for a guest. */
export const loadBillingAddress = async (): Promise<Address | undefined> =>
  shopperNow()
    ? (await listAddresses()).find(({ isDefaultBillingAddress }) => isDefaultBillingAddress)
    : undefined;
