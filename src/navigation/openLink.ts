import { ListingOrigins } from './ListingOrigins';
import { readAddress } from './links/address';
import { destinations } from './links/destinations';
import { isRootUrl } from './links/linkTests';
import { type Kind, LISTINGS, meaningOf } from './links/meaningOf';
import { type Destination, toWebPage } from './links/sharedDestinations';
import {
  handlePurchaseDetails,
  navigateToLoyaltyScreen,
  navigateToOrderTracking,
  navigateToScreenForLoggedIn,
} from './memberScreens';
import { currentScreen, type Mover } from './mover';
import { NavigationService } from './NavigationService';
import { forgetProduct } from './openProduct';
import { openExternalUrl } from './otherApps';
import { QueueItService } from './QueueItService';

type Action = 'push' | 'replace';

/** Opens a new page for a link, so that going back leads to the link. */
function openInApp(destination: Destination | undefined, navigation: Mover, action: Action = 'push'): void {
  if (!destination) return;
  const { route, params, isProduct } = destination;
  if (isProduct) forgetProduct();
  navigation[action](route, params);
}

const destinationOf = (url: string, { kind, id } = meaningOf(url)): Destination | undefined =>
  (destinations[kind] ?? toWebPage)(url, id);

/** Shows a page of the web. Other apps' addresses go to them. */
function openWebPage(url: string, navigation: Mover): void {
  if (/^(?:https?)?$/.test(readAddress(url).scheme)) openInApp(toWebPage(url), navigation);
  else openExternalUrl(url);
}

const PRODUCTS: Kind[] = ['product', 'seoProduct', 'giftCard'];
const SITE_PAGES: Kind[] = [...LISTINGS, ...PRODUCTS, 'offers'];
/** Kinds tried before listings: the address of a category's offers looks like that of its list. */
const BEFORE_LISTINGS: Kind[] = [...PRODUCTS, 'staticLanding', 'modularLanding', 'offers'];

/** Opens an address from a page of the shop. `more` is handed to its screen. */
export function navigateToUrl(url: string, navigation: Mover = currentScreen, more?: object): void {
  const meaning = meaningOf(url, BEFORE_LISTINGS);
  const { kind } = meaning;
  if (kind === 'loyalty') {
    navigateToLoyaltyScreen(navigation);
    return;
  }
  if (!SITE_PAGES.includes(kind)) {
    openWebPage(url, navigation);
    return;
  }
  const destination = destinationOf(url, meaning);
  openInApp(destination && { ...destination, params: { ...destination.params, ...more } }, navigation);
}

/** Pages that a search may lead to. */
const REDIRECTS: Kind[] = [
  ...PRODUCTS,
  ...LISTINGS,
  'coBrandCard',
  'partnerOffers',
  'offers',
  'brand',
  'staticLanding',
  'modularLanding',
  'inHouseLanding',
];
const redirectedListing = {
  searchKey: ListingOrigins.search,
  isResetSearchProducts: true,
  isRedirectUrl: true,
};

/** Replaces a search by the page that it redirects to. Returns false if the address is of another kind. */
function handleAlgoliaRedirectionToLink(url: string, navigation: Mover): boolean {
  const { kind } = meaningOf(url);
  const destination = REDIRECTS.includes(kind) ? destinationOf(url) : undefined;
  if (!destination) return false;
  const more = LISTINGS.includes(kind) && redirectedListing;
  openInApp({ ...destination, params: { ...destination.params, ...more } }, navigation, 'replace');
  return true;
}

const ACTIONS: { [Name in Kind]?: (url: string, id: string, navigation: Mover) => unknown } = {
  // The page with the numbers, or a number itself.
  phone: (url, _, navigation) => openWebPage(url, navigation),
  whatsApp: openExternalUrl,
  messenger: openExternalUrl,
  receipt: (_, number) => handlePurchaseDetails(number),
  orderTracking(url, id) {
    const { parameter } = readAddress(url);
    const orderId = id || parameter('orderID');
    return navigateToOrderTracking(orderId ? { orderId, trackingUrl: parameter('trackingURL') } : undefined);
  },
  orderHistory(url) {
    const { parameter } = readAddress(url);
    const fulfillmentId = parameter('consignmentCode') || parameter('fulfillmentId');
    return navigateToScreenForLoggedIn(
      'purchaseHistory',
      fulfillmentId ? { orderId: parameter('orderId'), fulfillmentId } : {},
    );
  },
  loyalty: (_, __, navigation) => navigateToLoyaltyScreen(navigation),
  login: () => navigateToScreenForLoggedIn('myAccount'),
  webPage(url, _, navigation) {
    if (isRootUrl(url)) NavigationService.navigationToNestedScreen('homeStack', 'home');
    else openWebPage(url, navigation);
  },
};

/** Opens any address that the app understands. */
export async function navigateToLink(url: string, navigation: Mover = currentScreen): Promise<void> {
  const { kind, id } = meaningOf(url);
  const action = ACTIONS[kind];
  if (action) await action(url, id, navigation);
  else openInApp(destinationOf(url), navigation);
}

/** Opens an address after its waiting room, if it has one. A page that was found by a search replaces the search. */
export async function openAfterWaitingRoom(
  url: string,
  navigation: Mover = currentScreen,
  isFoundBySearch = false,
): Promise<void> {
  await QueueItService.tryEnqueue(url);
  if (!isFoundBySearch || !handleAlgoliaRedirectionToLink(url, navigation))
    await navigateToLink(url, navigation);
}
