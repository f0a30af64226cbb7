/*
 * Handles a cart's delivery: which stores can hand over the goods, what each way of delivery
 * costs, and the choice itself. A choice goes through fixed steps: the header and the group are
 * checked, tryDelivery sets the delivery, and only then does applyPaymentMode set the way to pay.
 * A declined delivery comes back as a code inside the usual cart record, while a missing platform
 * or an unknown group gives status 400.
 */
import type { Context, Hono } from 'hono';
import type { Cart } from '../../cart/Cart';
import { find } from '../../catalogue/catalogue';
import { isConceptCode } from '../../catalogue/concepts';
import { storesOf } from '../../catalogue/places';
import { chooseDelivery, findPointsFor } from '../../delivery/chooseDelivery';
import { areChangesTaken } from '../../delivery/deliverySwitches';
import { deliveryTerms } from '../../delivery/deliveryTerms';
import { payBy, pricedFor } from '../../payment/tenders';
import { Refusal } from '../../Refusal';
import { inSecondForm } from '../../secondForms';
import type { SandboxEnv } from '../../service';
import { stockOf } from '../../stock/stock';
import type { World } from '../../world';
import { shopperOf } from '../caller';
import { needsContext } from './access';
import { moneyIn } from './carts/moneyIn';
import { type FulfillmentRequest, InvalidFulfillment, readFulfillment } from './carts/readFulfillment';
import { change, recordOf, withCart } from './carts/withCart';
import { priceContextOf } from './priceContext';
import { codeOf } from './refusals';
import { refuse } from './refuse';
import { storeOf } from './storeOf';
import { wayCalled } from './wayCodes';

const CART = '/api/cart-operations/cart/:cart';

/** Tells whether the call's header names the platform of the device. */
function isFromDevice(c: Context<SandboxEnv>): boolean {
  try {
    // A missing header is read as an empty object and so names no device. Broken JSON throws and
    // ends in the same answer.
    return Boolean(JSON.parse(c.req.header('x-qrt-context-request') ?? '{}').platform);
  } catch {
    return false;
  }
}

/** Refusals are part of the answer, and the cart stays unchanged. */
function tryDelivery(c: Context<SandboxEnv>, cart: Cart, request: FulfillmentRequest): string | undefined {
  try {
    // readFulfillment finishes before chooseDelivery begins, so a request that it rejects never
    // reaches the cart.
    chooseDelivery(c.var.world, cart, readFulfillment(cart, request, shopperOf(c)));
    return undefined;
  } catch (error) {
    if (error instanceof InvalidFulfillment) return error.message;
    if (error instanceof Refusal) return codeOf(error);
    // Any other error is passed on, so that a fault in the program does not look like a declined
    // delivery.
    throw error;
  }
}

/** New attributes replace all earlier ones, also the way to pay: it is a card unless they name another one. */
function applyPaymentMode(world: World, cart: Cart, { attributes = {} }: FulfillmentRequest): void {
  // Cash needs both signs: a payment mode that means cash and COD_STATUS "SELECTED". Either one
  // without the other is refused, and so is a mode that wayCalled does not know.
  const { paymentMode = 'CREDIT_CARD', COD_STATUS } = attributes;
  const way = wayCalled(paymentMode);
  if (!way || (COD_STATUS === 'SELECTED') !== (way === 'cash')) throw new Refusal('not that way to pay');
  payBy(world, cart, way, { bin: cart.cardBin });
}

