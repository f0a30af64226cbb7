import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { choicesOf } from '@/features/search/services/choicesOf';
import { facetsOf } from '@/features/search/services/facetChoices';
import { isNewArrivalFacet } from '@/features/search/services/facetRules';
import { FilterKeys } from '@/models/FilterKeys';
import { discoverySource } from '@/navigation/links/searchEngines';
import { StackNames } from '@/navigation/StackNames';
import { GAEvents, IGA4EventCustomEvents } from '@/utils/AppConstants';
import type { RefineSession } from './hooks/useRefineSession';
import type { ListFacts } from './listingTracker';

interface Choice {
  stack: string;
  title: string;
  value: string;
  /** Name of the sizes that a size belongs to. */
  system?: string;
  /** The shopper has searched for the option. */
  isFound: boolean;
}

type Chosen = Pick<RefineSession, 'facets' | 'active'>;

/** The facet of each choice, by name; of new products the chosen time. */
const detailOf = ({ facets, active }: Chosen): string =>
  active
    .filter(({ key }) => key !== FilterKeys.Sort)
    .flatMap((choice) =>
      facets
        .flatMap(facetsOf)
        .flatMap((facet) =>
          choicesOf(facet, [choice]).map(({ title }) => (isNewArrivalFacet(facet.key) ? title : facet.title)),
        ),
    )
    .join('_');

export const refineTracker = {
  chosen: ({ stack, title, value, system = '', isFound }: Choice) =>
    AnalyticsServiceHelper.trackEvent({
      event: stack.startsWith(StackNames.search) ? GAEvents.search : GAEvents.category,
      eventAction: `${isFound ? GAEvents.search : ''} Facet clicked`,
      eventLabel: `${title} - ${system && `${system} -`} ${value}`,
    }),
  applied: (chosen: Chosen, facts?: ListFacts) =>
    AnalyticsServiceHelper.trackGa4CustomEvent(IGA4EventCustomEvents.FilterApplied, {
      filter_detail: detailOf(chosen),
      item_list_name: facts?.listName ?? '',
      item_list_type: facts?.listType ?? '',
      item_list_id: facts?.listId ?? '',
      discovery_source: discoverySource(),
    }),
};
