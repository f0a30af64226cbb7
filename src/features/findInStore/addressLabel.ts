import type { TextKey } from '@/i18n/TextKey';
import type { Address } from '@/models/Address';

const KINDS: Record<string, TextKey> = { Home: 'discovery:nearHome', Work: 'discovery:nearOffice' };

/** Name of the shopper's address in the chosen area. The nearest store shows it. */
export function addressLabel(addresses: readonly Address[], areaCode: string): TextKey | undefined {
  const nearAddress = areaCode
    ? addresses.find((address) => areaCode.includes(address.regionAreaCode))
    : undefined;
  if (nearAddress?.isDefaultAddress) return 'discovery:defaultAddress';
  return nearAddress && KINDS[nearAddress.addressType];
}
