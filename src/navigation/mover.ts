import { NavigationService } from './NavigationService';
import type { RouteKey } from './RouteKey';
import type { AppNavigation } from './useAppNavigation';

/** The part of a screen's navigation that links need. */
export type Mover = Pick<AppNavigation, 'navigate' | 'push' | 'replace'>;

/** Navigates from the current screen, for code outside screens. */
export const currentScreen: Mover = {
  navigate: NavigationService.navigationToScreen,
  push: (name: RouteKey, params?: object) => NavigationService.push(name, params),
  replace: (name: RouteKey, params?: object) => NavigationService.replace(name, params),
};
