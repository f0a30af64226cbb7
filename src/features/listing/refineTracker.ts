import { AnalyticsServiceHelper } from '@/features/analytics/services/AnalyticsServiceHelper';
import type { ActiveFacet } from '@/models/FilterKeys';
import { discoverySource } from '@/navigation/links/searchEngines';
import { StackNames } from '@/navigation/StackNames';
import { GAEvents, IGA4EventCustomEvents } from '@/utils/AppConstants';
import type { ListFacts } from './listingTracker';

export const refineTracker = {
  /** `system` names the sizes that a size belongs to. */
  chosen(stack: string, title: string, value: string, system = '') {
    AnalyticsServiceHelper.trackEvent({
      event: stack.startsWith(StackNames.search) ? GAEvents.search : GAEvents.category,
      eventAction: ' Facet clicked',
      eventLabel: `${title} - ${system && `${system} -`} ${value}`,
    });
  },
  applied: (active: readonly ActiveFacet[], facts?: ListFacts) =>
    AnalyticsServiceHelper.trackGa4CustomEvent(IGA4EventCustomEvents.FilterApplied, {
      filter_detail: [...new Set(active.map(({ key }) => key))].join(','),
      item_list_name: facts?.listName ?? '',
      item_list_type: facts?.listType ?? '',
      item_list_id: facts?.listId ?? '',
      discovery_source: discoverySource(),
    }),
};
