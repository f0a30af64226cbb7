import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { PageName } from '@/features/analytics/services/pageNow';
import { untilDone } from '@/store/untilDone';
import type { ShopStart } from './ShopStartTypes';

export const shopStart: ShopStart = {
  onScreenOpened() {
    AnalyticsServiceHelper.trackScreenName({ ga: 'Categories' });
    untilDone('The page view', async () =>
      (await import('@/features/loyalty/reportPageView')).reportPageView(PageName.shop),
    );
  },
  useMenuBeside: ConfigHelper.isCategoryRevamp,
};
