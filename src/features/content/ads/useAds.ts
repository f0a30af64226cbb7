import { useEffect, useSyncExternalStore } from 'react';
import { ConfigHelper } from '@/config/ConfigHelper';
import { hasKit } from '@/platform/OutsideKit';
import type { RetailMediaItem } from './RetailMediaAds';
import { RetailMediaAdUtils } from './RetailMediaService';

export type AdFinder = () => readonly RetailMediaItem[];

const NONE: readonly RetailMediaItem[] = [];

/** A page's advertisements with their places. */
export function useAds(find: AdFinder, isWanted = true): readonly RetailMediaItem[] {
  const isShown = isWanted && ConfigHelper.showRetailMediaAds() && hasKit('Advertising');
  const ads = useSyncExternalStore(RetailMediaAdUtils.subscribe, find);
  useEffect(() => {
    if (isShown && !RetailMediaAdUtils.getRetailMediaAdInfo()) RetailMediaAdUtils.loadRetailMediaAdInfo();
  }, [isShown]);
  return isShown ? ads : NONE;
}
