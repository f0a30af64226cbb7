import { useCallback, useMemo } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { AutoScrollCarousel } from '@/components/media/AutoScrollCarousel';
import { ConfigHelper } from '@/config/ConfigHelper';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import type { Banner } from '../models/Banner';
import type { WidgetProps } from '../renderer/Widget';
import { HomeSelector } from '../state/HomeSelector';
import { CMSUtils } from '../transform/CMSUtils';
import { BannerTile } from './BannerTile';

/** The proportions in which editors are asked to design them. */
const RATIO = 576 / 750;

/** Large banners that take turns. */
export function RotatingBannerCarousel({ component: { rotatingImagesData } }: WidgetProps) {
  const banners = useMemo(() => CMSUtils.getBannerArrayByTime(rotatingImagesData), [rotatingImagesData]);
  const isAutoRotateEnabled = useSelector(HomeSelector.selectIsAutoRotateEnabled);
  const width = theme.viewport.width - 2 * theme.layout.screenPadding;
  const height = Math.round(width * RATIO);
  const renderItem = useCallback(
    (banner: Banner) => <BannerTile banner={banner} width={width} height={height} />,
    [width, height],
  );
  if (banners.length === 0) return null;
  return (
    <View style={styles.place}>
      <AutoScrollCarousel
        options={{
          data: banners,
          renderItem,
          childWidth: width,
          childHeight: height,
          autoScroll: banners[0].mediaOption.isAutoplay,
          loop: banners[0].mediaOption.isLoop,
          delayTime: ConfigHelper.getAutoScrollTime(),
          showPagination: true,
        }}
        isAutoRotateEnabled={isAutoRotateEnabled}
        testID="cBanner"
      />
    </View>
  );
}

const styles = createStyles(() => ({ place: { paddingTop: 16 } }));
