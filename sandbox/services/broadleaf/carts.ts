/*
 * Translates requests about carts into calls of the cart functions and answers with the cart's
 * record. Most routes below one cart are wrapped in `withCart`, or in `change` where they alter
 * it, and their steps receive the cart; creation, guest token and transfer look up or open theirs
 * themselves. Some steps return an answer of their own, others return nothing and leave it to the
 * wrapper. Settings of the sandbox's world decide whether creation and merging are refused and
 * which form some answers take.
 */
import type { Hono } from 'hono';
import { cartSetting } from '../../cart/cartSwitches';
import { findCart, findLastUsedCart, newCart, openCart, openGiftCardCart } from '../../cart/carts';
import { add, changeGiftCard, merge, type NewItem, remove, setQuantity, together } from '../../cart/changes';
import { issueCartToken, opensCart } from '../../cart/guestCartTokens';
import { applyVoucher, removeVoucher } from '../../cart/vouchers';
import { find } from '../../catalogue/catalogue';
import { deliveryTerms } from '../../delivery/deliveryTerms';
import { applyCreditVoucher, findCreditVoucher, removeCreditVoucher } from '../../payment/creditVouchers';
import { inSecondForm } from '../../secondForms';
import type { SandboxEnv } from '../../service';
import { stockOf } from '../../stock/stock';
import { shopperOf } from '../caller';
import { needsContext } from './access';
import {
  answer,
  change,
  isStale,
  missing,
  recordOf,
  run,
  type Step,
  silently,
  withCart,
} from './carts/withCart';
import { type PriceContext, priceContextOf } from './priceContext';
import { refuse } from './refuse';

const CARTS = '/api/cart-operations/cart';
const CART = `${CARTS}/:cart`;

const BUSY = {
  en: 'Many gifts are on their way: your order may take a day longer.',
  ar: 'هدايا كثيرة في طريقها، وقد يتأخر طلبك يومًا.',
};

/**
 * For plain reading: it leaves the whole answer to `withCart`.
 */
const unchanged: Step = () => undefined;

/**
 * One item as the client sends it; every field is optional and `wantedOf` fills the gaps. Without
 * a quantity one piece is meant, and an addition without its own quantity takes the item's: 2
 * pieces with one addition ask for 2 of that addition.
 */
interface ItemRequest {
  productId?: string;
  sku?: string;
  quantity?: number;
  itemAttributeChoices?: NewItem['inscription'];
  dependentCartItems?: { sku?: string; quantity?: number; itemChoiceKey?: string }[];
}

/** Refuses an article of another product as unknown. */
const wantedOf = ({
  productId,
  sku = '',
  quantity = 1,
  itemAttributeChoices,
  dependentCartItems,
}: ItemRequest): NewItem => ({
  code: productId !== undefined && find(sku)?.product.id !== productId ? '' : sku,
  quantity,
  isWhole: true,
  inscription: itemAttributeChoices,
  // The service silently drops additions without a matching choice.
  extras: dependentCartItems
    ?.filter(({ itemChoiceKey }) => itemChoiceKey)
    .map((extra) => ({ code: extra.sku ?? '', quantity: extra.quantity ?? quantity })),
});

/**
 * The first item can come with the request that opens the cart, which saves the client a second
 * call.
 */
interface Creation {
  addItemRequest?: ItemRequest;
  priceCartRequest?: PriceContext;
  /** Gift cards have a cart of their own beside the basket. */
  type?: 'GIFT_CARD';
}

