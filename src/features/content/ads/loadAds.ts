import { ConfigHelper } from '@/config/ConfigHelper';
import { RetailMediaAdUtils } from './RetailMediaService';

/** Loads the advertisements again for another site or language. */
export async function loadAds(): Promise<void> {
  RetailMediaAdUtils.clearRetailMediaAdInfo();
  if (ConfigHelper.showRetailMediaAds()) await RetailMediaAdUtils.loadRetailMediaAdInfo();
}
