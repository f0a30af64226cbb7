import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import type { SearchProduct } from '@/models/SearchProduct';
import { IGA4EventCustomEvents } from '@/utils/constants/ga4Events';

interface Rail {
  title: string;
  listType: string;
}

/** Reports a product that was opened from a rail. Positions count from one. */
export function reportPress(product: SearchProduct, index: number, { title, listType }: Rail): void {
  const place = String(index + 1);
  AnalyticsServiceHelper.trackProductClicked({
    product,
    position: index + 1,
    fromComponentID: `${listType}_${title.toLowerCase().replace(' ', '_')}`,
    listName: title,
    listType,
    isFromRecommendation: true,
  });
  AnalyticsServiceHelper.trackGa4CustomEvent(IGA4EventCustomEvents.SelectReco, {
    reco_name: title,
    reco_page: listType,
    item_id: product.id,
    item_name: product.name,
    index: place,
    item_location_id: place,
  });
}

/** Name of other engines' rails in the search engine's pixel. */
const FOREIGN = 'br_ext';

export const reportForeignRail = (): unknown =>
  AnalyticsServiceHelper.trackBlrPixelEvent(
    { widgetUniqId: FOREIGN, widgetId: FOREIGN, widgetType: FOREIGN, widgetQuery: '' },
    'widgetViewed',
  );
