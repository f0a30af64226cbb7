import { useCallback } from 'react';
import { useLatest } from '@/components/base/useLatest';
import type { CountdownTimer } from '@/components/media/useCountdown';
import { shapeIn } from '@/components/product/tileSize';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { FCCAnalyticsService } from '@/features/analytics/services/FCCAnalyticsService';
import { sponsoredItems } from '@/features/analytics/services/sponsoredItems';
import { RecommendationsService } from '@/features/experiments/services/RecommendationsService';
import { PageTypeEvents } from '@/features/experiments/vocabulary';
import { useSaleProgress } from '@/features/recommendations/components/saleProgress';
import { isGiftCard } from '@/models/isGiftCard';
import type { SearchProduct } from '@/models/SearchProduct';
import { tileFacts } from '@/models/tileFacts';
import { openProduct } from '@/navigation/openProduct';
import { isHybris } from '@/root';
import type { ListFacts } from '../reports/listingTracker';

interface ProductPress {
  /** The listing's picture format. */
  imageFormat?: string;
  pageInfoGa4?: ListFacts;
  /** Names of the value that the filters ask for, by option. */
  sizeOption?: Record<string, string[]>;
  /** Called with each press, before anything opens. */
  productClick?: (product: SearchProduct, index: number) => void;
  // The listing's flash sale
  flashSaleTitle?: string;
  saleCategory?: string;
  timer?: CountdownTimer;
}

/** Opens the page of a pressed product. */
export function useProductPress(settings: ProductPress) {
  const latest = useLatest(settings);
  const saleProgressOf = useSaleProgress(settings.timer);

  return useCallback(
    (product: SearchProduct, index: number) => {
      const { imageFormat = '', pageInfoGa4, sizeOption, ...host } = latest.current;
      host.productClick?.(product, index);
      if ((product.reviewAvgRating?.avgProductRating ?? 0) > 0) {
        RecommendationsService.trackMonetateABTest(PageTypeEvents.PLP_PDP_View_Ratings);
      }
      if (saleProgressOf(product)) {
        AnalyticsServiceHelper.trackEvent({
          event: host.saleCategory ?? 'home_page',
          eventAction: 'flash_sale_progress_bar_clicked',
          eventLabel: host.flashSaleTitle,
        });
      }
      if (product.isSponsoredProduct) {
        const { clickUrl } = product.fccTrackingInfo;
        if (clickUrl && typeof clickUrl === 'string') FCCAnalyticsService.trackClickEvent(clickUrl);
        if (!isHybris) sponsoredItems.note(product.productId).catch(() => {});
      }
      const shape = shapeIn(imageFormat, product);
      openProduct(
        {
          isSquare: shape.ratio === 1,
          ...tileFacts(product),
          code: isHybris ? product.id : product.productId,
          sku: product.sku,
          picture: product[shape.picture] || product.imagePortrait || product.imageSquare,
          isGiftCard: isGiftCard(product),
          options: { ...product.productOption, ...sizeOption },
          rating: product.reviewAvgRating?.avgProductRating,
          reviewCount: product.reviewAvgRating?.numberOfReview,
        },
        { from: 'ProductSearch', list: pageInfoGa4 },
      );
    },
    [latest, saleProgressOf],
  );
}
