import { useEffect, useMemo, useSyncExternalStore } from 'react';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { hasKit } from '@/platform/OutsideKit';
import type { AdUnitProps } from './AdUnit';
import type { RetailMediaItem } from './RetailMediaAds';
import { RetailMediaAdUtils } from './RetailMediaService';

export type AdFinder = () => readonly RetailMediaItem[];

/** A page's advertisements with their places. */
export function useAds(find: AdFinder, isWanted = true): AdUnitProps[] {
  const { t } = useTranslation();
  const isShown = isWanted && ConfigHelper.showRetailMediaAds() && hasKit('Advertising');
  const ads = useSyncExternalStore(RetailMediaAdUtils.subscribe, find);
  useEffect(() => {
    if (isShown && !RetailMediaAdUtils.getRetailMediaAdInfo()) RetailMediaAdUtils.loadRetailMediaAdInfo();
  }, [isShown]);
  const label = t('common:advertisement');
  return useMemo(() => (isShown ? ads.map((ad) => ({ ad, label })) : []), [isShown, ads, label]);
}
