import { countries } from '../catalogue/countries';

export interface MobileNumber {
  /** Digits with the dialling code. */
  whole: string;
  national: string;
}

/** Nothing for a number without its dialling code or of the wrong length. */
export function readMobile(text = ''): MobileNumber | undefined {
  const whole = text.replace(/\D/g, '');
  const home = Object.values(countries).find(
    ({ dialling, mobile }) => whole.startsWith(dialling) && whole.length === dialling.length + mobile.length,
  );
  return home && { whole, national: whole.slice(home.dialling.length) };
}
