import { LocaleService } from '@/i18n/LocaleService';
import { isHybris } from '@/root';

/** The code as Hybris stores it, after the country: "AE_DXB01". */
export const areaCodeInStore = (code: string): string =>
  isHybris && code ? `${LocaleService.current().countryCode}_${code}` : code;

/** The code as back ends write it: "DXB01". */
export const plainAreaCode = (code = ''): string => (isHybris ? code.slice(code.indexOf('_') + 1) : code);
