import { ConfigHelper } from '@/config/ConfigHelper';
import { decodeAddress } from '@/utils/decodeAddress';
import { readAddress } from './address';
import { meaningOf } from './meaningOf';

const idOf = (url: string, ...kinds: string[]): string => {
  const { kind, id } = meaningOf(url);
  return kinds.includes(kind) ? id : '';
};

export const isSEOProductURL = (url: string): boolean => meaningOf(url).kind === 'seoProduct';

/** The product's id with the values of its options behind it: "1234-black-128". */
const extractProductCodeAndOptionsFromURL = (url: string): string => idOf(url, 'seoProduct');

export const getProductIdFromUrl = (url: string): string =>
  idOf(url, 'product') || extractProductCodeAndOptionsFromURL(url).split('-')[0];

export const getGiftCardProductIdFromUrl = (url: string): string => idOf(url, 'giftCard');

/** The order in a link that asks for a review. */
export const getOrderIdFromRateProductUrl = (url: string): string => readAddress(url).parameter('orderCode');

/** The product that the Broadleaf root opens for an address; empty when the address names none. */
export function getProductOptionsFromUrl(url: string): string {
  if (isSEOProductURL(url)) return extractProductCodeAndOptionsFromURL(url);
  const { enabled, linkURLPath } = ConfigHelper.getLinkURLQueryHandlingInfo();
  const isInQuery = enabled && linkURLPath !== '' && url.includes(linkURLPath);
  const segments = (isInQuery ? url : url.split('?')[0]).split('/');
  const place = segments.findIndex((segment) => segment.toLowerCase() === 'p');
  const [product] = (place < 0 ? '' : (segments[place + 1] ?? '')).split(/[?&#]/);
  return decodeAddress(product);
}

/** The path of a product's page, from its code or from a readable address. */
export const makeProductUrl = (codeOrUrl: string): string =>
  codeOrUrl.includes('/') ? `/${codeOrUrl.replace(/^\/+/, '')}` : `/p/${encodeURIComponent(codeOrUrl)}`;
