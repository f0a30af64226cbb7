import { useEffect, useSyncExternalStore } from 'react';
import { ConfigHelper } from '@/config/ConfigHelper';
import { hasKit } from '@/platform/OutsideKit';
import { adPlaces } from './adPlaces';
import type { AdPage, RetailMediaItem } from './RetailMediaAds';

const NONE: readonly RetailMediaItem[] = [];

/** A page's advertisements with their places. */
export function useAds(page: AdPage, isWanted = true): readonly RetailMediaItem[] {
  const isShown = isWanted && ConfigHelper.showRetailMediaAds() && hasKit('Advertising');
  const ads = useSyncExternalStore(adPlaces.subscribe, () => adPlaces.adsOf(page));
  useEffect(() => {
    if (isShown) adPlaces.loadOnce();
  }, [isShown]);
  return isShown ? ads : NONE;
}
