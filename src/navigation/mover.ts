import { NavigationService } from './NavigationService';
import type { AppNavigation } from './useAppNavigation';

/** Part of the asking screen that routing needs. */
export type Mover = Pick<AppNavigation, 'navigate' | 'push' | 'replace'>;

/** Moves the current screen on for callers that are no screen. */
export const currentScreen: Mover = {
  navigate: NavigationService.navigationToScreen,
  push: (name, params) => NavigationService.navigationToScreenByStackAction('push', name, params),
  replace: (name, params) => NavigationService.navigationToScreenByStackAction('replace', name, params),
};
