import type { TextKey } from '@/i18n/TextKey';
import type { Address } from '@/models/Address';

const KINDS: Record<string, TextKey> = { Home: 'discovery:nearHome', Office: 'discovery:nearOffice' };

/** Which of the shopper's addresses lies in the chosen area, for the store nearest to it. */
export function addressLabel(addresses: readonly Address[], areaCode: string): TextKey | undefined {
  const near = areaCode ? addresses.find((address) => areaCode.includes(address.regionAreaCode)) : undefined;
  if (near?.isDefaultAddress) return 'discovery:defaultAddress';
  return near && KINDS[near.addressType];
}
