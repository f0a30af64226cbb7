import { getRouteForStack } from './getRouteForStack';
import { NavigationService } from './NavigationService';
import type { RouteName } from './RouteNames';
import type { AppNavigation } from './useAppNavigation';

/** What routing needs of the screen that asks. */
export type Mover = Pick<AppNavigation, 'surroundings' | 'navigate' | 'push' | 'replace'>;

/** Moves the current screen on for callers that are no screen. */
export const currentScreen: Mover = {
  surroundings: NavigationService.surroundings,
  navigate: NavigationService.navigationToScreen,
  push: (name, params) => NavigationService.navigationToScreenByStackAction('push', name, params),
  replace: (name, params) => NavigationService.navigationToScreenByStackAction('replace', name, params),
};

export const routeInStack = (name: RouteName, navigation: Mover = currentScreen): string =>
  getRouteForStack(name, navigation.surroundings());
