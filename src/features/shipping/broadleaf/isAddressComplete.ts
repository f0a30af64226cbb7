import { ConfigHelper } from '@/config/ConfigHelper';
import type { Address } from '@/models/Address';

/** Old addresses may lack what couriers ask for today: the short national address, and the postal code. */
export const isAddressComplete = ({ postalCodeCustom, shortNationalAddress }: Address): boolean =>
  !ConfigHelper.isSNAFieldsEnabled() ||
  ((!ConfigHelper.isPostalCodeRequired() || postalCodeCustom !== '') &&
    (!ConfigHelper.isSNAMandatory() || shortNationalAddress !== ''));
