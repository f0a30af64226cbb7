import { useSelector } from 'react-redux';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { RecommendationActions } from '@/features/experiments/state/RecommendationActions';
import { RecommendationSelector } from '@/features/experiments/state/RecommendationSelector';
import { GA } from '@/utils/AppConstants';
import { PagePerfBreakPoints, PerfBreakPoints } from '@/utils/performance/breakPoints';
import { endPerformanceTracking, startPerformanceTracking } from '@/utils/performance/traces';
import { dispatch } from './homeSteps';
import type { ShopStart } from './ShopStart';

const switchTo = (id: string): string => `${PerfBreakPoints.CATEGORY_SWITCH}-${id}`;

export const shopStart: ShopStart = {
  onShow() {
    startPerformanceTracking(PagePerfBreakPoints.CATEGORY_PAGE_LOAD);
    dispatch(RecommendationActions.fetchCategoryNavRevampExperience());
    AnalyticsServiceHelper.trackScreenName({ ga: GA.categories });
  },
  onOpen: (_url, id) => startPerformanceTracking(switchTo(id)),
  onShown(id) {
    endPerformanceTracking(switchTo(id));
    endPerformanceTracking(PagePerfBreakPoints.CATEGORY_PAGE_LOAD);
  },
  useMenuBeside: () => useSelector(RecommendationSelector.getCategoryNavRevampExperience),
};
