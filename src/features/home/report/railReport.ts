import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import type { CMSProductRail } from '@/models/CMSProductRail';
import { RouteNames } from '@/navigation/RouteNames';
import { isHybris } from '@/root';
import { GAActions, GAEvents, IGA4EventCustomEvents } from '@/utils/AppConstants';
import { Logger } from '@/utils/Logger';
import type { PageFacts } from '../renderer/PageContext';

const DEPARTMENT = 'department';

/** The page under which a sale is reported: the home page or one of its departments; no other page reports one. */
export function saleCategory({ screenName, actionName = '' }: PageFacts): string | undefined {
  if (screenName === RouteNames.departmentListing) return GAEvents.department;
  if (screenName !== RouteNames.home) return undefined;
  const action = actionName.toLowerCase();
  if (!action.includes(DEPARTMENT)) return GAEvents.homePage;
  const name = action.replace(DEPARTMENT, '');
  return name ? `${GAEvents.department} - ${name[0].toUpperCase()}${name.slice(1)}` : GAEvents.department;
}

export function saleRailPressed(title: string, page: PageFacts): void {
  const event = saleCategory(page);
  if (!event) return;
  AnalyticsServiceHelper.trackEvent({
    event,
    eventAction: GAActions.flashSaleRailClicked,
    eventLabel: title,
  });
}

/** A product of a rail was opened. The shopper is on the way before anybody is told of it. */
export function railPressed(
  { code, sku, name }: CMSProductRail,
  index: number,
  title: string,
  { pageType = '' }: PageFacts,
): void {
  try {
    const position = String(index + 1);
    AnalyticsServiceHelper.trackGa4CustomEvent(IGA4EventCustomEvents.SelectReco, {
      reco_name: title,
      reco_page: pageType,
      item_id: isHybris ? code : sku,
      item_name: name,
      index: position,
      item_location_id: position,
    });
  } catch (error) {
    Logger.warn('A rail was not reported', error);
  }
}
