import { ConfigHelper } from '@/config/ConfigHelper';
import type { Address } from '@/models/Address';

/** False for old addresses without the short national address or postal code that couriers need today. */
export const isAddressComplete = ({ postalCodeCustom, shortNationalAddress }: Address): boolean =>
  !ConfigHelper.isSNAFieldsEnabled() ||
  ((!ConfigHelper.isPostalCodeRequired() || postalCodeCustom !== '') &&
    (!ConfigHelper.isSNAMandatory() || shortNationalAddress !== ''));
