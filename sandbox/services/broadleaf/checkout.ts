import type { Context, Hono } from 'hono';
import type { Cart } from '../../cart/Cart';
import { chargeForLarge } from '../../cart/priceCart';
import { type Found, find } from '../../catalogue/catalogue';
import { areaIn } from '../../delivery/areas';
import { chooseDelivery } from '../../delivery/chooseDelivery';
import { howLargeItemsCome } from '../../delivery/deliverySwitches';
import { deliveryTerms } from '../../delivery/deliveryTerms';
import { carrierOf } from '../../delivery/parcelPlan';
import { minutesToCutoff, nameDay, promiseBy, promiseForAll } from '../../delivery/promise';
import { reaches } from '../../delivery/reach';
import { daysFor, daysWithoutOwn } from '../../delivery/slots';
import { pricedFor } from '../../payment/tenders';
import { wholeMobileOf } from '../../people/accounts';
import { inSecondForm } from '../../secondForms';
import type { SandboxEnv } from '../../service';
import { shopperOf } from '../caller';
import { moneyIn } from './carts/moneyIn';
import { recordOf, withCart } from './carts/withCart';
import { priceContextOf } from './priceContext';
import { refuse } from './refuse';

const CHECKOUT = '/api/checkout-operations';
const CART = `${CHECKOUT}/cart/:cart`;

const goodsOf = ({ lines }: Cart): Found[] => lines.flatMap(({ sku }) => find(sku) ?? []);

/** Days for large items in an area, and goods that cannot be delivered there. */
function slots(c: Context<SandboxEnv>, cart: Cart) {
  const { world } = c.var;
  const area = areaIn(cart.country, c.req.param('area'));
  const goods = goodsOf(cart);
  const large = goods.filter((article) => carrierOf(article) === 'fleet');
  const isReached = large.length > 0 && large.every((article) => reaches(world, article, area));
  const expressCharge = chargeForLarge(cart, pricedFor(world, cart)) + deliveryTerms[cart.country].express;
  const days = daysWithoutOwn(isReached ? daysFor(world, area) : [], cart).map(
    ({ date, isExpress, slots: windows }) => ({
      date,
      deliveryPriority: isExpress ? 'E' : 'N',
      deliveryCharges: isExpress ? moneyIn(cart.country)(expressCharge) : undefined,
      slots: windows.map(({ id, from, to }) => ({ id, startTime: from, endTime: to })),
    }),
  );
  const byVendor = goods.filter((article) => carrierOf(article) === 'vendor');
  return c.json({
    deliverySlots: [{ deliverySlots: days }],
    dropshipSkuServiceability: Object.fromEntries(
      byVendor.map((article) => [article.sku.sku, reaches(world, article, area)]),
    ),
    reschedule: isReached && howLargeItemsCome(world) === 'on a day agreed later',
    courierDelivery: isReached && howLargeItemsCome(world) === 'by courier',
  });
}

/** Starts the checkout with the default address, unless a day must be chosen. */
function start(c: Context<SandboxEnv>, cart: Cart) {
  const { world } = c.var;
  const account = shopperOf(c);
  const address = account?.addresses.find(({ isDefault }) => isDefault);
  const goods = goodsOf(cart);
  const isDayNeeded = !['by courier', 'on a day agreed later'].includes(howLargeItemsCome(world));
  const isSimple = goods.every(
    (article) => !(isDayNeeded && carrierOf(article) === 'fleet') && !article.product.delivery.pickUpOnly,
  );
  const comesTo = (code: string) =>
    isSimple && goods.every((article) => reaches(world, article, areaIn(cart.country, code)));
  if (account && address?.area && address.line1 && !cart.delivery && comesTo(address.area)) {
    chooseDelivery(world, cart, {
      mode: 'home',
      to: { address },
      area: address.area,
      recipient: {
        name: address.fullName ?? `${account.firstName} ${account.lastName}`,
        email: account.email,
        mobile: address.phone ?? wholeMobileOf(account),
      },
    });
  }
  const { delivery } = cart;
  const isKnown = delivery && (!('address' in delivery) || comesTo(delivery.address.area));
  const record = recordOf(c, cart);
  return c.json({
    ...record,
    attributes: {
      ...record.attributes,
      skipShippingPage: account !== undefined && isKnown === true && isSimple,
    },
  });
}

const COLLECTED = { HD: 'home', CNC: 'store', PICKUP: 'point' } as const;

interface PromiseRequest {
  order_delivery_type?: keyof typeof COLLECTED;
  ship_to_address?: { zip_code?: string };
  promise_lines?: { item_id?: string }[];
}

/** Checkout requests outside the cart service. */
export function checkoutRoutes(app: Hono<SandboxEnv>): void {
  app.get(`${CART}/delivery-slots/:area/:zone`, withCart(slots));
  app.post(`${CART}/start/:reference`, withCart(start));
  app.post(`${CHECKOUT}/delivery-promise`, async (c) => {
    const { country, language } = priceContextOf(c);
    const { order_delivery_type, ship_to_address, promise_lines = [] } = await c.req.json<PromiseRequest>();
    const mode = COLLECTED[order_delivery_type ?? 'HD'];
    const goods = promise_lines.flatMap(({ item_id }) => find(item_id ?? '') ?? []);
    if (!mode || goods.length === 0) return refuse(c, 400, 'PROMISE_REQUEST_INVALID');
    const area = mode === 'home' ? areaIn(country, ship_to_address?.zip_code) : undefined;
    const isFromStore = goods.some((article) => carrierOf(article, area) === 'store');
    const deliveryEstimateMessage = promiseBy('store', language, area).message;
    const ffsDelivery = inSecondForm(c.var.world) ? deliveryEstimateMessage : { deliveryEstimateMessage };
    const promise = promiseForAll(goods, language, mode, area);
    return c.json({
      deliveryEstimateMessage: mode === 'home' ? nameDay(promise, language) : promise.message,
      remainingCutoffTimeInMinutes: minutesToCutoff(),
      ffsDelivery: isFromStore ? ffsDelivery : undefined,
    });
  });
}
