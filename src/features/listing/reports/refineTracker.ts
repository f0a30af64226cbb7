import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import { report } from '@/features/analytics/services/report';
import type { AnyFilter } from '@/features/search/models/Filter';
import type { FilterOption } from '@/features/search/models/FilterOption';
import { facetsOf } from '@/features/search/services/facetChoices';
import { isCategoryFacet, isNewArrivalFacet } from '@/features/search/services/facetRules';
import { titlesOfChoices } from '@/features/search/services/titlesOfChoices';
import { I18nService } from '@/i18n/I18nService';
import { FilterKeys } from '@/models/FilterKeys';
import { discoverySource } from '@/navigation/links/searchEngines';
import type { FilterChange, RefineSession } from '../filters/useRefineSession';
import type { ListFacts } from './listingTracker';

type RefineChoices = Pick<RefineSession, 'facets' | 'active'>;

/**
 * The names of the chosen facets, but for new arrivals the chosen period. Some choices have no facet in the answer.
 */
function detailOf({ facets, active }: RefineChoices): string {
  const allFacets = facets.flatMap(facetsOf);
  const names = active.map((choice) => {
    const facet = allFacets.find(({ key }) => key === choice.key);
    if (facet && isNewArrivalFacet(facet.key)) return titlesOfChoices(facet, [choice])[0];
    if (isCategoryFacet(choice.key)) return I18nService.t('discovery:categoriesSmall');
    return choice.key === FilterKeys.Sort ? '' : (facet?.title ?? choice.key);
  });
  return names.filter(Boolean).join('_');
}

export const refineTracker = {
  /** Reports an added choice. `isFound` is true if the shopper has searched for the option. */
  chosen(
    list: ListFacts | undefined,
    filter: AnyFilter,
    { facet: { key, value }, isAdded }: FilterChange,
    option?: FilterOption,
    isFound = false,
  ): void {
    if (!isAdded) return;
    const systems = facetsOf(filter);
    const system = systems.length > 1 ? systems.find((one) => one.key === key) : undefined;
    report(
      list?.listType === 'category_listing' ? 'Category' : 'Search',
      `${isFound ? 'Search' : ''} Facet clicked`,
      `${filter.title} - ${system ? `${system.title} -` : ''} ${option?.displayTitle ?? value}`,
    );
  },
  applied: (choices: RefineChoices, facts?: ListFacts) =>
    AnalyticsServiceHelper.trackGa4CustomEvent('filter_applied', {
      filter_detail: detailOf(choices),
      item_list_name: facts?.listName ?? '',
      item_list_type: facts?.listType ?? '',
      item_list_id: facts?.listId ?? '',
      discovery_source: discoverySource(),
    }),
};
