import { useEffect, useSyncExternalStore } from 'react';
import { ConfigHelper } from '@/config/ConfigHelper';
import { hasKit } from '@/platform/OutsideKit';
import type { AdPage, RetailMediaItem } from './RetailMediaAds';
import { RetailMediaAdUtils } from './RetailMediaService';

const NONE: readonly RetailMediaItem[] = [];

/** A page's advertisements with their places. */
export function useAds(page: AdPage, isWanted = true): readonly RetailMediaItem[] {
  const isShown = isWanted && ConfigHelper.showRetailMediaAds() && hasKit('Advertising');
  const ads = useSyncExternalStore(RetailMediaAdUtils.subscribe, () => RetailMediaAdUtils.adsOf(page));
  useEffect(() => {
    if (isShown && !RetailMediaAdUtils.getRetailMediaAdInfo()) RetailMediaAdUtils.loadRetailMediaAdInfo();
  }, [isShown]);
  return isShown ? ads : NONE;
}
