import { useMemo } from 'react';
import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import type { Banner } from '../models/Banner';
import { usePage } from '../renderer/PageContext';
import type { WidgetProps } from '../renderer/Widget';
import { isFullWidth } from './bannerLayout';
import { SlidingBanners } from './SlidingBanners';
import { saleEndOf, useSaleEnds } from './saleTimer';

/** The proportions in which editors are asked to design them. */
const RATIO = 576 / 750;

/** 0 means no start or no end. */
function isDue({ startTime, endTime }: Banner): boolean {
  const now = Date.now();
  return startTime <= now && (!endTime || endTime > now);
}

const stepTime = (): number =>
  isHybris ? ConfigHelper.getAutoScrollTime() : ConfigHelper.getRotatingImagesDelayTime();

/** The large banners of a page that are due now. */
export function RotatingBannerCarousel({ component, verticalSlotIndex: slot }: WidgetProps) {
  const { rotatingImagesData } = component;
  const page = usePage();
  const isSaleOver = useSaleEnds(rotatingImagesData.map(saleEndOf));
  const dueBanners = useMemo(() => rotatingImagesData.filter(isDue), [rotatingImagesData]);
  const count = dueBanners.filter((banner) => !isSaleOver(saleEndOf(banner))).length;
  // biome-ignore lint/correctness/useExhaustiveDependencies: the same list until another sale has ended.
  const banners = useMemo(
    () => dueBanners.filter((banner) => !isSaleOver(saleEndOf(banner))),
    [dueBanners, count],
  );
  if (banners.length === 0) return null;

  const isWide = isFullWidth(component, page);
  const width = (page.width ?? theme.viewport.width) - (isWide ? 0 : 2 * theme.layout.screenPadding);
  return (
    <SlidingBanners
      banners={banners}
      slot={slot}
      width={width}
      height={Math.round(width * RATIO)}
      delayTime={stepTime()}
      isAutoplay
      isLoop={!isHybris || ConfigHelper.isAutoLoopForHBEnabled()}
      isFlush={isWide}
      style={!isWide && styles.place}
      testID="cBanner"
    />
  );
}

const styles = createStyles(() => ({ place: { paddingTop: 16 } }));
