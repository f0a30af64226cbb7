import { RecommendationSelector } from '@/features/experiments/state/RecommendationSelector';
import { subjectOf } from '@/features/experiments/state/subjectOf';
import { PageTypeEvents } from '@/features/experiments/vocabulary';
import { RecommendationRail } from '@/features/recommendations/components/RecommendationRail';
import type { PageFacts } from '../pageFacts';
import { openFromRail } from './openFromRail';
import { useOwnRail } from './useOwnRail';

interface Props extends Pick<PageFacts, 'page' | 'product'> {
  /** Before another product opens. */
  onLeave?: () => void;
}

const events = {
  seen: PageTypeEvents.IMPRESSION_EVENT_pdp_GoesWellWith_monetate,
  pressed: PageTypeEvents.CLICK_EVENT_pdp_GoesWellWith_monetate,
};

/** What others bought with it. */
export function BoughtTogether({ page, product, onLeave }: Props) {
  const rail = useOwnRail(
    RecommendationSelector.customersRecentlyBoughtRecommendations,
    subjectOf(page.askedOf(product)),
  );
  const open = openFromRail(page.moves, rail?.title);
  return (
    <RecommendationRail
      rail={rail}
      events={events}
      onProductPress={(pressed) => {
        onLeave?.();
        open(pressed);
      }}
    />
  );
}
