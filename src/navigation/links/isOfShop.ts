import { ConfigHelper } from '@/config/ConfigHelper';
import { type Address, readAddress } from './address';

/** "www.shop.example" and "m.shop.example" are one shop. */
const isUnder = (host: string, home: string): boolean => {
  const name = home.replace(/^www\./, '');
  return name !== '' && (host === name || host.endsWith(`.${name}`));
};

/** Whether an address is a path, or one of the shop's own pages, or written for this app. */
export function isOfShop({ scheme, host }: Address): boolean {
  if (!host) {
    const appScheme = readAddress(ConfigHelper.getUrlSchemeForConcept(ConfigHelper.getConceptName())).scheme;
    return ['', 'mailto', appScheme].includes(scheme);
  }
  return [ConfigHelper.getHtmlDomainName(), ConfigHelper.getApiBaseURL()].some((home) =>
    isUnder(host, readAddress(home).host),
  );
}
