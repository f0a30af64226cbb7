import type { Store } from 'redux';
import type { RootState } from '@/app/store/createStore';
import { PerformanceReportingHelper } from '@/features/analytics/performance/PerformanceReportingHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { AnalyticsActions } from '@/features/analytics/state/AnalyticsActions';
import type { QuickAddProps } from '@/features/cart/quickAdd/quickAddSheet';
import { CartUtils } from '@/features/cart/services/CartUtils';
import { CartActions } from '@/features/cart/state/CartActions';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { I18nService } from '@/i18n/I18nService';
import type { SearchProduct } from '@/models/SearchProduct';
import { GAActions, GACustomDimensionKey, IVueEventPageTypes } from '@/utils/AppConstants';
import { PerfBreakPoints } from '@/utils/performance/breakPoints';
import { endPerformanceTracking, startPerformanceTracking } from '@/utils/performance/traces';

interface Listed extends Pick<QuickAddProps, 'list' | 'vueRecoInfo'> {
  /** As it stands in its list; another colour of it may be chosen by now. */
  pressed: SearchProduct;
  product: SearchProduct;
  /** The article: a size, or the product itself. */
  code: string;
  selectedSize?: string;
  regionCode?: string;
  /** As many as one shopper may have, where that is known. */
  threshold?: number;
}

/** The basket shows at once what its own rails add. */
const FROM_BASKET = {
  fromBasket: true,
  getCartFields: 'FULL',
  fromPage: IVueEventPageTypes.cart,
  pageSource: GACustomDimensionKey.cartReco,
  fromRecommendation: true,
} as const;

/** Puts a listed product into the basket. Tells why it did not get there, or nothing. */
export async function addListed(
  { dispatch, getState }: Store<RootState>,
  { pressed, product, code, selectedSize = 'NA', regionCode, threshold, list, vueRecoInfo }: Listed,
): Promise<string | undefined> {
  const isInBasket = list.listType === GACustomDimensionKey.cartReco;
  const cart = CartSelector.getCart(getState());
  const trace = PerfBreakPoints[isInBasket ? 'CSP_PLP_ADD_TO_CART' : 'PLP_ADD_TO_CART'];
  startPerformanceTracking(trace);
  dispatch(
    AnalyticsActions.trackEvent({
      event: GAActions.addToBasket,
      eventAction: GAActions.addToCartProductListingPage,
      eventLabel: pressed.productId,
    }),
  );
  const refusal = await new Promise<string | undefined>((resolve) => {
    dispatch(
      CartActions.addToCart({
        cartId: cart?.code ?? '',
        guid: cart?.guid ?? '',
        code,
        quantity: 1,
        product,
        ...(regionCode && { regionCode }),
        selectedSize,
        vueRecoInfo,
        ...(isInBasket ? FROM_BASKET : { fromPage: IVueEventPageTypes.listing }),
        ...(list.listType === GACustomDimensionKey.categoryListing
          ? { category: list.listId }
          : { searchTerm: list.listName }),
        callback({ success }, details) {
          if (success) resolve(undefined);
          else
            resolve(
              details
                ? CartUtils.getCartError(details, threshold)
                : I18nService.t('discovery:failedToAddToCart'),
            );
        },
      }),
    );
  });
  if (refusal === undefined) {
    endPerformanceTracking(trace);
    AnalyticsServiceHelper.trackYandexMetricaEvent('AddToCart', { productCode: code });
  } else {
    const place = isInBasket ? 'BasketScreen' : 'AddToBasketCSPModalPLP';
    PerformanceReportingHelper.getUIFailedToCartException(place).then((report) =>
      dispatch(AnalyticsActions.trackInternalAPIError(report)),
    );
  }
  return refusal;
}
