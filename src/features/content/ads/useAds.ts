import { useEffect, useMemo, useSyncExternalStore } from 'react';
import { ConfigHelper } from '@/config/ConfigHelper';
import { hasKit } from '@/platform/OutsideKit';
import { adPlaces } from './adPlaces';
import type { AdPage, RetailMediaItem } from './RetailMediaAds';

/** A page's advertisements with their places. */
export function useAds(page: AdPage, isWanted = true): readonly RetailMediaItem[] {
  const isShown = isWanted && ConfigHelper.showRetailMediaAds() && hasKit('Advertising');
  const places = useSyncExternalStore(adPlaces.subscribe, adPlaces.get);
  useEffect(() => {
    if (isShown) adPlaces.loadOnce();
  }, [isShown]);
  return useMemo(() => (isShown && places ? places[page].ads : []), [isShown, places, page]);
}
