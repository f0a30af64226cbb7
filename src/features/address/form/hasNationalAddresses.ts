import { ConfigHelper } from '@/config/ConfigHelper';

/** Every door in Saudi Arabia has a code of four letters and four digits. */
export const hasNationalAddresses = (): boolean =>
  ConfigHelper.getCountryCode() === 'sa' && ConfigHelper.isSNAFieldsEnabled();
