import { countries } from '../catalogue/countries';

export interface MobileNumber {
  /** Digits with the dialling code. */
  whole: string;
  national: string;
}

/** Reads a number; undefined without a dialling code or with a wrong length. */
export function readMobile(text = ''): MobileNumber | undefined {
  const whole = text.replace(/\D/g, '');
  const home = Object.values(countries).find(
    ({ dialling, mobile }) => whole.startsWith(dialling) && whole.length === dialling.length + mobile.length,
  );
  return home && { whole, national: whole.slice(home.dialling.length) };
}
