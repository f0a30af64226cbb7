import { routeInStack } from '@/app/navigation/mover';
import { NavigationUtils } from '@/app/navigation/NavigationUtils';
import { RouteNames } from '@/app/navigation/RouteNames';
import { StackNames } from '@/app/navigation/StackNames';
import type { AppNavigation } from '@/app/navigation/useAppNavigation';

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
    navigation[action](routeInStack(RouteNames.productSearch, navigation), {
      stackName,
      searchCriteria: NavigationUtils.getSearchParameters(url),
    });
  } else if (NavigationUtils.isModularLandingUrl(url)) NavigationUtils.navigateToUrl(url, navigation);
  else NavigationUtils.onDeepLinkPress(url, 'ACTIVE', navigation);
}
