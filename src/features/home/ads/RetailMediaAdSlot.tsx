import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { ConfigHelper } from '@/config/ConfigHelper';
import { useTranslation } from '@/i18n/useTranslation';
import { AdUnit } from '@/platform/AdUnit';
import { createStyles } from '@/theme/createStyles';
import type { WidgetProps } from '../renderer/Widget';
import type { RetailMediaItem } from './RetailMediaAds';
import { RetailMediaAdUtils } from './RetailMediaService';

/** A place on a page that is let to an advertiser. Without one it takes no room. */
export function RetailMediaAdSlot({ component: { retailMediaAds } }: WidgetProps) {
  const { t } = useTranslation();
  const isWanted = ConfigHelper.showRetailMediaAds() && retailMediaAds?.enabled !== false;
  const [ad, setAd] = useState<RetailMediaItem | undefined>(RetailMediaAdUtils.getHomeAdDetails);
  useEffect(() => {
    if (!isWanted || ad) return;
    let isOpen = true;
    RetailMediaAdUtils.loadRetailMediaAdInfo().then(
      () => isOpen && setAd(RetailMediaAdUtils.getHomeAdDetails()),
      () => {},
    );
    return () => {
      isOpen = false;
    };
  }, [isWanted, ad]);
  const [width, height] = (ad?.adSize ?? '').split('x').map(Number);
  if (!isWanted || !ad || !width || !height) return null;
  return (
    <View style={styles.place}>
      <AdUnit unitId={ad.adUnitId} width={width} height={height} label={t('common:advertisement')} />
    </View>
  );
}

const styles = createStyles(() => ({ place: { paddingTop: 28 } }));
