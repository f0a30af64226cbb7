import type { Context } from 'hono';
import type { Cart } from '../../../cart/Cart';
import { findAnyCart } from '../../../cart/carts';
import { opensCart } from '../../../cart/guestCartTokens';
import { heldSlot } from '../../../delivery/slots';
import { leavePages } from '../../../payment/attempts';
import { pricedFor } from '../../../payment/tenders';
import { inSecondForm } from '../../../secondForms';
import type { SandboxEnv } from '../../../service';
import { stockOf } from '../../../stock/stock';
import { shopperOf } from '../../caller';
import { picturesOf } from '../../search/pictureAddress';
import { type PriceContext, priceContextOf } from '../priceContext';
import { refuse } from '../refuse';
import { cartRecord } from './cartRecord';
import { withPayment } from './withPayment';

/**
 * The cart as it is shown now: without a delivery time that has gone to somebody else. Addresses are tidied up a little
 * later, so only reads have them in that form.
 */
function shownCart(c: Context<SandboxEnv>, cart: Cart): Cart {
  const { delivery } = cart;
  const address = delivery && 'address' in delivery ? delivery.address : undefined;
  const line1 = c.req.method === 'GET' && address?.line1?.replace(/\.?$/, '.');
  return {
    ...cart,
    slot: heldSlot(c.var.world, cart),
    ...(address && line1 && { delivery: { address: { ...address, line1 } } }),
  };
}

export function recordOf(c: Context<SandboxEnv>, cart: Cart, bodyContext?: PriceContext) {
  const account = shopperOf(c);
  const priced = pricedFor(c.var.world, cart);
  const { language } = priceContextOf(c, bodyContext);
  const place = {
    language,
    address: picturesOf(c.req.url),
    stockOf: (sku: string) => stockOf(c.var.world, sku),
  };
  return withPayment(c.var.world, cart, cartRecord(shownCart(c, cart), priced, place), language, account);
}

export const answer = (
  c: Context<SandboxEnv>,
  cart: Cart,
  bodyContext?: PriceContext,
  status: 200 | 201 = 200,
): Response => c.json(recordOf(c, cart, bodyContext), status);

/** Reads and changes of a cart that is gone are refused in different forms. */
export function missing(c: Context<SandboxEnv>) {
  const isRead = c.req.method === 'GET';
  if (inSecondForm(c.var.world)) return isRead ? refuse(c, 404, 'NOT_FOUND') : refuse(c, 400, 'CartError');
  return isRead
    ? c.json({ errors: [{ type: 'CartError', reason: 'expired' }] }, 400)
    : refuse(c, 404, 'CART_NOT_FOUND');
}

export type Step = (c: Context<SandboxEnv>, cart: Cart) => unknown;

/** Runs a step and answers with the changed cart, unless the step returns its own answer. */
export async function run(c: Context<SandboxEnv>, cart: Cart, step: Step): Promise<Response> {
  const outcome = await step(c, cart);
  return outcome instanceof Response ? outcome : answer(c, cart);
}

/** Finds the cart in the path, for its shopper or the holder of its token. Ordered carts can still be read. */
export const withCart = (step: Step) => async (c: Context<SandboxEnv>) => {
  const { world } = c.var;
  const guid = c.req.param('cart') ?? '';
  const cart = findAnyCart(world, [guid], shopperOf(c)?.email) ?? findAnyCart(world, [guid]);
  if (cart?.country !== priceContextOf(c).country) return missing(c);
  if (c.req.method !== 'GET') leavePages(world, (attempt) => attempt.cart === guid);
  if (cart.order && c.req.method !== 'GET') return refuse(c, 409, 'STALE_CART_ERROR');
  if (!cart.owner && !opensCart(world, c.req.header('x-guest-token'), guid)) {
    return refuse(c, 401, 'GUEST_TOKEN_INVALID', 'The token of this cart is missing or no longer good');
  }
  return run(c, cart, step);
};

export const isStale = (c: Context<SandboxEnv>, { version }: Cart): boolean =>
  !(Number(c.req.header('x-cart-version')) >= version);

/** Refuses a change that was made for an older version of the cart. */
export const change = (step: Step) =>
  withCart((c, cart) =>
    isStale(c, cart) ? refuse(c, 409, 'STALE_CART_ERROR', 'The cart has changed since') : step(c, cart),
  );

/** Makes a change without saying what has become of the cart. */
export const silently =
  (step: Step): Step =>
  async (c, cart) =>
    (await step(c, cart)) ?? c.body(null, 204);
