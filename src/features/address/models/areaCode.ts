import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';

/** As the Hybris root keeps it, behind the country: "AE_DXB01". */
export const areaCodeInStore = (code: string): string =>
  isHybris && code ? `${ConfigHelper.getCountryCode().toUpperCase()}_${code}` : code;

/** As back ends write it: "DXB01". */
export const plainAreaCode = (code = ''): string => (isHybris ? code.slice(code.indexOf('_') + 1) : code);
