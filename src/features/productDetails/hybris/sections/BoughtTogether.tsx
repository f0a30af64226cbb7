import { useQuickAdd } from '@/features/cart/quickAdd/useQuickAdd';
import { RailSelector } from '@/features/experiments/state/RailSelector';
import { RecommendationRail } from '@/features/recommendations/components/RecommendationRail';
import type { SearchProduct } from '@/models/SearchProduct';
import { ListNamesForScreens } from '@/utils/constants/screens';
import { railEvents } from '../../components/railEvents';
import { createTileOpener } from '../../history/createTileOpener';
import { useRailOfProduct } from '../../hooks/useRailOfProduct';
import type { PageFacts } from '../pageFacts';
import { recommendationSource } from '../recommendationSource';

interface Props extends Pick<PageFacts, 'page' | 'product'> {
  /** Called before another product opens. */
  onLeave?: () => void;
  onListPress?: (product: SearchProduct) => void;
}

/** Products that others bought with this one. */
export function BoughtTogether({ page, product, onLeave, onListPress }: Props) {
  const rail = useRailOfProduct(RailSelector.customersRecentlyBoughtRecommendations, product.code);
  const open = createTileOpener(page.history, rail?.title);
  // The sheet after an add has no room for a second sheet.
  const { add, sheet } = useQuickAdd(recommendationSource(rail?.title), {
    isOffered: !onLeave,
    isRecommended: true,
  });
  return (
    <>
      <RecommendationRail
        rail={rail}
        events={railEvents.boughtTogether}
        heartsOn={ListNamesForScreens.productDetails}
        onListPress={onListPress}
        onAddPress={add}
        onProductPress={(pressed) => {
          onLeave?.();
          open(pressed);
        }}
      />
      {sheet}
    </>
  );
}
