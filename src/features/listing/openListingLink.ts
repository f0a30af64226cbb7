import { listingRoute } from '@/navigation/links/searchEngines';
import { routeInStack } from '@/navigation/mover';
import { NavigationUtils } from '@/navigation/NavigationUtils';
import { openInTurn } from '@/navigation/openLink';
import { StackNames } from '@/navigation/StackNames';
import type { AppNavigation } from '@/navigation/useAppNavigation';

interface Settings {
  navigation: AppNavigation;
  stackName?: string;
  /** A link in a strip puts the new listing in the place of this one; one between the products on top of it. */
  action: 'push' | 'replace';
}

/** Opens a link that stands in a listing. */
export function openListingLink(
  url: string,
  { navigation, stackName = StackNames.search, action }: Settings,
): void {
  if (NavigationUtils.isProductSearchUrl(url)) {
    navigation[action](routeInStack(listingRoute(), navigation), {
      stackName,
      searchCriteria: NavigationUtils.getSearchParameters(url),
    });
  } else if (NavigationUtils.isModularLandingUrl(url)) NavigationUtils.navigateToUrl(url, navigation);
  else openInTurn(url, navigation);
}
