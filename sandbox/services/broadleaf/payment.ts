/*
 * Covers the checkout of a cart: listing and choosing ways to pay, using wallet, points and gift
 * cards, and placing the order. Most cart routes get their cart from withCart or change;
 * placeBySubscription finds it from the fields of the request instead. Both ways of ordering, in
 * cash and by subscription, end in place, which calls checkOut and turns its outcome or error into
 * a response. A card typed at the gateway is known by a token, which is looked up, used for one
 * attempt and then forgotten.
 */
import type { Context, Hono } from 'hono';
import type { Cart } from '../../cart/Cart';
import { findCart } from '../../cart/carts';
import { opensCart } from '../../cart/guestCartTokens';
import { lostAnswer } from '../../lostAnswer';
import { balanceOf } from '../../loyalty/ledger';
import { pointWorth } from '../../loyalty/points';
import { banksAt, pagesAt } from '../../pages/address';
import { pageOf } from '../../pages/paymentPages';
import { buyerOf } from '../../payment/buyerOf';
import { promoRecords } from '../../payment/cardOffers';
import { findCardSession, openCardSession } from '../../payment/cardSessions';
import { findCard, saveCard } from '../../payment/cards';
import { checkOut } from '../../payment/checkOut';
import { findTyped, forgetTyped } from '../../payment/gateway';
import { applyGiftCard, removeGiftCard } from '../../payment/giftCards';
import { planRecords, plansFor } from '../../payment/plans';
import { chosenWay, payBy, payFrom, paymentStateOf } from '../../payment/tenders';
import { waysFor } from '../../payment/waysToPay';
import { Refusal } from '../../Refusal';
import type { SandboxEnv } from '../../service';
import { shopperOf } from '../caller';
import { creditAccountOf, walletAccountOf } from './carts/paymentPart';
import { change, missing, silently, withCart } from './carts/withCart';
import { placeAnswer, problemOf } from './orders/placeAnswer';
import { priceContextOf } from './priceContext';
import { refuse } from './refuse';
import { codeOf, wayCalled } from './wayCodes';

const CART = '/api/cart-operations/cart/:cart';
const CHECKOUT = '/api/checkout-operations';

/** Records are sent inside a text field, without the characters that the gateway drops. */
function readContext(text = ''): Record<string, string | undefined> {
  // Missing or garbled text gives an empty record, since JSON.parse throws on empty text as well.
  // Callers read each field as undefined and need no check of their own.
  try {
    return JSON.parse(Buffer.from(text, 'base64url').toString());
  } catch {
    return {};
  }
}

interface OrderRequest {
  token?: string;
  cvv?: string;
  plan?: string;
  isSigned?: boolean;
}

/**
 * Tries to order the cart. An outcome without success and an error that problemOf knows both give
 * a 400 with a record; any other error is thrown on.
 */
function place(c: Context<SandboxEnv>, cart: Cart, request: OrderRequest): Response {
  const { world } = c.var;
  const { language } = priceContextOf(c);
  const pages = pagesAt(c.req.url);
  const back = `${pages}/shop/${cart.country}/${language}/checkout/parseSubcriptionResponse`;
  try {
    const outcome = checkOut(world, cart, { ...request, back, buyer: buyerOf(world, cart, 'broadleaf') });
    // This comes after checkOut has run, so whatever that changed stays changed although the
    // client gets no proper answer.
    if (outcome.kind === 'lost') return lostAnswer();
    // Just the outcome "page" has an attempt to show; for the others the page is empty text.
    const page = outcome.kind === 'page' ? pageOf(banksAt(c.req.url), outcome.attempt, language) : '';
    const answer = placeAnswer({ world, language, url: c.req.url }, cart, outcome, page);
    return c.json(answer, answer.success ? 200 : 400);
  } catch (error) {
    const answer = problemOf(error);
    if (!answer) throw error;
    return c.json(answer, 400);
  }
}

interface OrderFields {
  paymentMode?: string;
  merchant_extra3?: string;
  merchant_extra4?: string;
  token_name?: string;
  save_card?: string;
  card_number?: string;
}

