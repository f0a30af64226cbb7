import { BuildConfig } from '@/platform/BuildConfig';
import { FodelClient } from './FodelClient';

/** The delivery step names the partner's address, which may come without its scheme. */
export function pointAtPartner(url: string): void {
  const [scheme] = BuildConfig.API_BASE_URL.split('//');
  const address = url.startsWith('//') ? `${scheme || 'https:'}${url}` : url;
  if (FodelClient.instance.baseUrl !== address) FodelClient.updateClient(address);
}
