import { ConfigHelper } from '@/config/ConfigHelper';

/** The language in which an engine is asked and answers. */
export const searchLanguage = (): string => (ConfigHelper.getLanguage() === 'ar' ? 'ar' : 'en');

/** Prices in rupees carry the sign, all others the code. */
export function displayCurrency(): string {
  const code = ConfigHelper.getISOCurrencyCode();
  return code === 'INR' ? ConfigHelper.getLocalisedCurrencyCode() : code;
}
