import { FormUtils } from '@/components/form/FormUtils';
import { ConfigHelper } from '@/config/ConfigHelper';
import { COUNTRY_FACTS } from '@/config/countries';

/** A number of fixed length (Makani, postal code, PACI) where a country has one, else any text. */
export function landmarkPattern(): RegExp {
  const { landmarkDigits } = COUNTRY_FACTS[ConfigHelper.getCountryCode()];
  return landmarkDigits ? new RegExp(`^\\d{${landmarkDigits}}$`) : FormUtils.addressRegex;
}
