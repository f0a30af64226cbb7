import { ConfigHelper } from '@/config/ConfigHelper';
import { RetailMediaAdUtils } from './RetailMediaService';

/** Another site or language has advertisers of its own. */
export async function loadAds(): Promise<void> {
  RetailMediaAdUtils.clearRetailMediaAdInfo();
  if (ConfigHelper.showRetailMediaAds()) await RetailMediaAdUtils.loadRetailMediaAdInfo();
}
