import { ConfigHelper } from './ConfigHelper';
import { COUNTRY_FACTS } from './countries';

/** True for the code of another country with shops. A code of any other form proves nothing. */
export function isOtherCountry(code: string): boolean {
  const country = code.toLowerCase();
  return country in COUNTRY_FACTS && country !== ConfigHelper.getCountryCode();
}
