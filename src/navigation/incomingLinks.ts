import { ConfigHelper } from '@/config/ConfigHelper';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import { LocalStorage } from '@/storage/LocalStorage';
import { LocalStorageKeys } from '@/storage/LocalStorageKeys';
import { decodeAddress, decodeLink } from '@/utils/decodeAddress';
import { readAddress } from './links/address';
import { isShopClosed } from './links/destinations';
import { isOfShop } from './links/isOfShop';
import { isDepartmentUrl, isFacebookAppDeepLinkURL } from './links/linkTests';
import { pageAddress } from './links/pageAddress';
import { openOnceHome } from './onceHome';
import { openOutsideLink } from './openLink';
import { openExternalUrl } from './otherApps';
import { saveDepartment } from './saveDepartment';

/** The address inside another service's link. */
export function targetIn(link: string): string {
  const { parameter } = readAddress(link);
  if (PlatformUtils.isAndroid()) return parameter('gcm_webUrl') || link;
  return (isFacebookAppDeepLinkURL(link) && parameter('linkurl')) || link;
}

/** Links to products and to the sign-in work in every country; other pages must belong to this one. */
function isForThisCountry(url: string): boolean {
  if (!isHybris || url.endsWith('/login') || url.includes('/p/')) return true;
  const plain = url.toLowerCase();
  const address = ConfigHelper.isUrlDecodingEnabled() ? decodeAddress(plain) : plain;
  return new RegExp(`/${ConfigHelper.getCountryCode()}/(?:en|ar)(?![^/?#])`).test(address);
}

async function isAppReady(): Promise<boolean> {
  if (isShopClosed() || (await LocalStorage.get(LocalStorageKeys.GLOBAL_CONFIG_ERROR))) return false;
  if (!isHybris && ConfigHelper.shouldBypassCountryLanguageSelection()) return true;
  return Boolean(await LocalStorage.get(LocalStorageKeys.CountrySelectionScreen));
}

/** Milliseconds in which the same address means the same press. */
const ONE_PRESS_MS = 2000;
let lastPress = { url: '', at: 0 };

/** True once for each press: two libraries may report the same one, and the phone may hand a link back. */
function isNewPress(url: string): boolean {
  const { url: previousUrl, at } = lastPress;
  lastPress = { url, at: Date.now() };
  return previousUrl !== url || lastPress.at - at >= ONE_PRESS_MS;
}

/**
 * Opens an address that anybody may have written: a pressed link, a code or a message. Only the shop's own pages open
 * in the app; all others are left to the phone.
 */
export function openFromOutside(address: string): void {
  const link = decodeLink(address);
  // Addresses of the sign-in kit only complete a sign-in: there is no page to open.
  if (!link || isFacebookAppDeepLinkURL(targetIn(link))) return;
  const url = pageAddress(targetIn(link));
  const isOwnPage = /^https?:/.test(url) && isOfShop(readAddress(url));
  if (isOwnPage && !isForThisCountry(url)) return;
  // The department is saved even while the link waits, so that home opens on it at once.
  if (isOwnPage && isHybris && ConfigHelper.isThemeSupport && isDepartmentUrl(url)) {
    saveDepartment(url.slice(url.toLowerCase().indexOf('/department/')));
  }
  openOnceHome(async () => {
    if (!isNewPress(url) || !(await isAppReady())) return;
    await (isOwnPage ? openOutsideLink(url) : openExternalUrl(url));
  });
}
