import { FormUtils } from '@/components/form/FormUtils';
import { ConfigHelper } from '@/config/ConfigHelper';
import { COUNTRY_FACTS, type CountryCode } from '@/config/countries';
import { I18nService } from '@/i18n/I18nService';
import type { TextKey } from '@/i18n/TextKey';
import type { Address } from '@/models/Address';
import { isHybris } from '@/root';
import { decodeSlashes } from '../book/addressText';

const { t } = I18nService;

/** A number of fixed length (Makani, postal code, PACI) where a country has one, else any text. */
export function landmarkPattern(): RegExp {
  const { landmarkDigits } = COUNTRY_FACTS[ConfigHelper.getCountryCode()];
  return landmarkDigits ? new RegExp(`^\\d{${landmarkDigits}}$`) : FormUtils.addressRegex;
}

const NAMES: Partial<Record<CountryCode, TextKey>> = {
  ae: 'checkOut:makani',
  sa: 'myAccount:postalCode',
  kw: 'myAccount:paciNumber',
};

export const landmarkLabel = (): string => t(NAMES[ConfigHelper.getCountryCode()] ?? 'myAccount:landmark');

/** Saudi Arabia's postal code has a field of its own in Broadleaf. Hybris stores it in place of the landmark. */
export const landmarkKey = (): 'landmark' | 'postalCodeCustom' =>
  !isHybris && ConfigHelper.getCountryCode() === 'sa' ? 'postalCodeCustom' : 'landmark';

export const landmarkOf = (address: Address): string => decodeSlashes(address[landmarkKey()]);

/** The landmark with its name: a number alone says nothing. */
export function landmarkWithLabel(address: Address): string {
  const choice = landmarkOf(address);
  return choice && t('common:named', { name: landmarkLabel(), value: choice });
}
