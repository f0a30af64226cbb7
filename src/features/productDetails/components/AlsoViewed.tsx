import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { useLatest } from '@/components/base/useLatest';
import type { AskedProduct } from '@/features/experiments/AskedProduct';
import type { ProductRecommendations } from '@/features/experiments/models/ProductRecommendations';
import { RecommendationActions } from '@/features/experiments/state/RecommendationActions';
import { RecommendationSelector } from '@/features/experiments/state/RecommendationSelector';
import { subjectOf } from '@/features/experiments/state/subjectOf';
import { PageTypeEvents } from '@/features/experiments/vocabulary';
import { RecommendationRail } from '@/features/recommendations/components/RecommendationRail';
import { GACustomDimensionKey, ListNamesForScreens } from '@/utils/AppConstants';
import type { ProductMoves } from '../hooks/useProductMoves';

const events = {
  seen: PageTypeEvents.IMPRESSION_EVENT_pdp_customerAlsoViewd_monetate,
  pressed: PageTypeEvents.CLICK_EVENT_pdp_customerAlsoViewd_monetate,
  listType: GACustomDimensionKey.pdpReco,
};

interface Props {
  product: AskedProduct;
  isReached: boolean;
  moves: ProductMoves;
}

/** What those who looked at this product looked at besides. */
export function AlsoViewed({ product, isReached, moves }: Props) {
  const dispatch = useDispatch();
  const latest = useLatest(product);
  const isOwn = useSelector(RecommendationSelector.productOfRails) === subjectOf(product);
  const held = useSelector(RecommendationSelector.customersViewedRecommendations);
  // The store holds the rails of one product. A page beneath that of another one keeps its own.
  const rail = useRef<ProductRecommendations>(null);
  if (isOwn && held) rail.current = held;

  useFocusEffect(
    useCallback(() => {
      if (rail.current) return;
      dispatch(RecommendationActions.getCustomersViewedProductsForPDP(latest.current));
    }, [dispatch, latest]),
  );

  return (
    <RecommendationRail
      rail={rail.current}
      events={events}
      isReached={isReached}
      heartsOn={ListNamesForScreens.productDetails}
      onProductPress={({ id, name, imagePortrait, price, wasPrice }) =>
        moves.openTile(
          { code: id, name, picture: imagePortrait, price, wasPrice },
          { listId: '', listName: rail.current?.title, listType: GACustomDimensionKey.pdpReco },
        )
      }
    />
  );
}
