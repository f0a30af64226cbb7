import { NavigationService } from '@/navigation/NavigationService';
import { StoreProviderService } from '@/store/StoreProviderService';

/** For tests in a browser: opens any screen directly, and gives access to the store. */
export const inside = {
  open: NavigationService.navigationToScreen,
  getStore: StoreProviderService.getStore,
};

declare global {
  interface Window {
    inside: typeof inside;
  }
}