/** Places all orders except those in cash. The fields are in the query, the phone's payment sheet in the body. */
async function placeBySubscription(c: Context<SandboxEnv>) {
  const { world } = c.var;
  const text = await c.req.text();
  // The form is recognised by its content, not by its content type. An empty body is fine with any
  // type, while other text has to be declared as JSON.
  const isForm = text.includes('payment_service=CHECKOUT_COM');
  const isJson = c.req.header('content-type')?.includes('json');
  if (text && !isForm && !isJson) return refuse(c, 415, 'UNSUPPORTED_MEDIA_TYPE');
  const {
    paymentMode,
    merchant_extra3,
    merchant_extra4,
    token_name: typed,
    save_card,
    card_number = '',
  }: OrderFields = isForm ? Object.fromEntries(new URLSearchParams(text)) : c.req.query();
  // The cart, the guest's token, the saved card and the cvv all come out of this one field.
  const context = readContext(merchant_extra3);
  const shopper = shopperOf(c);
  const cart = findCart(world, [context.cartId], shopper?.email);
  // Covers a missing cart too, whose country is undefined. A cart of another country is treated as
  // missing.
  if (cart?.country !== priceContextOf(c).country) return missing(c);
  // A guest's token comes inside the context here, not in the x-guest-token header that the cash
  // order reads.
  if (!cart.owner && !opensCart(world, context.accessToken, cart.guid)) {
    return refuse(c, 401, 'GUEST_TOKEN_INVALID');
  }
  const way = wayCalled(paymentMode ?? 'CREDIT_CARD');
  const currentWay = chosenWay(cart);
  // Cash has its own price, so switching to or from it here is refused.
  if (!cart.order && way && way !== currentWay) {
    if (way === 'cash' || currentWay === 'cash') throw new Refusal('not that way to pay');
    payBy(world, cart, way, { bin: cart.cardBin });
  }
  // A typed card goes before a saved one, so the saved card isn't looked up when there is a token.
  const saved = !typed && findCard(world, shopper?.email ?? '', context.customerPaymentAccountId);
  // The number may be masked, as its end is all that counts: "****1111" fits a saved card with the
  // last digits 1111.
  if (saved && !card_number.endsWith(saved.lastDigits)) throw new Refusal('unknown card');
  const card = findTyped(world, typed);
  const { cardResponse = {} } = findCardSession(world, c.req.query('merchant_reference')) ?? {};
  // The fields that the card session handed out must come back unchanged in the query; one
  // different value refuses the card. Forms are left out, because their fields are in the body.
  if (
    typed &&
    !isForm &&
    !Object.entries(cardResponse).every(([name, value]) => c.req.query(name) === value)
  ) {
    throw new Refusal('unknown card');
  }
  // Saves a typed card if the shopper is signed in, asked for it and doesn't have it yet. This
  // happens before the order is placed, so the card is kept even when the payment fails.
  if (card && shopper && save_card === 'true' && !findCard(world, shopper.email, card.token)) {
    // Takes holder and answer out, so that they aren't saved with the card.
    const { holder: _holder, answer: _answer, ...cardToSave } = card;
    saveCard(world, shopper.email, cardToSave);
  }
  // Empty text as a token also falls back to the saved card, which is why this is || and not ??.
  const answer = place(c, cart, {
    token: typed || context.customerPaymentAccountId,
    cvv: context.cvv,
    plan: readContext(merchant_extra4).planCode,
    isSigned: text.includes('signature'),
  });
  // Runs after a failed payment as well, since place answers known problems instead of throwing.
  // An unknown error skips it.
  forgetTyped(world, typed);
  return answer;
}

