import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import type { SearchProduct } from '@/models/SearchProduct';
import { isHybris } from '@/root';

interface Rail {
  title: string;
  /** Name of the page's rails in analytics. */
  page: string;
  /** The engine's name for the rail, where reports use it in place of the title. */
  name?: string;
  /** The page's name there, where its list is called otherwise. */
  recoPage?: string;
  /** The list that the opened page names as its origin. */
  list?: { listId?: string; listName?: string; listType?: string };
}

/** Reports a product that is opened from a rail, before the page changes. */
export function reportPress(
  product: SearchProduct,
  index: number,
  { title, page, name = title, recoPage = page, list = { listName: title, listType: page } }: Rail,
): void {
  const place = String(index + 1);
  AnalyticsServiceHelper.trackProductClicked({
    product,
    // Broadleaf's lists and their presses count from zero.
    position: isHybris ? index + 1 : index,
    // Replaces only the first blank, as in earlier reports.
    fromComponentID: `${page}_${title.toLowerCase().replace(' ', '_')}`,
    ...list,
    isFromRecommendation: true,
  });
  AnalyticsServiceHelper.trackGa4CustomEvent('select_reco', {
    reco_name: name,
    reco_page: recoPage,
    item_id: product.id,
    item_name: product.name,
    index: place,
    item_location_id: place,
  });
}

/** Name of other engines' rails in the search engine's pixel. */
const FOREIGN = 'br_ext';

export const reportRailToPixel = (): unknown =>
  AnalyticsServiceHelper.trackBlrPixelEvent(
    { widgetUniqId: FOREIGN, widgetId: FOREIGN, widgetType: FOREIGN, widgetQuery: '' },
    'widgetViewed',
  );
