import { addressBook } from '@/features/address/book/addressBook';
import { listAddresses } from '@/features/session/broadleaf/listAddresses';
import type { Address } from '@/models/Address';
import { changed } from '@/models/model';
import { shopperNow } from '@/store/visit';

/** Keeps the typed address as the one for bills, in place of the former one. Nothing is ever brought there. */
export const saveBillingAddress = (typed: Address): Promise<Address> =>
  addressBook.save(
    changed(typed, {
      // The form's first choice is a country here, the second a state in it.
      country: typed.regionCode,
      isDefaultAddress: false,
      isShippingAddress: false,
      isDefaultBillingAddress: true,
      isDefaultShippingAddress: false,
    }),
  );

/** The addresses for the bills of the shopper's cards; none for a guest. */
export const billingAddresses = async (): Promise<Address[]> =>
  shopperNow()
    ? (await listAddresses()).filter(({ isDefaultBillingAddress }) => isDefaultBillingAddress)
    : [];
