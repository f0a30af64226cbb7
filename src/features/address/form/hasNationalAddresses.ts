import { ConfigHelper } from '@/config/ConfigHelper';

/** Every door in Saudi Arabia has a code of four letters and four digits. */
export const SHORT_NATIONAL_ADDRESS = /^[A-Z]{4}\d{4}$/;

export const hasNationalAddresses = (): boolean =>
  ConfigHelper.getCountryCode() === 'sa' && ConfigHelper.isSNAFieldsEnabled();
