import { NavigationService } from '@/navigation/NavigationService';
import { RouteNames } from '@/navigation/RouteNames';

/** One of the shopper's lists, with all of them behind it. */
export const openList = (params: { guid?: string; title: string }): void =>
  NavigationService.navigationToScreen(RouteNames.myListStack, {
    screen: RouteNames.myViewList,
    initial: false,
    params: { params },
  });
