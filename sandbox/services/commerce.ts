import type { MiddlewareHandler } from 'hono';
import { agreedNamesSwitch } from '../agreedNames';
import { cartSwitches } from '../cart/cartSwitches';
import { deliverySwitches } from '../delivery/deliverySwitches';
import { loyaltySwitches } from '../loyalty/memberships';
import { codeSwitch } from '../people/oneTimeCodes';
import { secondFormsSwitch } from '../secondForms';
import { service } from '../service';
import { sideCallSwitches } from '../sideCalls';
import { sessionSwitches } from './caller';
import { gatewayRoutes, gatewaySwitches } from './gateway';
import { hybris } from './hybris/hybris';
import { productSwitches } from './hybris/products';
import { productData } from './search/productData';

export const WEB_SERVICE = '/varnelshopscommercews';

/** The id under which the back end's logs know a shopper's calls. */
export const traceAnswers: MiddlewareHandler = async (c, next) => {
  await next();
  c.header('x-trace-id', c.req.header('x-trace-id') || crypto.randomUUID());
};

const switches = [
  secondFormsSwitch,
  agreedNamesSwitch,
  ...gatewaySwitches,
  ...sessionSwitches,
  codeSwitch,
  ...productSwitches,
  ...cartSwitches,
  ...deliverySwitches,
  ...loyaltySwitches,
  ...sideCallSwitches,
];

/** The commerce gateway: configuration documents and the Hybris back end. */
export const commerce = service('commerce', 'Commerce gateway and Hybris', switches, (app) => {
  app.use(traceAnswers);
  app.route(WEB_SERVICE, hybris);
  app.get('/api/product-data/productdata', productData);
  gatewayRoutes(app);
});
