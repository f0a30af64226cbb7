import { ConfigHelper } from '@/config/ConfigHelper';
import type { Address } from '@/models/Address';
import { isHybris } from '@/root';

/** Hybris keeps a postal code in place of the landmark. */
const postalCodeOf = ({ landmark, postalCodeCustom }: Address): string =>
  isHybris ? landmark : postalCodeCustom;

/** False for old addresses without the short national address or postal code that couriers need today. */
export const isAddressComplete = (address: Address): boolean =>
  !ConfigHelper.isSNAFieldsEnabled() ||
  ((!ConfigHelper.isPostalCodeRequired() || postalCodeOf(address) !== '') &&
    (!ConfigHelper.isSNAMandatory() || address.shortNationalAddress !== ''));
