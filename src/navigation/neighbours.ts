import type { ComponentType, PropsWithChildren } from 'react';
import { CartSelector } from '@/features/cart/state/CartSelector';
import { StorageService } from '@/storage/StorageService';
import { StoreProviderService } from '@/store/StoreProviderService';
import { onDeepLinkPress } from './deepLinks';
import { sanitizeSearchFilters } from './links/sanitizeSearchFilters';

type Fields = Partial<Record<string, unknown>>;

const at = (value: unknown, ...path: string[]): unknown =>
  path.reduce<unknown>((found, key) => (found as Fields | undefined)?.[key], value);

interface CaptureProps extends PropsWithChildren {
  captureScreens: boolean;
  captureTouches: boolean;
}

/** What navigation asks of features, each at one place. */
export const neighbours = {
  isSignedIn: (): Promise<boolean> => StorageService.isLoggedInUser(),
  /** Tells the sign-in screen that it was opened from the account menu. */
  accountMenuOrigin: 'MY_ACCOUNT_MENU',
  loyaltyTier: (): unknown =>
    at(StoreProviderService.getStore().getState().user, 'profile', 'overview', 'loyalty', 'tierStatus'),
  basketCount: (cart: unknown): number => CartSelector.getBasketCount({ cart }),

  /** Resolves once the waiting room lets the shopper through to the address. */
  passWaitingRoom: async (_url: string): Promise<void> => {},
  /** Takes an address that opens the app to the service that knows where it came from. */
  openAttributedLink(url: string): void {
    onDeepLinkPress(url, 'ACTIVE');
  },
  setTabBarHeight: (_height: number): void => {},
  /** Draws the app inside the recorder of the product-analytics service, while that one runs. */
  captureWrapper: (): ComponentType<CaptureProps> | undefined => undefined,

  sanitizeSearchFilters,
  /** The Bloomreach name of an Algolia facet; empty when it has none. */
  bloomreachFacetKey: (_key: string): string => '',
};
