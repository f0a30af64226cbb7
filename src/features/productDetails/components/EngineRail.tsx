import type { ProductRecommendations } from '@/features/experiments/models/ProductRecommendations';
import { RecommendationRail } from '@/features/recommendations/components/RecommendationRail';
import { ListNamesForScreens } from '@/utils/constants/screens';
import { createTileOpener } from '../history/createTileOpener';
import type { ProductHistory } from '../history/useProductHistory';
import { railEvents } from './railEvents';

interface Props {
  rail: ProductRecommendations | null;
  events: keyof typeof railEvents;
  /** True once the shopper has scrolled to the end of the page. */
  isReached: boolean;
  history: ProductHistory;
}

/** Products that the recommendation engine shows below the page's product. */
export const EngineRail = ({ rail, events, isReached, history }: Props) => (
  <RecommendationRail
    rail={rail}
    events={railEvents[events]}
    isReached={isReached}
    heartsOn={ListNamesForScreens.productDetails}
    onProductPress={createTileOpener(history, rail?.title)}
  />
);
