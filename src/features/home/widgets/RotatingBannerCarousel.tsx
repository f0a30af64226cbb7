/*
 * Shows a component's banners as a carousel and reports each one as it comes into view. The
 * banners are filtered twice, first by CMSUtils when the data changes and then by the sales that
 * have ended since. What remains feeds the carousel, which hands back the index it has snapped to,
 * and that index picks the banner to report. Both the movement and the reports wait until the
 * frame is on stage.
 */
import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSelector } from 'react-redux';
import { AutoScrollCarousel } from '@/components/media/AutoScrollCarousel';
import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import type { Banner } from '../models/Banner';
import { usePage } from '../renderer/PageContext';
import type { WidgetProps } from '../renderer/Widget';
import { bannerViewed } from '../report/bannerReport';
import { useOnStage } from '../stage/useOnStage';
import { HomeSelector } from '../state/HomeSelector';
import { CMSUtils } from '../transform/CMSUtils';
import { BannerTile } from './BannerTile';
import { hasVideoBanner } from './film';
import { saleEndOf, useSaleEnds } from './saleTimer';

/** The proportions in which editors are asked to design them. */
const RATIO = 576 / 750;

const stepTime = (): number =>
  isHybris ? ConfigHelper.getAutoScrollTime() : ConfigHelper.getRotatingImagesDelayTime();

/** Large banners that take turns while somebody looks. A film is seen to its end. */
export function RotatingBannerCarousel({ component, verticalSlotIndex: slot }: WidgetProps) {
  const { rotatingImagesData } = component;
  const page = usePage();
  const isOver = useSaleEnds(rotatingImagesData.map(saleEndOf));
  const live = useMemo(() => CMSUtils.getBannerArrayByTime(rotatingImagesData), [rotatingImagesData]);
  // The count stands in for the ended sales in the dependencies below. Ended sales only take
  // banners away, so an equal count means an equal list, and the carousel keeps its data. When one
  // of three sales ends, the count falls from 3 to 2 and the list is built anew.
  const count = live.filter((banner) => !isOver(saleEndOf(banner))).length;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same list until another sale has ended.
  const banners = useMemo(() => live.filter((banner) => !isOver(saleEndOf(banner))), [live, count]);

  const isAutoRotateEnabled = useSelector(HomeSelector.selectIsAutoRotateEnabled);
  const width = (page.width ?? theme.viewport.width) - 2 * theme.layout.screenPadding;
  // A width of 343 gives 343 * 0.768 = 263.4, rounded to 263.
  const height = Math.round(width * RATIO);
  const frame = useRef<View>(null);
  const isOnStage = useOnStage(frame);
  const [shown, setShown] = useState(0);

  const placeOf = useCallback((index: number) => ({ kind: 'slide' as const, slot, index, row: 0 }), [slot]);
  // Undefined if the list is empty or has become shorter than the index shown, which is why the
  // effect checks it.
  const banner = banners[shown];
  useEffect(() => {
    if (isOnStage && banner) bannerViewed(banner, placeOf(shown), page);
  }, [isOnStage, banner, shown, placeOf, page]);

  const renderItem = useCallback(
    (item: Banner, at: number) => (
      <BannerTile banner={item} place={placeOf(at)} width={width} height={height} />
    ),
    [width, height, placeOf],
  );
  // Has to stay below the hooks, which React needs in the same order at each render. The options
  // below read banners[0] and rely on this check.
  if (banners.length === 0) return null;
  return (
    <View ref={frame} style={styles.place}>
      <AutoScrollCarousel
        options={{
          data: banners,
          renderItem,
          childWidth: width,
          childHeight: height,
          autoScroll: banners[0].mediaOption.isAutoplay && !banners.some(hasVideoBanner),
          loop: banners[0].mediaOption.isLoop,
          delayTime: stepTime(),
          onSnapToItem: setShown,
          showPagination: true,
        }}
        startCarousel={isOnStage}
        isAutoRotateEnabled={isAutoRotateEnabled}
        testID="cBanner"
      />
    </View>
  );
}

const styles = createStyles(() => ({ place: { paddingTop: 16 } }));
