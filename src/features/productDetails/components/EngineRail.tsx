import type { ProductRecommendations } from '@/features/experiments/models/ProductRecommendations';
import { RecommendationRail } from '@/features/recommendations/components/RecommendationRail';
import { ListNamesForScreens } from '@/utils/constants/screens';
import { openFromRail } from '../moves/openFromRail';
import type { ProductMoves } from '../moves/useProductMoves';
import { railEvents } from './railEvents';

interface Props {
  rail: ProductRecommendations | null;
  events: keyof typeof railEvents;
  /** True once the shopper has scrolled to the end of the page. */
  isReached: boolean;
  moves: ProductMoves;
}

/** Products that the recommendation engine shows below the page's product. */
export const EngineRail = ({ rail, events, isReached, moves }: Props) => (
  <RecommendationRail
    rail={rail}
    events={railEvents[events]}
    isReached={isReached}
    heartsOn={ListNamesForScreens.productDetails}
    onProductPress={openFromRail(moves, rail?.title)}
  />
);