/** Requests for paying and ordering a cart. */
export function paymentRoutes(app: Hono<SandboxEnv>): void {
  app.post(
    `${CART}/pricing`,
    change(async (c, cart) => {
      const { binNumber = 0 } = await c.req.json<{ binNumber?: number }>();
      const way = chosenWay(cart);
      const isCard = way === 'card' || way === 'debitCard';
      // A number of 0 clears the card's bin and is accepted for all ways to pay; setting one needs
      // a card.
      if (binNumber && !isCard) throw new Refusal('not that way to pay');
      cart.cardBin = binNumber ? String(binNumber) : '';
      // The cart is changed directly here, so its version has to be counted up by hand.
      cart.version += 1;
    }),
  );
  app.get(
    `${CART}/payment-options`,
    withCart((c, cart) => {
      const account = shopperOf(c);
      const option = (paymentMethodType: string, active: boolean) => ({ paymentMethodType, active });
      // The ways for the cart come first, then the extras. Guests get no store credit or points; a
      // shopper without points still sees them, but inactive.
      return c.json([
        // The list doesn't depend on the chosen collection point, which may take no cash.
        // Instalments of a card's bank are missing here: they are asked for once its number is known.
        ...waysFor({ ...cart, delivery: undefined }, paymentStateOf(c.var.world, cart))
          .filter(({ name }) => name !== 'emi')
          .map(({ name, isOpen }) => option(codeOf(name), isOpen)),
        option('GIFT_CARD', true),
        ...(account
          ? [
              option('STORE_CREDIT', true),
              option('LOYALTY_PAYMENT', balanceOf(c.var.world, account.email, 'points') > 0),
            ]
          : []),
      ]);
    }),
  );

  // Returns a refusal, or nothing when the account was switched on or off, which leaves the answer
  // to withCart.
  const payFromAccount = (c: Context<SandboxEnv>, cart: Cart, isUsed: boolean) => {
    const account = shopperOf(c);
    if (!account) return refuse(c, 401, 'UNAUTHORIZED');
    const number = c.req.param('account');
    if (number && ![walletAccountOf(account), creditAccountOf(account)].includes(number)) {
      return refuse(c, 404, 'ACCOUNT_NOT_FOUND');
    }
    // The route without an account number ends up at the wallet; credit is used just when its
    // account is named.
    payFrom(cart, number === creditAccountOf(account) ? 'credit' : 'wallet', isUsed);
  };
  const credit = withCart(async (c, cart) => {
    const { transactionType } = await c.req.json<{ transactionType?: string }>();
    // "debit" starts paying from the account, and any other type stops it.
    return payFromAccount(c, cart, transactionType === 'debit');
  });
  app.put(`${CART}/store-credit`, credit);
  app.put(`${CART}/store-credit/:account`, credit);
  app.put(
    `${CART}/loyalty-points`,
    withCart(
      silently(async (c, cart) => {
        if (!shopperOf(c)) return refuse(c, 401, 'UNAUTHORIZED');
        const { points = 0 } = await c.req.json<{ points?: number }>();
        // Points are turned into money by the country's rate: at a worth of 0.01, 250 points pay
        // 2.5. Sending 0 points takes them off the cart.
        payFrom(cart, 'points', points > 0, points * pointWorth(cart.country));
      }),
    ),
  );
  app.put(
    `${CART}/giftCard`,
    withCart(async (c, cart) => {
      const { giftCardRequest = {}, transactionType } = await c.req.json<{
        giftCardRequest?: { giftCardNo?: string; pinCode?: string };
        transactionType?: string;
      }>();
      const { giftCardNo = '', pinCode = '' } = giftCardRequest;
      // Taking a gift card off needs its number but not its pin.
      if (transactionType === 'debit') applyGiftCard(c.var.world, cart, giftCardNo, pinCode);
      else removeGiftCard(cart, giftCardNo);
    }),
  );

  // This asks about the shopper, and leaves the cart as it is.
  app.post(`${CHECKOUT}/cart/:cart/tabby-pre-score`, (c) => {
    // Whatever cart is named, the answer depends on this setting alone.
    const isRefused = c.var.world.settingsOf('broadleaf').switches.refuseInstalments === 'on';
    return c.json({ tabby: { pre_score_status: isRefused ? 'REJECTED' : 'APPROVED' } });
  });
  app.get(
    `${CHECKOUT}/cart/:cart/card-token`,
    withCart((c) => {
      const account = shopperOf(c);
      // The session's id goes out as merchant_reference. placeBySubscription finds the session by
      // it and compares the fields that come back.
      const { id, signature } = openCardSession(c.var.world, account?.email);
      const { country, language } = priceContextOf(c);
      const pages = pagesAt(c.req.url);
      // Picks the gateway: the switch decides the address that the card is sent to, the gateway
      // type and whether a public key is included.
      const isSecond = c.var.isOn('secondGateway');
      return c.json({
        acceptUrl: `${pages}/shop/${country}/${language}/checkout/parseSubcriptionResponse`,
        actionUrl: `${pages}/gateway/${isSecond ? 'tokens' : 'token'}`,
        signature,
        status: '18',
        merchant_extra1: 'CRDC',
        access_code: 'sandbox',
        merchant_identifier: 'sandbox',
        merchant_reference: id,
        language,
        service_command: 'TOKENIZATION',
        ...(isSecond ? { gatewayType: 'CHECKOUT_COM', publicKey: id } : { gatewayType: 'PAYFORT' }),
      });
    }),
  );
  app.post(
    `${CHECKOUT}/cart/:cart/cash-order`,
    async (c, next) => {
      // A repeated request for a cart that was already ordered goes straight to place, past change
      // and the check for cash. In all other cases, including a guest without the right token, the
      // next handler decides.
      const cart = findCart(c.var.world, [c.req.param('cart')], shopperOf(c)?.email);
      const isOwn = cart?.owner || opensCart(c.var.world, c.req.header('x-guest-token'), cart?.guid ?? '');
      return cart?.order && isOwn ? place(c, cart, {}) : next();
    },
    change((c, cart) => {
      if (chosenWay(cart) !== 'cash') throw new Refusal('not that way to pay');
      return place(c, cart, {});
    }),
  );
  app.post(`${CHECKOUT}/checkout/parseSubcriptionResponse`, placeBySubscription);
  app.get(`${CHECKOUT}/card-promotions`, (c) =>
    c.json({ promoMessages: promoRecords(priceContextOf(c).language) }),
  );
  app.post(`${CHECKOUT}/installments`, async (c) => {
    const { amount, cardBinNumber } = await c.req.json<{
      amount?: { amount?: number };
      cardBinNumber?: string;
    }>();
    const { country } = priceContextOf(c);
    // Without an amount the plans are looked up for 0. When there are no records, the answer is an
    // empty object instead of null.
    return c.json(planRecords(plansFor(country, cardBinNumber, amount?.amount ?? 0)) ?? {});
  });
}
