/*
 * Builds the Hono app that answers the Hybris calls. Hono runs handlers in the order they were
 * added, and that order carries meaning here: the token route first, then the checks on country,
 * body and application, then those on token and site, then the subjects, and last a 404 for
 * whatever no route answered. A check that refuses ends the call, so later steps may rely on
 * earlier ones. Errors thrown on the way go to answerRefusal.
 */
import { type Context, Hono } from 'hono';
import type { SandboxEnv } from '../../service';
import { isSessionSwitchOn } from '../caller';
import { commercePageRoutes } from '../content/commercePages';
import { locationRoutes } from '../locations';
import { checkToken } from './access';
import { needsSite } from './calls';
import { cartRoutes } from './carts';
import { conceptRoutes } from './concepts';
import { customerCareRoutes } from './customerCare';
import { deliveryRoutes } from './delivery';
import { giftCardRoutes } from './giftCards';
import { listRoutes } from './lists';
import { loyaltyOfferRoutes } from './loyaltyOffers';
import { nationalAddressRoutes } from './nationalAddress';
import { oauthRoutes } from './oauth';
import { orderCodeRoutes } from './ordersCodes';
import { orderRatingRoutes } from './ordersRatings';
import { orderRoutes } from './ordersRead';
import { returnRoutes } from './ordersReturns';
import { paymentRoutes } from './payment';
import { productRoutes } from './products';
import { productStoreRoutes } from './productsStores';
import { answerRefusal } from './refusals';
import { refuse } from './refuse';
import { userRoutes } from './users';
import { addressRoutes } from './usersAddresses';
import { choiceRoutes } from './usersChoices';
import { codeRoutes } from './usersCodes';
import { loyaltyRoutes } from './usersLoyalty';
import { moneyRoutes } from './usersMoney';
import { socialRoutes } from './usersSocial';
import { storeRoutes } from './usersStores';

/** Functions that add the routes of a subject. Fixed path parts must precede parameters. */
const SUBJECTS = [
  conceptRoutes,
  productRoutes,
  productStoreRoutes,
  commercePageRoutes,
  locationRoutes,
  nationalAddressRoutes,
  listRoutes,
  cartRoutes,
  giftCardRoutes,
  paymentRoutes,
  deliveryRoutes,
  socialRoutes,
  userRoutes,
  codeRoutes,
  addressRoutes,
  moneyRoutes,
  loyaltyRoutes,
  loyaltyOfferRoutes,
  choiceRoutes,
  customerCareRoutes,
  storeRoutes,
  orderCodeRoutes,
  orderRoutes,
  returnRoutes,
  orderRatingRoutes,
];

const APP_IDS = ['ANDROID', 'IPHONE'];

/** Tells whether the body is what its header says: a form or JSON. */
async function isAsDeclared(c: Context<SandboxEnv>): Promise<boolean> {
  // Hono keeps the text it has read, so a handler can still ask for the body as JSON afterwards. A
  // GET counts as having no body.
  const body = c.req.method === 'GET' ? '' : await c.req.text();
  // Only the first character after white space counts: {"a":1} sent with a form header is refused,
  // and so is a=1 sent as JSON.
  const isJson = /^\s*[[{]/.test(body);
  return body === '' || isJson === /json/.test(c.req.header('content-type') ?? '');
}

/** The Hybris web services behind both roots' hosts. */
export const hybris = new Hono<SandboxEnv>();

hybris.onError(answerRefusal);

// Added before the checks, so a client can fetch a token without having one, and the country
// switch does not stop it.
oauthRoutes(hybris);

hybris.use(async (c, next) => {
  if (isSessionSwitchOn(c.var.world, 'refuseCountry')) {
    return refuse(c, 403, 'InvalidTerritoryError', 'This territory is not served');
  }
  if (!(await isAsDeclared(c))) return refuse(c, 400, 'HttpMessageNotReadableError');
  const appId = c.req.query('appId');
  // A missing appId passes, but an empty one is refused like an unknown one.
  if (appId !== undefined && !APP_IDS.includes(appId)) {
    return refuse(c, 400, 'ValidationError', `Unknown application: ${appId}`);
  }
  return next();
});
hybris.use(checkToken);
hybris.use(needsSite);

for (const addRoutes of SUBJECTS) addRoutes(hybris);

hybris.all('*', (c) => refuse(c, 404, 'UnknownResourceError', `There is no resource for ${c.req.path}`));
