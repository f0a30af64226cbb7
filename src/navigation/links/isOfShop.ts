import { ConfigHelper } from '@/config/ConfigHelper';
import { type Address, readAddress } from './address';

/** "www.shop.example" and "m.shop.example" are one shop. */
const isUnder = (host: string, home: string): boolean => {
  const name = home.replace(/^www\./, '');
  return name !== '' && (host === name || host.endsWith(`.${name}`));
};

/** Hosts with other letters are refused, because phones differ in how they read them. */
const isPlain = (host: string): boolean => /^[\w.-]+(?::\d+)?$/.test(host);

/** True for a path, or an address of the shop's own pages. */
export const isOfShop = ({ scheme, host }: Address): boolean =>
  host
    ? isPlain(host) &&
      [ConfigHelper.getHtmlDomainName(), ConfigHelper.getApiBaseURL()].some((home) =>
        isUnder(host, readAddress(home).host),
      )
    : ['', 'mailto'].includes(scheme);