function optionsOf(world: World, cart: Cart) {
  const money = moneyIn(cart.country);
  const { courier, fleet, point, express } = deliveryTerms[cart.country];
  // The prices are worked out on a copy set to home delivery without a slot, so they do not depend
  // on the mode the cart has now, and the cart keeps its own.
  const { shipments } = pricedFor(world, { ...cart, mode: 'home', slot: undefined });
  // A free shipment by that carrier brings the charge to 0. A carrier with no shipment in the cart
  // shows its normal charge.
  const charge = (terms: typeof courier, by: string) =>
    shipments.find((one) => one.by === by)?.isFree ? 0 : terms.charge;
  const option = (description: string, amount: number, name = description) => ({
    name,
    description,
    fulfillmentPriceCalculated: money(amount),
  });
  // This also holds for an empty list, so a cart without shipments is offered Virtual alone.
  if (shipments.every(({ by }) => by === 'virtual')) return [option('Virtual', 0)];
  const points = findPointsFor(cart);
  const isCodAvailable = points.some(({ cashOnDelivery }) => cashOnDelivery);
  // Express adds its surcharge to the fleet's charge: with a free fleet shipment and a surcharge
  // of 2 it still costs 2. Collection points have their own charge, but become free along with the
  // courier's shipment, and appear only if the cart has any.
  return [
    option('Standard', charge(courier, 'courier')),
    option('Concept Delivery Standard', charge(fleet, 'fleet')),
    option(
      'Concept Delivery Express',
      charge(fleet, 'fleet') + express,
      inSecondForm(world) ? 'Express' : undefined,
    ),
    option('Pick Up', 0),
    ...(points.length > 0
      ? [{ ...option('Collection Point', charge(point, 'courier')), isCodAvailable }]
      : []),
  ];
}

/** Requests about a cart's delivery. */
export function fulfillmentRoutes(app: Hono<SandboxEnv>): void {
  /** Stores that can hand over all of it. Large items are handed over at warehouses. */
  app.get('/api/stores/productStockAvailability', needsContext, (c) => {
    const { conceptShortCode = '', products = '' } = c.req.query();
    const { country, language } = priceContextOf(c);
    if (!isConceptCode(conceptShortCode)) throw new Refusal('unknown shop');
    // The text "A1:2,B7" asks for two of A1 and one of B7, since a missing quantity counts as 1.
    const articles = products.split(',').map((one) => one.split(':') as [sku: string, quantity?: string]);
    // Unknown articles vanish here, which the comparison of lengths below notices.
    const goods = articles.flatMap(([sku]) => find(sku) ?? []);
    const areThere =
      goods.length === articles.length &&
      goods.every(({ product }) => product.delivery.clickAndCollect) &&
      articles.every(([sku, quantity]) => stockOf(c.var.world, sku) >= Number(quantity ?? 1));
    // Stock is asked per article and not per store, so the answer holds either all open stores of
    // the brand or none.
    const stores = storesOf(country, conceptShortCode).filter(
      ({ closed, isWarehouse }) => !closed && !isWarehouse,
    );
    return c.json(areThere ? stores.map((store) => storeOf(c.var.world, store, language)) : []);
  });
  app.patch(
    `${CART}/fulfillment-groups/:reference`,
    change(async (c, cart) => {
      if (!isFromDevice(c)) return refuse(c, 400, 'CONTEXT_MISSING', 'X-QRT-Context-Request names no device');
      const groups = recordOf(c, cart).fulfillmentGroups;
      // The path gives text, so reference numbers are compared as strings.
      const reference = c.req.param('reference');
      if (!groups.some(({ referenceNumber }) => String(referenceNumber) === reference)) {
        return refuse(c, 400, 'FULFILLMENT_GROUP_NOT_FOUND');
      }
      const declined = (FULFILLMENT_VALIDATION: object[]) =>
        c.json({ ...recordOf(c, cart), internalAttributes: { FULFILLMENT_VALIDATION } });
      // While changes are switched off, the request body is not even read, and the cart comes back
      // as it was with an empty list of codes.
      if (!areChangesTaken(c.var.world)) return declined([]);
      const request = await c.req.json<FulfillmentRequest>();
      const code = tryDelivery(c, cart, request);
      if (code) return declined([{ code }]);
      applyPaymentMode(c.var.world, cart, request);
      // The record is built again here because the one read for the groups dates from before the
      // changes.
      return c.json(recordOf(c, cart));
    }),
  );
  app.get(
    `${CART}/fulfillment-options`,
    withCart((c, cart) => c.json(optionsOf(c.var.world, cart))),
  );
}
