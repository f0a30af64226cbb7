import { useCallback, useEffect, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { useIsVisible } from '@/components/base/useIsVisible';
import { AutoScrollCarousel } from '@/components/media/AutoScrollCarousel';
import type { PageMarkKind } from '@/components/media/PageMarks';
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
  /** Milliseconds for each; without them, only the shopper moves them. */
  stepTime?: number;
  isLoop: boolean;
  /** Reaches the edges of the screen. */
  isFlush?: boolean;
  marks?: PageMarkKind;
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
  stepTime,
  isLoop,
  isFlush,
  marks,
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
  const isMoving = isVisible && !banners.some((item) => hasVideoBanner(item) || hasMarks(item, page));
  return (
    <View ref={frame} style={style}>
      <AutoScrollCarousel
        data={banners}
        renderItem={renderItem}
        width={width}
        height={height}
        stepTime={isMoving ? stepTime : undefined}
        isLoop={isLoop}
        onStop={setShownIndex}
        marks={marks}
        testID={testID}
      />
    </View>
  );
}
