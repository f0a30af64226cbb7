import type { ComponentProps } from 'react';
import { RecommendationRail } from '@/features/recommendations/components/RecommendationRail';
import { createTileOpener } from '../history/createTileOpener';
import type { ProductHistory } from '../history/useProductHistory';
import { railEvents } from './railEvents';

export interface EngineRailProps
  extends Pick<
    ComponentProps<typeof RecommendationRail>,
    'rail' | 'isReached' | 'hasTitle' | 'onListPress' | 'onAddPress'
  > {
  events: keyof typeof railEvents;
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
