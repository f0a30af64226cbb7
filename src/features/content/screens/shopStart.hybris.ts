import { useSelector } from 'react-redux';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { dispatch } from '@/store/dispatch';
import { PagePerfBreakPoints, PerfBreakPoints } from '@/utils/performance/breakPoints';
import { endPerformanceTracking, startPerformanceTracking } from '@/utils/performance/traces';
import type { ShopStart } from './ShopStartTypes';

const switchTrace = (id: string): string => `${PerfBreakPoints.CATEGORY_SWITCH}-${id}`;

export const shopStart: ShopStart = {
  onScreenOpened() {
    startPerformanceTracking(PagePerfBreakPoints.CATEGORY_PAGE_LOAD);
    dispatch(ExperimentActions.fetchCategoryNavRevampExperience());
    AnalyticsServiceHelper.trackScreenName({ ga: 'Categories' });
  },
  onOpen: (_url, id) => startPerformanceTracking(switchTrace(id)),
  onShown(id) {
    endPerformanceTracking(switchTrace(id));
    endPerformanceTracking(PagePerfBreakPoints.CATEGORY_PAGE_LOAD);
  },
  useMenuBeside: () => useSelector(ExperimentSelector.getCategoryNavRevampExperience),
};
