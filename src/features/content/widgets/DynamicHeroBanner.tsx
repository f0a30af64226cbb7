import { useEffect } from 'react';
import { View } from 'react-native';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import { createStyles } from '@/theme/createStyles';
import { theme } from '@/theme/theme';
import type { DepartmentButton } from '../models/Department';
import type { BannerPlace } from '../report/bannerFacts';
import { BannerTile } from './BannerTile';
import { PromoStrip } from './PromoStrip';
import { SlidingBanners } from './SlidingBanners';
import { useShownBanners } from './saleTimer';

const RATIO = 283 / 375;
/** Milliseconds, where the configuration names no time. */
const DEFAULT_INTERVAL = 500;

const BELOW: BannerPlace = { kind: 'single', slot: 0, index: 0, row: 0 };

const reportLoaded = (picture: string): void => {
  report(
    'home_page',
    'dynamic_hero_banner_loaded',
    `dynamic_hero_banner_loaded_${ConfigHelper.getCountryCode()}_${picture}`,
  );
};

/** A department's own banners, as wide as the screen, before everything else on its page; then its news. */
export function DynamicHeroBanner({ department }: { department: DepartmentButton }) {
  const { type, linkUrlText, dynamicWidget } = department;
  const { monetatePromoStrip, categorySectionBanner: [category] = [] } = dynamicWidget;
  const banners = useShownBanners(dynamicWidget.trendingBanners, true);
  useEffect(() => {
    AnalyticsServiceHelper.trackGa4CustomEvent('dynamic_hero_banner', {
      item_list_name: type,
      item_list_type: linkUrlText,
    });
  }, [type, linkUrlText]);
  const { width } = theme.viewport;
  return (
    <>
      {banners.length > 0 && (
        <SlidingBanners
          banners={banners}
          slot={0}
          width={width}
          height={Math.round(width * RATIO)}
          stepTime={
            ConfigHelper.isAutoLoopBannerEnabled()
              ? ConfigHelper.getDynamicHeroBannerFeature('autoScrollInterval') || DEFAULT_INTERVAL
              : undefined
          }
          isLoop
          isFlush
          onLoaded={reportLoaded}
          testID="dynamicHero"
        />
      )}
      {monetatePromoStrip && <PromoStrip content={monetatePromoStrip} place={BELOW} />}
      {category && (
        <View style={styles.category}>
          <BannerTile banner={category} place={BELOW} width={width - 2 * theme.layout.screenPadding} />
        </View>
      )}
    </>
  );
}

const styles = createStyles(({ layout }) => ({
  category: { paddingTop: 16, paddingHorizontal: layout.screenPadding },
}));
