import { saveAddress } from '@/features/address/form/saveAddress';
import type { Address } from '@/models/Address';
import { changed } from '@/models/model';

/** Keeps the typed address as the one for bills, in place of the former one. Nothing is ever brought there. */
export const saveBillingAddress = (typed: Address): Promise<Address> =>
  saveAddress(
    changed(typed, {
      // The form's first choice is a country here, the second a state in it.
      country: typed.regionCode,
      isDefaultAddress: false,
      isShippingAddress: false,
      isDefaultBillingAddress: true,
      isDefaultShippingAddress: false,
    }),
  );
