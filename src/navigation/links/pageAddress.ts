import { ConfigHelper } from '@/config/ConfigHelper';
import { getHostname } from './linkTests';

/** Callers know a page by its whole address, or by its path in the web shop. */
export function pageAddress(link = ''): string {
  if (/^\w+:/.test(link)) return link;
  const home = ConfigHelper.getHtmlDomainName().replace(/\/$/, '');
  if (link.includes('.') && getHostname(link).split('/')[0].includes('.')) return `https://${link}`;
  return link ? `${home}/${link.replace(/^\//, '')}` : home;
}
