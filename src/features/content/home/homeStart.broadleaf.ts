import { ConfigHelper } from '@/config/ConfigHelper';
import { HyperIdService } from '@/features/analytics/services/HyperIdService';
import { PageName } from '@/features/analytics/services/pageNow';
import { loadIntoStore } from '@/store/loadIntoStore';
import { PagePerfBreakPoints } from '@/utils/performance/breakPoints';
import { endPerformanceTracking } from '@/utils/performance/traces';
import { loadTierBenefits } from '../services/loadTierBenefits';
import { HomeActions } from '../state/HomeActions';
import { commonSteps } from './commonSteps';
import { type HomeStart, isHomeInFront } from './homeSteps';

export const homeStart: HomeStart = {
  slotOrder: () => ConfigHelper.getPageSlotOrder('recommendationLandingPage'),

  onShown() {
    endPerformanceTracking(PagePerfBreakPoints.HOME_PAGE_LOAD);
    endPerformanceTracking(PagePerfBreakPoints.APP_LAUNCH_TO_HOME);
  },

  onTabPress: async () => (await import('./broadleaf/reportHomeTab')).reportHomeTab(),

  steps: [
    {
      name: 'The page view',
      run: async () =>
        isHomeInFront() && (await import('@/features/loyalty/reportPageView')).reportPageView(PageName.home),
    },
    { name: 'Shipping thresholds', run: () => loadIntoStore(HomeActions.getShippingThreshold()) },
    ...commonSteps,
    { name: 'The identity partner', run: () => isHomeInFront() && HyperIdService.fireHyperId('home') },
    { name: 'The benefits of the tiers', run: loadTierBenefits },
  ],
};