/** The cart service: baskets of guests and shoppers. */
export function cartRoutes(app: Hono<SandboxEnv>): void {
  app.post(CARTS, async (c) => {
    const { addItemRequest, priceCartRequest, type } = await c.req.json<Creation>();
    const { world } = c.var;
    if (cartSetting(world, 'cartCreation') === 'is refused') return refuse(c, 400, 'CART_NOT_CREATED');
    const open = type === 'GIFT_CARD' ? openGiftCardCart : newCart;
    // For a guest there is no shopper, so the cart is opened without an e-mail address.
    const cart = open(world, priceContextOf(c, priceCartRequest).country, shopperOf(c)?.email);
    // The item is added before the answer is built, so the 201 already shows it.
    return run(c, cart, () => {
      if (addItemRequest) add(world, cart, wantedOf(addItemRequest));
      return answer(c, cart, priceCartRequest, 201);
    });
  });
  app.get(`${CARTS}/shipping-thresholds`, (c) => {
    const { courier, fleet, point } = deliveryTerms[priceContextOf(c).country];
    // The band with the higher minimum stands first, so a reader that takes the first one reached
    // finds the right price. With a charge of 20 and `freeFrom` 200, goods of 250 reach the first
    // band and cost 0, while goods of 150 reach only the second and cost 20.
    const method = (name: string, { charge, freeFrom }: typeof courier) => ({
      name,
      freeShipOfferAvailable: false,
      bands: [
        { minimum: freeFrom, fixedPricePerGroup: [{ amount: { amount: 0 } }] },
        { minimum: 0, fixedPricePerGroup: [{ amount: { amount: charge } }] },
      ],
    });
    return c.json([
      method('qrt.shipping.standard.name', courier),
      method('qrt.shipping.conceptdeliverystandard.name', fleet),
      method('qrt.shipping.collectionpoint.name', point),
    ]);
  });
  app.get(`${CARTS}/funnel-message`, (c) => {
    // Outside the busy season the answer is an empty object rather than an error.
    const isBusy = c.var.world.settingsOf('broadleaf').switches.busySeason === 'on';
    const message = BUSY[priceContextOf(c).language];
    return c.json(isBusy ? { basketPage: message, shippingPage: message, paymentPage: message } : {});
  });
  app.get(`${CARTS}/live-stock`, (c) => c.json({ isSSEActive: false }));
  /** The shopper's open cart, if any. */
  app.get(`${CARTS}/resolve`, (c) => {
    const shopper = shopperOf(c);
    if (!shopper) return refuse(c, 401, 'UNAUTHORIZED');
    // The search goes by e-mail address, which is why a guest is refused above. A shopper without
    // an open cart gets an empty 204, not a 404.
    const cart = findLastUsedCart(c.var.world, priceContextOf(c).country, shopper.email);
    return cart ? answer(c, cart) : c.body(null, 204);
  });

  // Only an existing cart gets a token; `transfer` later checks the token against the id of the
  // cart that it is to open.
  app.post(`${CART}/guest-token`, needsContext, (c) => {
    const guid = c.req.param('cart');
    return findCart(c.var.world, [guid]) ? c.json(issueCartToken(c.var.world, guid)) : missing(c);
  });
  /** Merges the guest's cart into the shopper's. */
  app.post(`${CART}/transfer`, (c) => {
    const { world } = c.var;
    const shopper = shopperOf(c);
    if (!shopper) return refuse(c, 401, 'UNAUTHORIZED');
    // The order of the checks decides the answer when several apply: sign-in comes before the
    // failing switch, an unknown cart before the refusing one, then the token and last staleness.
    // Nothing is merged until all have passed.
    if (cartSetting(world, 'cartMerge') === 'fails') return c.json({ type: 'SystemError' }, 500);
    const guestCart = findCart(world, [c.req.param('cart')]);
    if (!guestCart) return missing(c);
    if (cartSetting(world, 'cartMerge') === 'is refused') return refuse(c, 409, 'CART_NOT_TRANSFERRED');
    if (!opensCart(world, c.req.header('x-guest-token'), guestCart.guid)) {
      return refuse(c, 401, 'GUEST_TOKEN_INVALID');
    }
    if (isStale(c, guestCart)) return refuse(c, 409, 'STALE_CART_ERROR');
    // The country comes from the guest's cart and not from the request, so both carts belong to
    // the same one. The answer then shows the shopper's cart, whose id the client has to use from
    // here on.
    const shopperCart = openCart(world, guestCart.country, shopper.email);
    merge(world, guestCart, shopperCart);
    return answer(c, shopperCart);
  });

  // Has to stay below the GET routes with fixed names, such as `resolve`: Hono runs handlers in
  // the order of registration, and `:cart` would match those names too.
  app.get(CART, withCart(unchanged));
  app.post(
    `${CART}/items`,
    change(async (c, cart) => {
      add(c.var.world, cart, wantedOf(await c.req.json<ItemRequest>()));
    }),
  );
  app.post(
    `${CART}/items/bulk`,
    change(async (c, cart) => {
      // The body is read before `together`, because the function given to it isn't async. The
      // items are added in the order of the list.
      const requests = await c.req.json<ItemRequest[]>();
      together(cart, () => {
        for (const request of requests) add(c.var.world, cart, wantedOf(request));
      });
      return c.json({ cart: recordOf(c, cart) });
    }),
  );
  app.post(
    `${CART}/items/bulk-remove`,
    change(silently(async (c, cart) => remove(cart, await c.req.json<string[]>()))),
  );
  app.patch(
    `${CART}/items/:item`,
    change(
      silently(async (c, cart) => {
        // The defaults of `wantedOf` hold here too, so a patch for a basket must send the
        // quantity: left out, it becomes 1.
        const { code, quantity, inscription, extras } = wantedOf(await c.req.json<ItemRequest>());
        const item = c.req.param('item') ?? '';
        // For gift cards the article and the inscription can change and a quantity is ignored; in
        // a basket it is the quantity and the additions.
        if (cart.isForGiftCards) changeGiftCard(c.var.world, cart, item, { code, inscription });
        else setQuantity(c.var.world, cart, item, quantity, extras);
      }),
    ),
  );
  app.delete(`${CART}/items/:item`, change(silently((c, cart) => remove(cart, [c.req.param('item') ?? '']))));

  app.post(
    `${CART}/offer-codes/:code`,
    change((c, cart) => {
      const code = c.req.param('code') ?? '';
      // One address serves two kinds of code. Credit vouchers are looked up first, so a code known
      // as one doesn't reach `applyVoucher`. The DELETE route asks in the same order, so that a
      // code is taken off by the same kind of voucher that put it on.
      const creditVoucher = findCreditVoucher(c.var.world, code);
      if (creditVoucher) applyCreditVoucher(cart, creditVoucher);
      else applyVoucher(c.var.world, cart, code);
    }),
  );
  app.delete(
    `${CART}/offer-codes/:code`,
    change((c, cart) => {
      const code = c.req.param('code') ?? '';
      const creditVoucher = findCreditVoucher(c.var.world, code);
      if (creditVoucher) removeCreditVoucher(cart, creditVoucher);
      else removeVoucher(cart, code);
    }),
  );
  app.get(
    `${CART}/international-shippable`,
    withCart((c, cart) => {
      // An article that the catalogue doesn't know counts as not deliverable abroad.
      const isFromAbroad = (sku: string) => find(sku)?.product.delivery.international ?? false;
      // The second form lists only the articles that can go abroad; the other sends the whole
      // record with a true or false on each item.
      if (inSecondForm(c.var.world)) {
        return c.json({ products: cart.lines.map(({ sku }) => sku).filter(isFromAbroad) });
      }
      const record = recordOf(c, cart);
      const cartItems = record.cartItems.map(({ internalAttributes, ...item }) => ({
        ...item,
        internalAttributes: { ...internalAttributes, isInternationalShippable: isFromAbroad(item.sku) },
      }));
      return c.json({ ...record, cartItems });
    }),
  );
  app.get(
    `${CART}/shipping-details`,
    withCart((c, cart) => {
      // A line is short only when it asks for more than there is: with a stock of 2, a quantity of
      // 2 passes and 3 doesn't.
      const short = cart.lines.filter(({ sku, quantity }) => stockOf(c.var.world, sku) < quantity);
      const problem = { statusCode: 'product.outofstock.error.msg', params: short.map(({ sku }) => sku) };
      // The problem comes with status 200 and without the cart, so a client has to look for
      // `cartValidationResponse` and can't go by the status.
      if (short.length > 0) return c.json({ cartValidationResponse: { globalErrors: [problem] } });
      return c.json({ cart: recordOf(c, cart) });
    }),
  );
}
