import { useState } from 'react';
import { ratioOf } from '@/components/image/pictureRatios';
import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { usePage } from '../renderer/PageContext';
import type { WidgetProps } from '../renderer/Widget';
import { isFullWidth, MIN_RATIO_UNDER_WORDS, SCENE_RATIO } from './bannerLayout';
import { pictureOf } from './film';
import { SlidingBanners } from './SlidingBanners';
import { useShownBanners } from './saleTimer';

const readStepTime = (): number =>
  isHybris ? ConfigHelper.getAutoScrollTime() : ConfigHelper.getRotatingImagesDelayTime();

/** The large banners of a page that are due now. */
export function RotatingBannerCarousel({ component, verticalSlotIndex: slot }: WidgetProps) {
  const page = usePage();
  const banners = useShownBanners(component.rotatingImagesData, true);
  // Once the first picture has loaded, all slides have its height.
  const [, renderAgain] = useState('');
  if (banners.length === 0) return null;

  const isWide = isFullWidth(component, page);
  const width = (page.width ?? theme.viewport.width) - (isWide ? 0 : 2 * theme.layout.screenPadding);
  const hasWords = banners.some(({ bannerTemplateData }) => bannerTemplateData);
  const ratio = Math.max(ratioOf(pictureOf(banners[0])) || SCENE_RATIO, hasWords ? MIN_RATIO_UNDER_WORDS : 0);
  return (
    <SlidingBanners
      banners={banners}
      slot={slot}
      width={width}
      height={Math.round(width * ratio)}
      stepTime={readStepTime()}
      isLoop={!isHybris || ConfigHelper.isAutoLoopForHBEnabled()}
      isFlush={isWide}
      marks="dots"
      onLoaded={renderAgain}
      style={!isWide && styles.place}
      testID="cBanner"
    />
  );
}

const styles = createStyles(() => ({ place: { paddingTop: 16 } }));
