import { type Ref, useRef } from 'react';
import { View } from 'react-native';
import { flattenEntries } from '@/features/cart/models/entrySections';
import { useQuickAdd } from '@/features/cart/quickAdd/useQuickAdd';
import { createRailsRequest } from '@/features/cart/state/basketRails';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { ExperimentSelector } from '@/features/experiments/state/ExperimentSelector';
import { RailSelector } from '@/features/experiments/state/RailSelector';
import { Pages, PageTypeEvents } from '@/features/experiments/vocabulary';
import { RecommendationRail } from '@/features/recommendations/components/RecommendationRail';
import { useFetchRailTabs } from '@/features/recommendations/components/useFetchRailTabs';
import { VueRecommendation } from '@/features/recommendations/vue/VueRecommendation';
import type { SearchProduct } from '@/models/SearchProduct';
import { basketEvents } from '../basketEvents';
import { useFocusedSelector } from '../hooks/useFocusedSelector';
import { ForeignRail } from './hybris/ForeignRail';
import { type BasketRail, railEvents } from './railEvents';
import { basketList, openRecommendedProduct, youMayAlsoLikeEvents } from './railTile';
import { useRailRequest } from './useRailRequest';

const freeShippingEvents = {
  listType: youMayAlsoLikeEvents.listType,
  seen: PageTypeEvents.IMPRESSION_EVENT_Cart_free_shipping_monetate,
  pressed: PageTypeEvents.CLICK_EVENT_Cart_free_shipping_monetate,
};

/** Recommended products, and products that would make the delivery free. */
export function BasketRails({ fillersPlace }: { fillersPlace: Ref<View> }) {
  const basket = useFocusedSelector(CartSelector.getBasketData);
  const youMayAlsoLike = useFocusedSelector(RailSelector.getYouMayAlsoLikeForBasket);
  const freeShipping = useFocusedSelector(RailSelector.freeShippingRecommendations);
  const hasOtherRails = useFocusedSelector(ExperimentSelector.isVueRecommendationEnabled);

  const pressedRail = useRef<BasketRail>('like');
  const { add, sheet } = useQuickAdd(basketList, {
    isOffered: true,
    isRecommended: true,
    onAdded: ({ id }, choice) => railEvents.trackAdd(pressedRail.current, id, choice),
  });
  const railHandlers = (rail: BasketRail) => ({
    onProductPress(product: SearchProduct, index: number) {
      railEvents.trackPress(rail, product.id);
      openRecommendedProduct(product, index);
    },
    onAddPress:
      add &&
      ((product: SearchProduct) => {
        pressedRail.current = rail;
        add(product);
      }),
  });
  useFetchRailTabs(Pages.BASKET);
  useRailRequest(
    basket && !hasOtherRails ? createRailsRequest(basket, basket.missingForFreeDelivery) : undefined,
  );

  if (basket && hasOtherRails) {
    const codes = flattenEntries(basket.entries)
      .map(({ product }) => product?.code ?? '')
      .filter(Boolean);
    return (
      codes.length > 0 && (
        <>
          <VueRecommendation
            page="cart"
            productIds={codes}
            cartValue={basket.totalPrice.value}
            heartsOn="Basket"
            didLoadProducts={(_, correlationId) => basketEvents.noteRecommendations(correlationId)}
            onProductPress={openRecommendedProduct}
            onAddPress={
              add &&
              ((product, record) => {
                pressedRail.current = record.slot_id === 'rec_free_shipping' ? 'freeShipping' : 'like';
                add(product, record);
              })
            }
          />
          {sheet}
        </>
      )
    );
  }
  return (
    <>
      <RecommendationRail rail={youMayAlsoLike} events={youMayAlsoLikeEvents} {...railHandlers('like')} />
      {/* Large items are delivered on terms of their own. */}
      {basket?.hasLargeItems === false && (freeShipping?.products.length ?? 0) > 0 && (
        <View ref={fillersPlace}>
          <RecommendationRail
            rail={freeShipping}
            events={freeShippingEvents}
            {...railHandlers('freeShipping')}
          />
        </View>
      )}
      {basket && <ForeignRail basket={basket} {...railHandlers('foreign')} />}
      {sheet}
    </>
  );
}
