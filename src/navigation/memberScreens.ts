import { ConfigHelper } from '@/config/ConfigHelper';
import { PlatformUtils } from '@/platform/PlatformUtils';
import { isHybris } from '@/root';
import { StorageService } from '@/storage/StorageService';
import { currentScreen, type Mover, routeInStack } from './mover';
import { NavigationService } from './NavigationService';
import { RouteNames } from './RouteNames';

/** Tells the sign-in screen that it was opened from the account menu. */
const FROM_ACCOUNT_MENU = 'MY_ACCOUNT_MENU';

const openSignIn = (params: object): void =>
  NavigationService.navigationToScreen(RouteNames.authStack, { screen: RouteNames.signIn, params });

export function navigateToLoyalty(navigation: Mover = currentScreen): void {
  navigation.navigate(routeInStack(RouteNames.loyalty, navigation));
}

/** Goes on to the loyalty screen once the shopper has signed in for it. */
export async function onOvantiPress(): Promise<void> {
  navigateToLoyalty();
}

export async function navigateToLoyaltyScreen(navigation?: Mover): Promise<void> {
  if (await StorageService.isLoggedInUser()) navigateToLoyalty(navigation);
  else openSignIn({ isFromOvanti: true, onOvantiCallback: onOvantiPress });
}

export async function navigateToScreenForLoggedIn(target: string, params: object = {}): Promise<void> {
  const openForMember = async (): Promise<boolean> => {
    const isMember = await StorageService.isLoggedInUser();
    if (isMember) NavigationService.navigationToScreen(target, params);
    return isMember;
  };
  if (await openForMember()) return;
  openSignIn({ loginOriginSource: FROM_ACCOUNT_MENU, onCallback: openForMember });
}

export interface OrderLink {
  orderID?: string;
  trackingURL?: string;
}

/** Without a link there is no order to open, but the list of them. */
function openOrder(link: OrderLink | undefined): void {
  if (link) {
    const { orderID = '', trackingURL = '' } = link;
    NavigationService.navigationToScreen(RouteNames.orderDetails, {
      orderId: orderID,
      trackingUrl: trackingURL,
    });
  } else {
    NavigationService.navigationToScreen(RouteNames.purchaseHistory);
  }
}

export async function navigateToOrderTracking(link?: OrderLink): Promise<void> {
  // A pushed message closes its own view first.
  const open = () => setTimeout(openOrder, PlatformUtils.isIOS() ? 20 : 40, link);
  if (await StorageService.isLoggedInUser()) {
    if (isHybris) open();
    else openOrder(link);
    return;
  }
  const onCallback = async (isDone: boolean) => {
    if (isDone && (await StorageService.isLoggedInUser())) open();
  };
  openSignIn(isHybris ? { onCallback } : {});
}

/** Opens an in-store receipt by its number or by a link that holds it. */
export function handlePurchaseDetails(numberOrLink = ''): void {
  const isOffered = ConfigHelper.getInstorDefaultValueStatus() && ConfigHelper.isOfflinePurchaseEnabled();
  const orderNumber = numberOrLink.split('offlineOrderNo=').at(-1)!.split('&')[0];
  if (!isOffered || !orderNumber) return;
  NavigationService.navigationToScreen(RouteNames.purchaseDetailsScreen, {
    orderNumber,
    showPurchaseDetailsScreen: true,
  });
}
