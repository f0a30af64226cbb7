import { FormUtils } from '@/components/form/FormUtils';
import { ConfigHelper } from '@/config/ConfigHelper';
import { COUNTRY_FACTS } from '@/config/countries';
import { I18nService } from '@/i18n/I18nService';
import type { Address } from '@/models/Address';
import { isHybris } from '@/root';
import { decodeSlashes } from '../book/addressText';

const { t } = I18nService;

const landmarkNumber = () => COUNTRY_FACTS[ConfigHelper.getCountryCode()].landmark;

/** A number of fixed length where a country has one, else any text. */
export function landmarkPattern(): RegExp {
  const number = landmarkNumber();
  return number ? new RegExp(`^\\d{${number.digits}}$`) : FormUtils.addressRegex;
}

export const landmarkLabel = (): string => t(landmarkNumber()?.label ?? 'myAccount:landmark');

/** What is wrong with a landmark that doesn't fit the pattern. */
export const landmarkMessage = (): string => t(landmarkNumber()?.message ?? 'myAccount:addressRegxValidator');

/** Saudi Arabia's postal code has a field of its own in Broadleaf. Hybris stores it in place of the landmark. */
export const landmarkKey = (): 'landmark' | 'postalCodeCustom' =>
  !isHybris && ConfigHelper.getCountryCode() === 'sa' ? 'postalCodeCustom' : 'landmark';

export const landmarkOf = (address: Address): string => decodeSlashes(address[landmarkKey()]);

/** The landmark with its name: a number alone says nothing. */
export function landmarkWithLabel(address: Address): string {
  const choice = landmarkOf(address);
  return choice && t('common:named', { name: landmarkLabel(), value: choice });
}
