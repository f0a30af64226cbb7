import { useSelector } from 'react-redux';
import { RailSelector } from '@/features/experiments/state/RailSelector';
import { PageTypeEvents } from '@/features/experiments/vocabulary';
import { RecommendationRail } from '@/features/recommendations/components/RecommendationRail';
import type { SearchProduct } from '@/models/SearchProduct';
import { tileFacts } from '@/models/tileFacts';
import { openProduct } from '@/navigation/openProduct';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { confirmationEvents } from '../services/confirmationEvents';

function openRecommendation(product: SearchProduct): void {
  confirmationEvents.recommendationPressed();
  openProduct(tileFacts(product), { from: 'OrderConfirmation' });
}

/** Products that go with the ordered ones. */
export const Recommendations = () => (
  <RecommendationRail
    rail={useSelector(RailSelector.getYouMayAlsoLikeForThankYou)}
    events={{
      pressed: PageTypeEvents.YOU_MAY_LIKE_EVENT_THANKYOU_PAGE + PlatformUtils.getPlatformWithUnderscore(),
    }}
    onProductPress={openRecommendation}
  />
);
