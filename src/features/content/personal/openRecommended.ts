import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import { ExperimentActions } from '@/features/experiments/state/ExperimentActions';
import { PageTypeEvents, RecommendationTypes } from '@/features/experiments/vocabulary';
import type { SearchProduct } from '@/models/SearchProduct';
import { shownFacts } from '@/models/shownFacts';
import { openProduct } from '@/navigation/openProduct';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import { StoreProviderService } from '@/store/StoreProviderService';
import { IGA4EventCustomEvents } from '@/utils/constants/ga4Events';
import { GAActions } from '@/utils/constants/gaActions';
import { GACustomDimensionKey } from '@/utils/constants/gaCustomDimensions';
import { GAEvents } from '@/utils/constants/gaEvents';
import { GALabel } from '@/utils/constants/gaLabel';
import { ListNamesForScreens } from '@/utils/constants/screens';
import { Logger } from '@/utils/Logger';
import { RAIL_PREFIX } from './targetedRail';

interface Rail {
  /** The engine's name for the rail. */
  name: string;
  title: string;
  /** Id of the editors' slot for it. */
  slotId?: string;
}

function reportPress({ id, name }: SearchProduct, index: number, rail: Rail): void {
  const position = String(index + 1);
  AnalyticsServiceHelper.trackGa4CustomEvent(IGA4EventCustomEvents.SelectReco, {
    reco_name: GALabel.youMayAlsoLike,
    reco_page: isHybris ? 'Department' : GACustomDimensionKey.departmentPage,
    item_id: id,
    item_name: name,
    index: position,
    item_location_id: position,
  });
  if (rail.name.startsWith(RAIL_PREFIX)) {
    const strategy = rail.name.slice(RAIL_PREFIX.length);
    AnalyticsServiceHelper.trackRecommendationClick({
      product: { code: id, name },
      componentId: `${rail.slotId ?? ''}-deptRecRail-${strategy}-${id}`,
    });
  } else if (isHybris && rail.name === RecommendationTypes.YOU_MAY_ALSO_LIKE) {
    report(GAEvents.homePage, GAActions.recommendationClick, GALabel.youMayAlsoLike);
    const eventName = PageTypeEvents.YOU_MAY_LIKE_EVENT_HOME + PlatformUtils.getPlatformWithUnderscore();
    StoreProviderService.getStore().dispatch(ExperimentActions.sendABTestEvent({ eventName }));
  }
}

/** Opens a recommended product, and reports it afterwards so that the shopper doesn't wait. */
export function openRecommended(product: SearchProduct, index: number, rail: Rail): void {
  openProduct(shownFacts(product), {
    from: ListNamesForScreens.home,
    list: {
      listId: String(index),
      listName: rail.title,
      listType: isHybris ? GACustomDimensionKey.deptReco : GACustomDimensionKey.departmentPage,
    },
  });
  try {
    reportPress(product, index, rail);
  } catch (error) {
    Logger.warn('A recommendation was not reported', error);
  }
}
