/*
 * Puts together the one app that stands for the Broadleaf host, with the Hybris services mounted
 * inside it. The routes themselves are in the imported functions; what matters here is their
 * order. Hono runs middleware and handlers in the order in which they were added, so tracing comes
 * first, then the routes that need no token check, then the check, and last the subjects.
 */
import { turnLines } from '../cart/turnLines';
import { off, service } from '../service';
import { checkToken } from './broadleaf/access';
import { authRoutes } from './broadleaf/auth';
import { cartRoutes } from './broadleaf/carts';
import { checkoutRoutes } from './broadleaf/checkout';
import { collectionPointRoutes } from './broadleaf/collectionPoints';
import { creditAccountRoutes } from './broadleaf/creditAccounts';
import { customerRoutes } from './broadleaf/customers';
import { customerCodeRoutes } from './broadleaf/customersCodes';
import { customerStoreRoutes, storeListRoutes } from './broadleaf/customersStores';
import { customerWalletRoutes } from './broadleaf/customersWallet';
import { fulfillmentRoutes } from './broadleaf/fulfillment';
import { itemListRoutes } from './broadleaf/itemLists';
import { locationRoutes } from './broadleaf/locations';
import { loyaltyRoutes, programmeWalletRoutes } from './broadleaf/loyalty';
import { loyaltyOfferRoutes } from './broadleaf/loyaltyOffers';
import { olderOrderRoutes } from './broadleaf/olderOrders';
import { orderCodeRoutes } from './broadleaf/ordersCodes';
import { foreignOrderRoutes } from './broadleaf/ordersForeign';
import { orderHelpRoutes } from './broadleaf/ordersHelp';
import { orderRatingRoutes } from './broadleaf/ordersRatings';
import { orderRoutes } from './broadleaf/ordersRead';
import { returnRoutes } from './broadleaf/ordersReturns';
import { paymentRoutes } from './broadleaf/payment';
import { productRoutes } from './broadleaf/products';
import { ratingRoutes } from './broadleaf/ratings';
import { answerRefusal } from './broadleaf/refusals';
import { traceAnswers, WEB_SERVICE } from './commerce';
import { menuRoutes } from './content/menus';
import { hybris } from './hybris/hybris';
import { productData } from './search/productData';

/** Functions that add the routes of a Broadleaf service. Fixed path parts must precede parameters. */
const SUBJECTS = [
  menuRoutes,
  ratingRoutes,
  productRoutes,
  locationRoutes,
  customerRoutes,
  customerCodeRoutes,
  customerWalletRoutes,
  customerStoreRoutes,
  creditAccountRoutes,
  programmeWalletRoutes,
  loyaltyRoutes,
  loyaltyOfferRoutes,
  itemListRoutes,
  storeListRoutes,
  collectionPointRoutes,
  paymentRoutes,
  cartRoutes,
  fulfillmentRoutes,
  checkoutRoutes,
  orderCodeRoutes,
  orderRatingRoutes,
  orderHelpRoutes,
  orderRoutes,
  returnRoutes,
  foreignOrderRoutes,
  olderOrderRoutes,
];

/** The Broadleaf services, and the Hybris ones behind the same host. */
export const broadleaf = service(
  'broadleaf',
  'Broadleaf',
  [
    off('secondGateway', 'Typed cards go to the second gateway'),
    off('refuseInstalments', 'Tabby refuses the shopper'),
    off('busySeason', 'Basket and checkout say that deliveries take longer'),
  ],
  (app) => {
    // Must stay first: middleware added later would not wrap the routes before it.
    app.use(traceAnswers);
    app.onError(answerRefusal);
    authRoutes(app);
    app.route(WEB_SERVICE, hybris);
    // This address is below /api/ too, but it is added before checkToken, so a call answered here
    // doesn't reach the check.
    app.get('/api/product-data/productdata', productData);
    // Refuses wrong tokens only; a call without one goes on to its route.
    app.use('/api/*', checkToken);
    // Has to come before the subjects, or the basket and checkout routes would answer without it.
    app.use('/api/cart-operations/*', turnLines);
    app.use('/api/checkout-operations/*', turnLines);
    // If two subjects match the same address, the one named earlier in the list answers. A path
    // ending in a parameter would otherwise take calls meant for a fixed one.
    for (const addRoutes of SUBJECTS) addRoutes(app);
  },
);
