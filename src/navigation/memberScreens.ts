import { ConfigHelper } from '@/config/ConfigHelper';
import type { LoginOrigin } from '@/features/session/AuthConstants';
import type { GuestValues } from '@/features/signIn/finishAuthJourney';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import { StorageService } from '@/storage/StorageService';
import { currentScreen, type Mover } from './mover';
import { NavigationService } from './NavigationService';
import type { RouteKey } from './RouteKey';
import { signInFirst } from './signInFirst';

/** Opens a page for members. Guests sign in first, and the page follows by itself. */
async function openForMember(
  origin: LoginOrigin,
  open: (navigation?: Mover) => void,
  navigation?: Mover,
  guestValues?: GuestValues,
): Promise<void> {
  if (await StorageService.isLoggedInUser()) open(navigation);
  // The screen that asked may have closed by then.
  else signInFirst(origin, guestValues).then((outcome) => outcome === 'signed in' && open());
}

export const navigateToLoyaltyScreen = (navigation?: Mover, guestValues?: GuestValues): Promise<void> =>
  openForMember(
    'OVANTI_TOUCHPOINT',
    (mover = currentScreen) => mover.navigate('loyalty'),
    navigation,
    guestValues,
  );

export const navigateToScreenForLoggedIn = (target: RouteKey, params: object = {}): Promise<void> =>
  openForMember('MY_ACCOUNT_MENU', () => NavigationService.navigationToScreen(target, params));

/** Opens the linked order, or the list of orders when there is no link. */
export const navigateToOrderTracking = (order?: { orderId: string; trackingUrl: string }): Promise<void> =>
  openForMember('OTHER', () => {
    const open = () =>
      order
        ? NavigationService.navigationToScreen('orderDetails', order)
        : NavigationService.navigationToScreen('purchaseHistory');
    // A pushed message closes its own view first.
    if (isHybris) setTimeout(open, PlatformUtils.isIOS() ? 20 : 40);
    else open();
  });

/** Opens an in-store receipt by its number, or by a link that contains it. */
export function handlePurchaseDetails(numberOrLink = ''): void {
  const isOffered = ConfigHelper.hasStorePurchases() && ConfigHelper.isOfflinePurchaseEnabled();
  const orderNumber = numberOrLink.split('offlineOrderNo=').at(-1)!.split('&')[0];
  if (!isOffered || !orderNumber) return;
  NavigationService.navigationToScreen('purchaseDetailsScreen', { orderNumber });
}
