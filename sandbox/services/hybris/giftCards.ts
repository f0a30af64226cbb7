/*
 * Answers the calls about e-gift cards: showing a design with its amounts, opening a cart for
 * them, and reading or changing that cart. The product routes go through aboutCard, which looks
 * the code up and refuses other articles. The routes on an existing cart go through withGiftCards,
 * which refuses an ordinary cart. Entries are addressed by their position in the cart, which
 * cartDetails hands out and lineAt turns back into a line id.
 */
import type { Context, Hono } from 'hono';
import type { Cart, Inscription } from '../../cart/Cart';
import { openGiftCardCart } from '../../cart/carts';
import { add, changeGiftCard, MOST_GIFT_CARDS, remove } from '../../cart/changes';
import { type Found, find, hybrisCode } from '../../catalogue/catalogue';
import { cashbackOfCart } from '../../loyalty/cashback';
import { pricedFor } from '../../payment/tenders';
import type { SandboxEnv } from '../../service';
import { shopperOf } from '../caller';
import { needsToken } from './access';
import { countryOf, type Form, formOf } from './calls';
import { CART, withCart } from './carts';
import { priceIn } from './carts/cartRecord';
import { placeOf } from './products';
import { promotionsOf, staticPart } from './productsRecord';
import { refuse } from './refuse';
import { USER } from './users';

const CARD = '/:version{v3}/:site/:language/giftcard/:product';

/** The amounts that a design comes in. */
function denominationsOf(c: Context<SandboxEnv>, { product, colour }: Found) {
  const money = priceIn(countryOf(c));
  // A sku's own prices go before the product's, which serve the skus without any.
  return colour.skus.map((sku) => ({
    denomination: money((sku.prices ?? product.prices)[countryOf(c)].now),
    productCode: hybrisCode(product, sku.sku),
  }));
}

/** A gift card. Its variants are the designs, each with a picture of the whole card. */
function cardRecord(c: Context<SandboxEnv>, card: Found) {
  const { product, colour } = card;
  const place = placeOf(c);
  // The first media entry stands for a design, so each design needs at least one.
  const pictureOf = ({ media }: Found['colour']) => place.address(media[0].picture, 900, 1215);
  // isSelected compares objects, not ids, so colour must be the very object that product.colours
  // holds. staticPart comes first, so the fields below win over equal names in it.
  return {
    ...staticPart(product, colour, place),
    variants: product.colours.map((design) => ({
      code: hybrisCode(product, design.id),
      color: design.name[place.language],
      colorImageUrl: pictureOf(design),
      isSelected: design === colour,
    })),
    potentialPromotions: promotionsOf(product, place),
    egiftCardSkinCode: hybrisCode(product, colour.id),
    EGiftCardDenominations: denominationsOf(c, card),
  };
}

/**
 * Wraps an answer in the product lookup. An unknown code and an article that is no e-gift card get
 * the same refusal.
 */
const aboutCard = (answer: (c: Context<SandboxEnv>, card: Found) => object) => (c: Context<SandboxEnv>) => {
  const card = find(c.req.param('product') ?? '');
  return card?.product.item === 'egiftcard'
    ? c.json(answer(c, card))
    : refuse(c, 400, 'UnknownIdentifierError', 'There is no such gift card');
};

function cartDetails(c: Context<SandboxEnv>, cart: Cart) {
  const priced = pricedFor(c.var.world, cart);
  const { lines, goods, total } = priced;
  const money = priceIn(cart.country);
  // cartEntryNumber counts from 0 over the priced lines, while lineAt indexes cart.lines, so both
  // must keep the same order.
  return {
    giftCardEntries: lines.map(({ line, article, price }, cartEntryNumber) => {
      // A line without an inscription still gets a message, the empty string; the two recipient
      // fields are then undefined and drop out of the JSON.
      const { Full_Name: recipientName, Email: recipientEmail, Note: message = '' } = line.inscription ?? {};
      return {
        recipientName,
        recipientEmail,
        message,
        basePrice: money(price),
        skinCode: hybrisCode(article.product, article.colour.id),
        cartEntryNumber,
      };
    }),
    subTotal: money(goods),
    totalPrice: money(total),
    giftCardCartEntryLimit: MOST_GIFT_CARDS,
    totalCashback: cashbackOfCart(priced, cart.country),
    isOvantiPay: shopperOf(c)?.wallet.state === 'active',
  };
}

const inscriptionOf = ({ recipientName, recipientEmail, message }: Form): Inscription => ({
  Full_Name: recipientName,
  Email: recipientEmail,
  Note: message,
});

/**
 * Entry "1" gives the id of the second line. A number past the end, or a text that is no number,
 * gives an empty id, and what to do about that is left to the function that receives it.
 */
const lineAt = (cart: Cart, entry = ''): string => cart.lines[Number(entry)]?.id ?? '';

/** E-gift cards are bought in a cart of their own. */
export function giftCardRoutes(app: Hono<SandboxEnv>): void {
  app.get(CARD, aboutCard(cardRecord));
  app.get(
    `${CARD}/denominations`,
    aboutCard((c, card) => ({ denominations: denominationsOf(c, card) })),
  );
  app.get(`${USER}/initGiftCardCart`, needsToken, (c) => {
    const { owner, code, guid } = openGiftCardCart(c.var.world, countryOf(c), shopperOf(c)?.email);
    // A cart with an owner is known by its code, a guest's cart by its guid.
    return c.json({ cartId: owner ? code : guid });
  });

  // The check sits inside withCart because it needs the cart found there. The wrong kind of cart
  // is reported as not found.
  const withGiftCards = (answer: (c: Context<SandboxEnv>, cart: Cart) => Response | Promise<Response>) =>
    withCart((c, cart) =>
      cart.isForGiftCards
        ? answer(c, cart)
        : refuse(c, 400, 'CartError', 'cart.notFound', { reason: 'notFound' }),
    );
  app.get(
    `${CART}/giftCardCartDetails`,
    withGiftCards((c, cart) => c.json(cartDetails(c, cart))),
  );
  app.post(
    `${CART}/addGiftCard`,
    withGiftCards(async (c, cart) => {
      const request = await c.req.json<Form>();
      // One call adds one card, whatever quantity the request may name.
      add(c.var.world, cart, {
        code: request.productCode ?? '',
        quantity: 1,
        inscription: inscriptionOf(request),
      });
      return c.json({});
    }),
  );
  app.patch(
    `${CART}/giftCardEntries/:entry`,
    withGiftCards(async (c, cart) => {
      const request = await formOf(c);
      const id = lineAt(cart, c.req.param('entry'));
      changeGiftCard(c.var.world, cart, id, {
        code: request.productCode ?? '',
        inscription: inscriptionOf(request),
      });
      return c.json({});
    }),
  );
  app.delete(
    `${CART}/giftCardEntries/:entry`,
    withGiftCards((c, cart) => {
      remove(cart, [lineAt(cart, c.req.param('entry'))]);
      return c.json({});
    }),
  );
}
