import { ConfigHelper } from '@/config/ConfigHelper';

/** Prices in rupees carry the sign, all others the code. */
export function displayCurrency(): string {
  const code = ConfigHelper.getISOCurrencyCode();
  return code === 'INR' ? ConfigHelper.getLocalisedCurrencyCode() : code;
}
