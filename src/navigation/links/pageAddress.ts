import { ConfigHelper } from '@/config/ConfigHelper';
import { normaliseAddress, readAddress } from './address';
import { isOfShop } from './isOfShop';

/** Country and language: the address of a web shop ends with them, and a path in it may begin with them. */
const PLACE = /\/[a-z]{2}\/(?:en|ar)$/i;
const BEGINS_WITH_PLACE = /^\/?[a-z]{2}\/(?:en|ar)(?:[/?#]|$)/i;

/**
 * The whole address of a page, which callers may give as a path in the web shop. Old links to the shop begin with
 * "http:", which phones refuse.
 */
export function pageAddress(link = ''): string {
  const address = normaliseAddress(link);
  const home = ConfigHelper.getHtmlDomainName().replace(/\/$/, '');
  const parts = readAddress(address);
  if (parts.scheme) {
    return home.startsWith('https:') && isOfShop(parts) ? address.replace(/^http:/, 'https:') : address;
  }
  const root = BEGINS_WITH_PLACE.test(address) ? home.replace(PLACE, '') : home;
  return address.replace(/^\/$/, '') ? `${root}/${address.replace(/^\//, '')}` : home;
}
