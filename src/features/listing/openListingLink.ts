import { ListingOrigins } from '@/navigation/ListingOrigins';
import { isProductSearchUrl } from '@/navigation/links/linkTests';
import { meaningOf } from '@/navigation/links/meaningOf';
import { getSearchParameters } from '@/navigation/links/searchCriteria';
import { listingRoute } from '@/navigation/links/searchEngines';
import { navigateToUrl, openAfterWaitingRoom } from '@/navigation/openLink';
import type { AppNavigation } from '@/navigation/useAppNavigation';

/** Opens a link in a listing: on top of the page, or in its place. */
export function openListingLink(
  url: string,
  navigation: AppNavigation,
  action: 'push' | 'replace' = 'push',
): void {
  if (isProductSearchUrl(url)) {
    navigation[action](listingRoute(), {
      searchKey: ListingOrigins.search,
      searchCriteria: getSearchParameters(url),
    });
  } else if (meaningOf(url).kind === 'modularLanding') navigateToUrl(url, navigation);
  else openAfterWaitingRoom(url, navigation);
}
