import { useCallback, useEffect, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useIsVisible } from '@/components/base/useIsVisible';
import { AutoScrollCarousel } from '@/components/media/AutoScrollCarousel';
import type { Banner } from '../models/Banner';
import { usePage } from '../renderer/PageContext';
import { reportBannerOnce } from '../report/bannerReport';
import { BannerTile } from './BannerTile';
import { hasVideoBanner } from './film';
import { hasMarks } from './ImageHotspots';

interface Props {
  banners: Banner[];
  /** Place on the page. */
  slot: number;
  width: number;
  height: number;
  /** Milliseconds for each. */
  delayTime: number;
  isAutoplay: boolean;
  isLoop: boolean;
  /** Reaches the edges of the screen. */
  isFlush?: boolean;
  /** Must be a stable function: a new one redraws every page. */
  onLoaded?: (picture: string) => void;
  style?: StyleProp<ViewStyle>;
  testID?: string;
}

/**
 * Large banners that take turns while they are visible. Films play to their end, and pictures with marked products
 * stay.
 */
export function SlidingBanners({
  banners,
  slot,
  width,
  height,
  delayTime,
  isAutoplay,
  isLoop,
  isFlush,
  onLoaded,
  style,
  testID,
}: Props) {
  const page = usePage();
  const frame = useRef<View>(null);
  const isVisible = useIsVisible(frame);
  const [shownIndex, setShownIndex] = useState(0);

  const placeOf = useCallback((index: number) => ({ kind: 'slide' as const, slot, index, row: 0 }), [slot]);
  const banner = banners[shownIndex];
  useEffect(() => {
    if (isVisible && banner) reportBannerOnce(banner, placeOf(shownIndex), page);
  }, [isVisible, banner, shownIndex, placeOf, page]);

  const renderItem = useCallback(
    (item: Banner, at: number) => (
      <BannerTile
        banner={item}
        place={placeOf(at)}
        width={width}
        height={height}
        isFlush={isFlush}
        onLoaded={onLoaded}
      />
    ),
    [width, height, placeOf, isFlush, onLoaded],
  );
  return (
    <View ref={frame} style={style}>
      <AutoScrollCarousel
        options={{
          data: banners,
          renderItem,
          childWidth: width,
          childHeight: height,
          autoScroll: isAutoplay && !banners.some(hasVideoBanner),
          loop: isLoop,
          delayTime,
          onSnapToItem: setShownIndex,
          showPagination: banners.length > 1,
        }}
        // Pictures with marked products wait for the shopper.
        startCarousel={isVisible && !banners.some((item) => hasMarks(item, page))}
        testID={testID}
      />
    </View>
  );
}
