import { useEffect } from 'react';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { theme } from '@/theme/theme';
import { IGA4EventCustomEvents } from '@/utils/AppConstants';
import type { DepartmentButton } from '../models/Department';
import { SlidingBanners } from './SlidingBanners';

const RATIO = 283 / 375;
/** Where the configuration names no time. */
const HASTE = 500;

/** A department's own banners, as wide as the screen, before everything else on its page. */
export function DynamicHeroBanner({ department }: { department: DepartmentButton }) {
  const { type, linkUrlText, dynamicWidget } = department;
  const { trendingBanners = [] } = dynamicWidget;
  useEffect(() => {
    AnalyticsServiceHelper.trackGa4CustomEvent(IGA4EventCustomEvents.Dynamic_Hero_Banner, {
      item_list_name: type,
      item_list_type: linkUrlText,
    });
  }, [type, linkUrlText]);
  if (trendingBanners.length === 0) return null;
  const { width } = theme.viewport;
  return (
    <SlidingBanners
      banners={trendingBanners}
      slot={0}
      width={width}
      height={Math.round(width * RATIO)}
      delayTime={ConfigHelper.getDynamicHeroBannerFeature('autoScrollInterval') || HASTE}
      isAutoplay={ConfigHelper.isAutoLoopBannerEnabled()}
      isLoop
      isFlush
      testID="dynamicHero"
    />
  );
}
