import type { ProductRecommendations } from '@/features/experiments/models/ProductRecommendations';
import type { RailButtons } from '@/features/recommendations/components/RailProductTile';
import { RecommendationRail } from '@/features/recommendations/components/RecommendationRail';
import { createTileOpener } from '../history/createTileOpener';
import type { ProductHistory } from '../history/useProductHistory';
import { railEvents } from './railEvents';

export interface EngineRailProps extends Pick<RailButtons, 'onListPress' | 'onAddPress'> {
  rail: ProductRecommendations | null;
  events: keyof typeof railEvents;
  /** True once the shopper has scrolled to the end of the page. Without it the rail detects this itself. */
  isReached?: boolean;
  history: ProductHistory;
  /** Called before the pressed product opens. */
  onPress?: () => void;
}

/** Products that the recommendation engine shows below the page's product. */
export function EngineRail({ rail, events, history, onPress, ...props }: EngineRailProps) {
  const open = createTileOpener(history, rail?.title);
  return (
    <RecommendationRail
      {...props}
      rail={rail}
      events={railEvents[events]}
      heartsOn="ProductDetails"
      onProductPress={(...pressed) => {
        onPress?.();
        open(...pressed);
      }}
    />
  );
}
