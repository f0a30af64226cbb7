import { useEffect } from 'react';
import { useDispatch, useSelector } from 'react-redux';
import { toEngineLines } from '@/features/cart/state/basketRails';
import { RailActions } from '@/features/experiments/state/RailActions';
import { RailSelector } from '@/features/experiments/state/RailSelector';
import { PageTypeEvents } from '@/features/experiments/vocabulary';
import { RecommendationRail } from '@/features/recommendations/components/RecommendationRail';
import type { SearchProduct } from '@/models/SearchProduct';
import { tileFacts } from '@/models/tileFacts';
import { openProduct } from '@/navigation/openProduct';
import { PlatformUtils } from '@/platform/PlatformUtils';
import type { Confirmation } from '../Confirmation';
import { confirmationEvents } from '../services/confirmationEvents';

function openRecommendation(product: SearchProduct): void {
  confirmationEvents.recommendationPressed();
  openProduct(tileFacts(product), { from: 'OrderConfirmation' });
}

/** Products that go with the ordered ones. */
export function Recommendations({ order }: Confirmation) {
  const dispatch = useDispatch();
  useEffect(() => {
    const entries = toEngineLines(order);
    dispatch(RailActions.getYouMayAlsoLikeProductsForThankYou({ orderId: order.code, entries }));
  }, [dispatch, order]);
  return (
    <RecommendationRail
      rail={useSelector(RailSelector.getYouMayAlsoLikeForThankYou)}
      events={{
        pressed: PageTypeEvents.YOU_MAY_LIKE_EVENT_THANKYOU_PAGE + PlatformUtils.getPlatformWithUnderscore(),
      }}
      onProductPress={openRecommendation}
    />
  );
}
