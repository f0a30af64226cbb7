import { ConfigHelper } from '@/config/ConfigHelper';
import { isHybris } from '@/root';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import { usePage } from '../renderer/PageContext';
import type { WidgetProps } from '../renderer/Widget';
import { isFullWidth, SCENE_RATIO } from './bannerLayout';
import { SlidingBanners } from './SlidingBanners';
import { useShownBanners } from './saleTimer';

const readStepTime = (): number =>
  isHybris ? ConfigHelper.getAutoScrollTime() : ConfigHelper.getRotatingImagesDelayTime();

/** The large banners of a page that are due now. */
export function RotatingBannerCarousel({ component, verticalSlotIndex: slot }: WidgetProps) {
  const page = usePage();
  const banners = useShownBanners(component.rotatingImagesData, true);
  if (banners.length === 0) return null;

  const isWide = isFullWidth(component, page);
  const width = (page.width ?? theme.viewport.width) - (isWide ? 0 : 2 * theme.layout.screenPadding);
  return (
    <SlidingBanners
      banners={banners}
      slot={slot}
      width={width}
      height={Math.round(width * SCENE_RATIO)}
      stepTime={readStepTime()}
      isLoop={!isHybris || ConfigHelper.isAutoLoopForHBEnabled()}
      isFlush={isWide}
      style={!isWide && styles.place}
      testID="cBanner"
    />
  );
}

const styles = createStyles(() => ({ place: { paddingTop: 16 } }));
