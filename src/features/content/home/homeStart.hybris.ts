import { ConfigHelper } from '@/config/ConfigHelper';
import { askForReview } from '@/features/account/askForReview';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { ConceptActions } from '@/features/concept/state/ConceptActions';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { dispatch } from '@/store/dispatch';
import { loadIntoStore } from '@/store/loadIntoStore';
import { PagePerfBreakPoints, PerfBreakPoints } from '@/utils/performance/breakPoints';
import {
  endPerformanceTracking,
  isTrackingInProgress,
  startPerformanceTracking,
} from '@/utils/performance/traces';
import { loadTierBenefits } from '../services/loadTierBenefits';
import { HomeActions } from '../state/HomeActions';
import { userSegment } from '../transform/audience';
import { commonSteps } from './commonSteps';
import { type HomeStart, isHomeInFront } from './homeSteps';

const switchTrace = (id: string): string => `${PerfBreakPoints.DEPARTMENT_SWITCH}-${id}`;

export const homeStart: HomeStart = {
  slotOrder: ConfigHelper.getDepartmentPageSlotOrder,

  onOpen(_url, id) {
    if (!isTrackingInProgress(switchTrace(id))) startPerformanceTracking(switchTrace(id));
    if (!isHomeInFront()) return;
    const segment = userSegment(id);
    AnalyticsServiceHelper.trackScreenName({ ga: `Department: ${id}${segment && `-${segment}`}` });
    AnalyticsServiceHelper.trackDepartmentOpened({ department: id });
  },
  onShown(id) {
    endPerformanceTracking(switchTrace(id));
    endPerformanceTracking(PagePerfBreakPoints.HOME_PAGE_LOAD);
    endPerformanceTracking(PagePerfBreakPoints.APP_LAUNCH_TO_HOME);
  },

  steps: [
    {
      name: 'Who draws the rails',
      run: () => dispatch(ExperimentActions.getVueRecABTestData()),
    },
    { name: 'The benefits of the tiers', run: loadTierBenefits },
    {
      name: 'Messages for empty places',
      run: () => ConfigHelper.checkForEmptySlots() && loadIntoStore(HomeActions.getEmptyMessages()),
    },
    {
      name: 'The store brands whose products are searched',
      run: () => ConfigHelper.isTagFilterEnabled() && loadIntoStore(ConceptActions.getConcepts()),
    },
    { name: 'The question for a review', run: askForReview, isAwaited: true },
    ...commonSteps,
  ],
};
