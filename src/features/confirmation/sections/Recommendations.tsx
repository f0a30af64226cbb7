import { useSelector } from 'react-redux';
import { RecommendationSelector } from '@/features/experiments/state/RecommendationSelector';
import { PageTypeEvents } from '@/features/experiments/vocabulary';
import { RecommendationRail } from '@/features/recommendations/components/RecommendationRail';
import type { SearchProduct } from '@/models/SearchProduct';
import { openProduct } from '@/navigation/openProduct';
import { ListNamesForScreens } from '@/utils/AppConstants';
import { confirmationEvents } from '../services/confirmationEvents';

const events = {
  seen: PageTypeEvents.YOU_MAY_LIKE_EVENT_THANKYOU_PAGE,
  pressed: PageTypeEvents.YOU_MAY_LIKE_EVENT_THANKYOU_PAGE,
};

function open({ id, name, imagePortrait, price, wasPrice }: SearchProduct): void {
  confirmationEvents.recommendationPressed();
  openProduct(
    { code: id, name, picture: imagePortrait, price, wasPrice },
    { from: ListNamesForScreens.orderConfirmation },
  );
}

/** What goes with what was bought. */
export const Recommendations = () => (
  <RecommendationRail
    rail={useSelector(RecommendationSelector.getYouMayAlsoLikeForThankYou)}
    events={events}
    onProductPress={open}
  />
);
