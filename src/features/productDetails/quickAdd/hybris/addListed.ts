import { reportFailedAdd } from '@/features/analytics/performance/reportFailedAdd';
import { report } from '@/features/analytics/services/report';
import type { QuickAddProps } from '@/features/cart/quickAdd/quickAddSheet';
import { addToBasket } from '@/features/cart/services/addToBasket';
import { PerfBreakPoints } from '@/utils/performance/breakPoints';
import { endPerformanceTracking, startPerformanceTracking } from '@/utils/performance/traces';
import { sourceOfAdd } from '../sourceOfAdd';

interface ListedArticle {
  /** The chosen one, for reports. Another colour than the listed one may be chosen by now. */
  product: object;
  /** The article: a size, or the product itself. */
  code: string;
  selectedSize?: string;
  regionCode?: string;
  /** The most pieces that one shopper may have, where that is known. */
  threshold?: number;
}

/** Place of the press: a rail of the basket or home page, or a listing. */
function placeOf({ listType, listId, listName }: QuickAddProps['list']) {
  const railFields = { getCartFields: 'FULL', pageSource: listType, fromRecommendation: true } as const;
  // Products added from the basket's own rails show there at once.
  if (listType === 'cart_reco') return { ...railFields, fromBasket: true, fromPage: 'cart' };
  if (listType === 'dept_reco') return { ...railFields, fromPage: 'home' };
  const origin = listType === 'category_listing' ? { category: listId } : { searchTerm: listName };
  return { fromPage: 'listing', pageSource: listType, ...origin };
}

/** Adds a listed product to the basket. Resolves with the reason if it was refused, else with nothing. */
export async function addListedProduct(
  { product: pressed, list, vueRecoInfo }: QuickAddProps,
  { regionCode, selectedSize = 'NA', ...article }: ListedArticle,
): Promise<string | undefined> {
  const isFromBasket = list.listType === 'cart_reco';
  const trace = PerfBreakPoints[isFromBasket ? 'CSP_PLP_ADD_TO_CART' : 'PLP_ADD_TO_CART'];
  startPerformanceTracking(trace);
  // The basket reports adds by rail.
  if (!isFromBasket) report('add_to_basket', 'add_to_cart_product_listing_page', pressed.id);
  const { result, reason } = await addToBasket({
    ...article,
    quantity: 1,
    ...(regionCode && { regionCode }),
    selectedSize,
    vueRecoInfo,
    ...placeOf(list),
  });
  if (result !== 'added') {
    reportFailedAdd(sourceOfAdd(list, 'AddToBasketCSPModalPLP'));
    return reason;
  }
  endPerformanceTracking(trace);
  return undefined;
}
