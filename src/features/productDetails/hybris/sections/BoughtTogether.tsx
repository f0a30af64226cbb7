import { useQuickAdd } from '@/features/cart/quickAdd/useQuickAdd';
import { RailSelector } from '@/features/experiments/state/RailSelector';
import type { SearchProduct } from '@/models/SearchProduct';
import { EngineRail } from '../../components/EngineRail';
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
  // The sheet after an add has no room for a second sheet.
  const { add, sheet } = useQuickAdd(recommendationSource(rail?.title), {
    isOffered: !onLeave,
    isRecommended: true,
  });
  return (
    <>
      <EngineRail
        rail={rail}
        events="boughtTogether"
        history={page.history}
        onPress={onLeave}
        onListPress={onListPress}
        onAddPress={add}
      />
      {sheet}
    </>
  );
}
