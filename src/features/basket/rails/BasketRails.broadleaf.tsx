import { type Ref, useEffect, useMemo, useRef } from 'react';
import type { View } from 'react-native';
import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { useQuickAdd } from '@/features/cart/quickAdd/useQuickAdd';
import { createRailsRequest, createTierUpsellRequest } from '@/features/cart/state/basketRails';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { RailSelector } from '@/features/experiments/state/RailSelector';
import { Pages } from '@/features/experiments/vocabulary';
import { RecommendationRail } from '@/features/recommendations/components/RecommendationRail';
import { useFetchRailTabs } from '@/features/recommendations/components/useFetchRailTabs';
import { useTranslation } from '@/i18n/useTranslation';
import { copyWith } from '@/models/model';
import { useFocusedSelector } from '../hooks/useFocusedSelector';
import { basketList, openRecommendedProduct, youMayAlsoLikeEvents } from './railTile';
import { useRailRequest } from './useRailRequest';

/** Recommendations, and small products for the end of a purchase. */
export function BasketRails(_: { fillersPlace: Ref<View> }) {
  const { t } = useTranslation();
  const basket = useFocusedSelector(CartSelector.getBasketData);
  const youMayAlsoLike = useFocusedSelector(RailSelector.getYouMayAlsoLikeForBasket);
  const loadedFillers = useFocusedSelector(RailSelector.basketFillers);
  const fillers = useMemo(
    () => loadedFillers && copyWith(loadedFillers, { title: t('common:littleExtras') }),
    [loadedFillers, t],
  );
  const { add, sheet } = useQuickAdd(basketList, { isOffered: true, isRecommended: true });
  useFetchRailTabs(Pages.BASKET);
  useRailRequest(basket ? createRailsRequest(basket) : undefined);
  useRailRequest(basket ? createTierUpsellRequest(basket) : undefined);

  const isCounted = useRef(false);
  useEffect(() => {
    if (isCounted.current || !fillers?.products.length) return;
    isCounted.current = true;
    AnalyticsServiceHelper.trackGa4CustomEvent('basket_filler_impression', {
      basketFillerAddOns: fillers.products.map(({ sku, name, priceValue }) => ({
        item_id: sku,
        item_name: name,
        price: priceValue,
        quantity: 1,
      })),
    });
  }, [fillers]);

  return (
    <>
      {[youMayAlsoLike, fillers].map(
        (rail) =>
          rail && (
            <RecommendationRail
              key={rail.template}
              rail={rail}
              events={youMayAlsoLikeEvents}
              onProductPress={(product, index) =>
                openRecommendedProduct(product, index, undefined, rail.title)
              }
              onAddPress={add}
            />
          ),
      )}
      {sheet}
    </>
  );
}
