import { NavigationService } from '@/navigation/NavigationService';

/** Opens a list. "Back" then leads to all lists. */
export const openList = (params: { guid?: string; title: string }): void =>
  NavigationService.navigationToScreen('myListStack', {
    screen: 'myViewList',
    initial: false,
    params,
  });
