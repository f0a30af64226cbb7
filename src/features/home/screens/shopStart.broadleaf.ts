import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { AnalyticsUtils } from '@/features/analytics/services/AnalyticsUtils';
import { GA } from '@/utils/AppConstants';
import { runStep } from './homeSteps';
import type { ShopStart } from './ShopStart';

/** As analytics knows it. */
const PAGE = 'shop-page';

export const shopStart: ShopStart = {
  onShow() {
    AnalyticsServiceHelper.trackScreenName({ ga: GA.categories });
    runStep({
      name: 'The page view',
      run: async () => (await import('@/features/loyalty/reportPageView')).reportPageView(PAGE),
    });
  },
  onReturn: () => AnalyticsUtils.setPageName(PAGE),
  useMenuBeside: ConfigHelper.isCategoryRevamp,
};
