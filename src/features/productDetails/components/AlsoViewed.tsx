import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { useLatest } from '@/components/base/useLatest';
import type { EngineProduct } from '@/features/experiments/models/EngineProduct';
import { RailActions } from '@/features/experiments/state/RailActions';
import { RailSelector } from '@/features/experiments/state/RailSelector';
import { subjectOf } from '@/features/experiments/state/subjectOf';
import { PageTypeEvents } from '@/features/experiments/vocabulary';
import { RecommendationRail } from '@/features/recommendations/components/RecommendationRail';
import { GACustomDimensionKey } from '@/utils/constants/gaCustomDimensions';
import { ListNamesForScreens } from '@/utils/constants/screens';
import { useOwnRail } from '../hooks/useOwnRail';
import { openFromRail } from '../moves/openFromRail';
import type { ProductMoves } from '../moves/useProductMoves';

const events = {
  seen: PageTypeEvents.IMPRESSION_EVENT_pdp_customerAlsoViewd_monetate,
  pressed: PageTypeEvents.CLICK_EVENT_pdp_customerAlsoViewd_monetate,
  listType: GACustomDimensionKey.pdpReco,
};

interface Props {
  product: EngineProduct;
  isReached: boolean;
  moves: ProductMoves;
}

/** Products that others viewed together with this one. */
export function AlsoViewed({ product, isReached, moves }: Props) {
  const dispatch = useDispatch();
  const latest = useLatest(product);
  const rail = useOwnRail(RailSelector.customersViewedRecommendations, subjectOf(product));
  const isKnown = rail !== null;
  useFocusEffect(
    useCallback(() => {
      if (!isKnown) dispatch(RailActions.getCustomersViewedProductsForPDP(latest.current));
    }, [isKnown, dispatch, latest]),
  );

  return (
    <RecommendationRail
      rail={rail}
      events={events}
      isReached={isReached}
      heartsOn={ListNamesForScreens.productDetails}
      onProductPress={openFromRail(moves, rail?.title)}
    />
  );
}
