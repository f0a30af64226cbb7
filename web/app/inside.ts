import { NavigationService } from '@/navigation/NavigationService';
import { StoreProviderService } from '@/store/StoreProviderService';

/** What journeys in a browser take hold of: any screen without the way there, and the store. */
export const inside = {
  open: NavigationService.navigationToScreen,
  getStore: StoreProviderService.getStore,
};

declare global {
  interface Window {
    inside: typeof inside;
  }
}
