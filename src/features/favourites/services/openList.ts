import { NavigationService } from '@/navigation/NavigationService';
import { RouteNames } from '@/navigation/RouteNames';

/** Opens a list. "Back" then leads to all lists. */
export const openList = (params: { guid?: string; title: string }): void =>
  NavigationService.navigationToScreen(RouteNames.myListStack, {
    screen: RouteNames.myViewList,
    initial: false,
    params: { params },
  });
