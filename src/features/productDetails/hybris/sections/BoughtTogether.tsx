import { useQuickAdd } from '@/features/cart/quickAdd/useQuickAdd';
import { RailSelector } from '@/features/experiments/state/RailSelector';
import { subjectOf } from '@/features/experiments/state/subjectOf';
import { PageTypeEvents } from '@/features/experiments/vocabulary';
import { RecommendationRail } from '@/features/recommendations/components/RecommendationRail';
import { GACustomDimensionKey } from '@/utils/constants/gaCustomDimensions';
import { ListNamesForScreens } from '@/utils/constants/screens';
import { useOwnRail } from '../../hooks/useOwnRail';
import { openFromRail } from '../../moves/openFromRail';
import type { PageFacts } from '../pageFacts';

interface Props extends Pick<PageFacts, 'page' | 'product'> {
  /** Called before another product opens. */
  onLeave?: () => void;
}

const events = {
  seen: PageTypeEvents.IMPRESSION_EVENT_pdp_GoesWellWith_monetate,
  pressed: PageTypeEvents.CLICK_EVENT_pdp_GoesWellWith_monetate,
  listType: GACustomDimensionKey.pdpReco,
};

/** Products that others bought with this one. */
export function BoughtTogether({ page, product, onLeave }: Props) {
  const rail = useOwnRail(
    RailSelector.customersRecentlyBoughtRecommendations,
    subjectOf(page.engineProductOf(product)),
  );
  const open = openFromRail(page.moves, rail?.title);
  const list = {
    listId: '',
    listName: rail?.title ?? '',
    listType: GACustomDimensionKey.pdpReco,
    listQuery: '',
  };
  // The sheet after an add has no room for a second sheet.
  const { add, sheet } = useQuickAdd(list, { isOffered: !onLeave, isRecommended: true });
  return (
    <>
      <RecommendationRail
        rail={rail}
        events={events}
        heartsOn={ListNamesForScreens.productDetails}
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
