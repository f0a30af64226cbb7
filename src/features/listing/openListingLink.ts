import { ListingOrigins } from '@/navigation/ListingOrigins';
import { isProductSearchUrl } from '@/navigation/links/linkTests';
import { meaningOf } from '@/navigation/links/meaningOf';
import { getSearchParameters } from '@/navigation/links/searchCriteria';
import { listingRoute } from '@/navigation/links/searchEngines';
import { navigateToUrl, openAfterWaitingRoom } from '@/navigation/openLink';
import type { AppNavigation } from '@/navigation/useAppNavigation';

interface Settings {
  navigation: AppNavigation;
  /** A link in a strip replaces this listing; one between the products opens on top of it. */
  action: 'push' | 'replace';
}

/** Opens a link in a listing. */
export function openListingLink(url: string, { navigation, action }: Settings): void {
  if (isProductSearchUrl(url)) {
    navigation[action](listingRoute(), {
      searchKey: ListingOrigins.search,
      searchCriteria: getSearchParameters(url),
    });
  } else if (meaningOf(url).kind === 'modularLanding') navigateToUrl(url, navigation);
  else openAfterWaitingRoom(url, navigation);
}
