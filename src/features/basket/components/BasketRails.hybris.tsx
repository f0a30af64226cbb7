/*
 * Shows product rails below the basket, from one of two sources. When the Vue recommendations are
 * enabled, the basket's product codes are handed to that component and no request is dispatched
 * here. Otherwise a request derived from the basket is dispatched, and its results are read from
 * the store into up to two rails. Both paths open products through the same handler.
 */
import { useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { railsRequest } from '@/features/cart/state/cartFollowUps';
import { RecommendationSelector } from '@/features/experiments/state/RecommendationSelector';
import { PageTypeEvents } from '@/features/experiments/vocabulary';
import { RecommendationRail } from '@/features/recommendations/components/RecommendationRail';
import { VueRecomendation } from '@/features/recommendations/vue/VueRecomendation';
import type { SearchProduct } from '@/models/SearchProduct';
import { openProduct } from '@/navigation/openProduct';
import { GACustomDimensionKey, GALabel, ListNamesForScreens } from '@/utils/AppConstants';
import { useFocusedSelector } from '../hooks/useFocusedSelector';

const youMayAlsoLikeEvents = {
  seen: PageTypeEvents.IMPRESSION_EVENT_Cart_youmaylike_monetate,
  pressed: PageTypeEvents.CLICK_EVENT_Cart_youmaylike_monetate,
};
const freeShippingEvents = {
  seen: PageTypeEvents.IMPRESSION_EVENT_Cart_free_shipping_monetate,
  pressed: PageTypeEvents.CLICK_EVENT_Cart_free_shipping_monetate,
};

/**
 * The tile's index is sent as the list id. The list name and type are the same for all rails, so a
 * press in the free shipping rail is also reported under youMayAlsoLike.
 */
const openTile = ({ id, name, imagePortrait, price, wasPrice }: SearchProduct, index: number): void =>
  openProduct(
    { code: id, name, picture: imagePortrait, price, wasPrice },
    {
      from: ListNamesForScreens.basket,
      list: {
        listId: String(index),
        listName: GALabel.youMayAlsoLike,
        listType: GACustomDimensionKey.cartReco,
      },
    },
  );

/** What goes with the basket, and what would make it ship for free. */
export function BasketRails() {
  const dispatch = useDispatch();
  const basket = useFocusedSelector(CartSelector.getBasketData);
  const youMayAlsoLike = useFocusedSelector(RecommendationSelector.getYouMayAlsoLikeForBasket);
  const freeShipping = useFocusedSelector(RecommendationSelector.freeShippingRecommendations);
  // This flag decides both whether a request is built and which rails are drawn.
  const hasOtherRails = useFocusedSelector(RecommendationSelector.isVueRecommendationEnabled);

  // Each change of the lines, wherever it was made, may call for other products.
  const request = basket && !hasOtherRails ? JSON.stringify(railsRequest(basket)) : '';
  // The effect depends on the serialised action, not on the basket object. A refreshed basket that
  // leads to an identical request gives an equal string and sends nothing; an empty string means
  // there is nothing to ask. The action is rebuilt with JSON.parse, so it may hold only values
  // that survive JSON.
  useEffect(() => {
    if (request) dispatch(JSON.parse(request));
  }, [request, dispatch]);

  if (basket && hasOtherRails) {
    // Lines without a product code are dropped: codes A, none and B give [A, B]. If none remain,
    // nothing is rendered.
    const codes = basket.entries.map(({ product }) => product?.code ?? '').filter(Boolean);
    return (
      codes.length > 0 && (
        <VueRecomendation
          page="cart"
          productIds={codes}
          cartValue={basket.totalPrice.value}
          onProductPress={openTile}
        />
      )
    );
  }
  // Before the basket is there, the free shipping rail is held back, while the first rail is
  // rendered with whatever the store has.
  return (
    <>
      <RecommendationRail rail={youMayAlsoLike} events={youMayAlsoLikeEvents} onProductPress={openTile} />
      {/* Furniture is delivered on terms of its own. */}
      {basket?.isCartHavingOnlyNonGDMS && (
        <RecommendationRail rail={freeShipping} events={freeShippingEvents} onProductPress={openTile} />
      )}
    </>
  );
}
