import { ConfigHelper } from '@/config/ConfigHelper';
import { readAddress } from '@/navigation/links/address';
import { isHomeOfShop } from '@/navigation/links/linkTests';
import { type Kind, meaningOf } from '@/navigation/links/meaningOf';
import { opensScreen } from '@/navigation/links/screensOfLinks';
import { originOf } from '@/platform/WebFrameProps';
import { isHybris } from '@/root';

/**
 * Ways to open an address from a page of the shop: in the page, on a screen of the app, in another app with or without
 * asking first, or not at all.
 */
export type PageLink = 'page' | 'place' | 'home' | 'other app' | 'ask first' | 'nothing';

const IN_OTHER_APPS: { [Name in Kind]?: PageLink } = {
  phone: 'ask first',
  contactUs: 'ask first',
  whatsApp: 'other app',
  messenger: 'other app',
};

const isWebPage = (scheme: string): boolean => /^https?$/.test(scheme);

/** Patterns such as "https://*" and "https://*.shop.example" match many addresses. */
function isLike(origin: string, pattern: string): boolean {
  const [start, end] = pattern.split('*');
  return end === undefined ? origin === start : origin.startsWith(start) && origin.endsWith(end);
}

/** True if a page may open this address. In the Broadleaf root it may open any. */
const mayOpenInPage = (url: string): boolean =>
  !isHybris ||
  ConfigHelper.myAccountWebviewOriginWhitelist().some((pattern) => isLike(originOf(url), pattern));

const stripAnchor = (url: string): string => url.replace(/#.*$/, '').replace(/\/$/, '');

/** Content addresses are pictures and texts inside pages; only the contact pages can be opened. */
const isContentAddress = (url: string): boolean =>
  !isHybris && url.includes('amplience') && !/_contact_\w+_template|write-to-us/.test(url);

export function linkKindOf(url: string, page: string): PageLink {
  const { scheme, path } = readAddress(url);
  if (stripAnchor(url) === stripAnchor(page) || /^about:(?:blank|srcdoc)$/.test(url)) return 'page';
  if (/^(?:javascript|data|blob|file|about)$/.test(scheme)) return 'nothing';
  if (/^(?:itms-appss?|market|intent)$/.test(scheme)) return 'other app';
  if (!isHybris && /\.pdf$/i.test(path)) return 'other app';
  if (isContentAddress(url)) return 'nothing';
  const { kind } = meaningOf(url);
  const otherApp = IN_OTHER_APPS[kind];
  if (otherApp) return otherApp;
  // The app's own scheme names a path of the shop.
  if (scheme === '' || opensScreen(kind, 'webPage')) return 'place';
  if (isHomeOfShop(url)) return 'home';
  return isWebPage(scheme) && mayOpenInPage(url) ? 'page' : 'other app';
}
