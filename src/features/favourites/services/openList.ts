import { NavigationService } from '@/navigation/NavigationService';
import type { RouteParams } from '@/navigation/RouteParams';

/** Opens a list. "Back" then leads to all lists. */
export const openList = (params: RouteParams['myViewList']): void =>
  NavigationService.navigationToScreen('myListStack', {
    screen: 'myViewList',
    initial: false,
    params,
  });
