import { ConfigHelper } from '@/config/ConfigHelper';
import { askForTracking } from '@/features/analytics/services/askForTracking';
import { HyperIdService } from '@/features/analytics/services/HyperIdService';
import { PageName } from '@/features/analytics/services/pageNow';
import { beginInbox } from '@/features/inbox/services/beginInbox';
import { openWhatWaits } from '@/navigation/onceHome';
import { loadIntoStore } from '@/store/loadIntoStore';
import { PagePerfBreakPoints } from '@/utils/performance/breakPoints';
import { endPerformanceTracking } from '@/utils/performance/traces';
import { adPlaces } from '../ads/adPlaces';
import { categoryContent } from '../services/categoryContent';
import { loadTierBenefits } from '../services/loadTierBenefits';
import { HomeActions } from '../state/HomeActions';
import { type HomeStart, isHomeInFront } from './homeSteps';
import { inviteToMessages } from './inviteToMessages';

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
    { name: 'The question about tracking', run: askForTracking, isAwaited: true },
    { name: 'The identity partner', run: () => isHomeInFront() && HyperIdService.fireHyperId('home') },
    { name: 'The messages of the shop', run: beginInbox },
    { name: 'The link that waits for the home page', run: openWhatWaits },
    { name: 'The invitation to let messages come', run: inviteToMessages },
    { name: 'The content of categories', run: categoryContent.loadList },
    { name: 'The benefits of the tiers', run: loadTierBenefits },
    {
      name: 'The live stock flag',
      run: () => ConfigHelper.isSSEEnabled() && loadIntoStore(HomeActions.getIsSSEActive()),
    },
    { name: 'The places let to advertisers', run: adPlaces.reload },
  ],
};
