import { useEffect, useRef } from 'react';
import { ConfigHelper } from '@/config/ConfigHelper';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { HyperIdService } from '@/features/analytics/services/HyperIdService';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { PageTypeEvents } from '@/features/experiments/vocabulary';
import { countProductVisit } from '@/features/inbox/invitation/offerNotifications';
import { reportPageView } from '@/features/loyalty/reportPageView';
import { storeRecentlyViewedProducts } from '@/features/product/broadleaf/recentlyViewed';
import { skuOfChoice, type VariantChoice } from '@/features/product/broadleaf/variants/variantChoice';
import { customerId } from '@/features/session/broadleaf/customerId';
import { useParams } from '@/navigation/useAppNavigation';
import { messageOf } from '@/store/request';
import { Logger } from '@/utils/Logger';
import { picturesOf, pricesOf } from './choiceFacts';
import { findChosenColour } from './pageChoice';

/** Reports the opened page and each article that was looked at, and stores the product as recently viewed. */
export function useRecordViews(choice: VariantChoice | undefined, stockLeft: number | undefined): void {
  const { pageInfoGa4 } = useParams<'productDetails'>();

  useEffect(() => {
    RecommendationsService.trackMonetateABTest(PageTypeEvents.PAGEVIEW_PDP);
    countProductVisit();
    AnalyticsServiceHelper.trackScreenName({ ga: 'Product' });
    HyperIdService.fireHyperId('pdp');
  }, []);

  const reported = useRef<{ article?: string; product?: string; articleWithStock?: string }>({});
  const article = choice && (skuOfChoice(choice) || choice.productData.id);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each article is reported once, with what is known by then
  useEffect(() => {
    if (!choice || !article || reported.current.article === article) return;
    const { productData: product, productVariant } = choice;
    const isProductReported = reported.current.product === product.id;
    Object.assign(reported.current, { article, product: product.id });
    const { listId: listID, ...list } = pageInfoGa4 ?? {};
    const colour = findChosenColour(choice)?.value ?? '';
    if (!isProductReported) reportPageView('Product');
    // The newer trackers count products, the older ones articles.
    if (!isProductReported || !ConfigHelper.isTrackingV2()) {
      AnalyticsServiceHelper.trackProductView({
        // The catalogue may only name the prices of the variants.
        product: { ...product, sku: article, colorVariantCode: colour, price: pricesOf(choice).price },
        productVariant: productVariant?.sku,
        listID,
        ...list,
      });
    }
    if (isProductReported) return;
    storeRecentlyViewedProducts(colour || article, customerId() || undefined).catch((error) =>
      Logger.info('The viewed product was not stored', messageOf(error)),
    );
  }, [article]);

  const isStockKnown = stockLeft !== undefined;
  // biome-ignore lint/correctness/useExhaustiveDependencies: only this service counts the stock, so only it waits for that
  useEffect(() => {
    if (!choice || !article || !isStockKnown || reported.current.articleWithStock === article) return;
    reported.current.articleWithStock = article;
    const { price, wasPrice } = pricesOf(choice);
    AnalyticsServiceHelper.trackCdpProductView({
      product: choice.productData,
      productVariant: findChosenColour(choice)?.value ?? '',
      stockQuantity: stockLeft,
      displayPrice: price,
      basePrice: wasPrice,
      url: picturesOf(choice, false)[0]?.url,
    });
  }, [article, isStockKnown]);
}
