import { ConfigHelper } from '@/config/ConfigHelper';
import type { ListedFacts, ListOrigin, ProductParams } from '@/features/productDetails/ProductParams';
import { isHybris } from '@/root';
import { CommonActions } from '@/store/CommonActions';
import { dispatch } from '@/store/dispatch';
import { PagePerfBreakPoints, PerfBreakPoints } from '@/utils/performance/breakPoints';
import { startPerformanceTracking } from '@/utils/performance/traces';
import { currentScreen } from './mover';
import { NavigationService } from './NavigationService';

/** Removes the last product's recommendations, or they would show until the new ones have loaded. */
export function forgetProduct(): void {
  dispatch(CommonActions.resetProductState());
}

/** Facts from the pressed tile, which the page shows at once. */
export interface SeenProduct extends ListedFacts {
  /** Code of the colour (Hybris) or of the whole product (Broadleaf). */
  code?: string;
  /** The article, by which the Broadleaf catalogue finds the colour too. */
  sku?: string;
  name: string;
  picture?: string;
  isSquare?: boolean;
  isGiftCard?: boolean;
  /** The article's colour, size and so on, by the names that the catalogue gives its options. */
  options?: object;
}

interface Opening {
  /** The tile's screen, by its name in reports. */
  from: string;
  /** The tile's list, for reports. */
  list?: ListOrigin;
  /** Parameters of the page that only some openers know. */
  more?: ProductParams;
}

/** Measures the time from a listing to the product page. */
function startTraces(): void {
  if (!NavigationService.getCurrentScreen().startsWith('productSearch')) return;
  startPerformanceTracking(PagePerfBreakPoints.PLP_TO_PDP);
  if (!isHybris || !ConfigHelper.getPageLoadOptimizationsConfig().isPDPAPISplitUsageEnabled) return;
  startPerformanceTracking(PerfBreakPoints.PLP_TO_PDP_STATIC);
  startPerformanceTracking(PerfBreakPoints.PLP_TO_PDP_PARALLEL);
}

/** Parameters that hand a tile's facts to the product's page. */
export const paramsOfSeen = (
  { code, sku, options, isGiftCard, name, picture, isSquare, ...listed }: SeenProduct,
  { from, list, more }: Opening,
) => ({
  name,
  preFetchImage: picture,
  isPLPSquareImage: isSquare,
  listed,
  fromScreen: from,
  pageInfoGa4: list,
  shouldCustomizeStack: ConfigHelper.shouldCustomizeStack(),
  ...more,
});

/** Opens the page of a product on the current screen's stack. Back leads to where it was pressed. */
export function openProduct(product: SeenProduct, opening: Opening): void {
  const { code, sku, isGiftCard, options } = product;
  const route = isGiftCard ? 'giftCardDetails' : 'productDetails';
  const codes = isHybris ? { code } : { skuId: sku || code, productId: code };
  // A second press may arrive after the first one has opened the page.
  if (NavigationService.isInFront(route, codes)) return;
  // The page of the paid membership knows whether the shopper has one already.
  if (!isHybris && code === ConfigHelper.getCrestleProductId() && opening.from !== 'CrestleLanding') {
    currentScreen.push('crestleLanding');
    return;
  }
  startTraces();
  forgetProduct();
  currentScreen.push(route, {
    ...codes,
    ...(!isHybris && { productOptions: options as ProductParams['productOptions'] }),
    ...paramsOfSeen(product, opening),
  });
}
