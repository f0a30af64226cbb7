/*
 * Carries a cart through payment: choosing a way to pay, adding wallet, points, gift cards or a
 * donation, and placing the order. The choices are kept on the cart, and most routes change it
 * first and then build their answer from the changed cart. placeOrder hands the cart to checkOut
 * and passes the outcome to placeAnswer. Refusals that have a cart problem code are answered as
 * such there, and others are thrown on.
 */
import type { Context, Hono } from 'hono';
import type { Cart } from '../../cart/Cart';
import { findAnyCart, findCart, openCarts } from '../../cart/carts';
import type { Text } from '../../catalogue/types';
import { isFromAbroad } from '../../delivery/deliverySwitches';
import { lostAnswer } from '../../lostAnswer';
import { pointWorth } from '../../loyalty/points';
import { banksAt, pagesAt } from '../../pages/address';
import { pageOf } from '../../pages/paymentPages';
import { buyerOf } from '../../payment/buyerOf';
import { promoRecords } from '../../payment/cardOffers';
import { openCardSession } from '../../payment/cardSessions';
import { findCard } from '../../payment/cards';
import { cashFees } from '../../payment/cashFee';
import { charity, donationsIn } from '../../payment/charities';
import { checkOut } from '../../payment/checkOut';
import { findTyped } from '../../payment/gateway';
import { applyGiftCard, removeGiftCard } from '../../payment/giftCards';
import { isOutside } from '../../payment/payments';
import { emiBanks, planRecords, plansFor } from '../../payment/plans';
import { chosenWay, payBy, payFrom, paymentStateOf } from '../../payment/tenders';
import { isBarredFromCash, waysFor } from '../../payment/waysToPay';
import { Refusal } from '../../Refusal';
import { inSecondForm } from '../../secondForms';
import type { SandboxEnv } from '../../service';
import { shopperOf } from '../caller';
import { needsToken } from './access';
import { countryOf, formOf, languageOf } from './calls';
import { CART, placeOf, repricedRecord, withCart } from './carts';
import { cartNow } from './carts/cartNow';
import { collectionPointOf, priceIn } from './carts/cartRecord';
import { preselect } from './carts/preselect';
import { placeAnswer, problemOf } from './orders/placeAnswer';
import { refuse } from './refuse';
import { USER } from './users';
import { cardRecords } from './usersMoney';
import { codeOf, wayCalled } from './wayCodes';

/** Banks with their plans, and those for the card that pays. */
function instalments({ var: { world } }: Context<SandboxEnv>, cart: Cart) {
  // Plans are offered for the amount still to be paid, not for the cart's full price. Where
  // planRecords gives nothing, an empty object is sent.
  const { left } = paymentStateOf(world, cart);
  return {
    emiBankDetails: { emiPartnerBankList: emiBanks(cart.country, left) },
    installmentDetails: planRecords(plansFor(cart.country, cart.cardBin, left)) ?? {},
  };
}

/** Data of the payment step. */
export function billingRecord(c: Context<SandboxEnv>, cart: Cart) {
  const { world } = c.var;
  // Runs before the payment state and the chosen way are read, so that the figures below include
  // whatever it sets on the cart.
  preselect(world, cart);
  const account = shopperOf(c);
  const { priced, left } = paymentStateOf(world, cart);
  const money = priceIn(cart.country);
  const way = chosenWay(cart);
  const cards = account ? cardRecords(c) : [];
  // Taken out of the cart because its place depends on the form: beside the cart in the second,
  // inside it in the first.
  const { installmentEligibleData, ...whole } = cartNow(c, cart);
  // With nothing left to pay, the mode is ZERO_COST and the list of modes is left out. A cart
  // barred from cash gets a cash limit of 0, whatever upTo says.
  return {
    ...(inSecondForm(world)
      ? { cart: whole, installmentEligibleData }
      : { cart: { ...whole, installmentEligibleData } }),
    selectedPayMode: left > 0 ? codeOf(way) : 'ZERO_COST',
    availablePaymentModes:
      left > 0
        ? waysFor(cart, { priced, left }).map(({ name, isOpen, from, upTo }) => ({
            code: codeOf(name),
            enabled: isOpen,
            lowerThreshold: from,
            threshold: name === 'cash' && isBarredFromCash(cart, priced) ? 0 : upTo,
          }))
        : undefined,
    cardPromos: promoRecords(languageOf(c)),
    installmentData: instalments(c, cart),
    codCost: money(cashFees[cart.country]).formattedValue,
    creditCardPaymentInfos: cards,
    isWalletRedeemEligible: account?.wallet.state === 'active',
    isClickCollect: cart.mode !== 'home',
    collectionPoint: collectionPointOf(cart, placeOf(c)),
    isCrossBorderTransaction: isFromAbroad(world, cart),
  };
}

/** The cart as calls answer it that were asked for less than everything: lines without prices and places. */
function briefCart(c: Context<SandboxEnv>, cart: Cart) {
  // The delivery fields are unpacked only to keep them out of record. With fields=FULL the cart is
  // read again and sent whole.
  const { deliveryAddress, deliveryEstimateData, ...record } = cartNow(c, cart);
  const entries = record.entries.map(({ entryNumber, quantity, product: { code } }) => ({
    entryNumber,
    quantity,
    product: { code },
  }));
  return c.req.query('fields') === 'FULL' ? cartNow(c, cart) : { ...record, entries };
}

/** Finds a saved or just typed card. */
function cardCalled(c: Context<SandboxEnv>, token = '') {
  // No token is not an error here, so callers decide: paymode goes on without a card,
  // postBillingSavedCard refuses. A token that matches nothing is refused at once.
  if (!token) return undefined;
  const { world } = c.var;
  // Saved cards come first, then those typed at the gateway. A guest has no email, so the saved
  // lookup gets an empty one.
  const card = findCard(world, shopperOf(c)?.email ?? '', token) ?? findTyped(world, token);
  if (!card) throw new Refusal('unknown card');
  return card;
}

/**
 * The body as the client sends it, unchecked at run time. Either guid or cartId can name the cart.
 */
interface PlaceOrderRequest {
  cartId?: string;
  guid?: string;
  paymentMode?: string;
  cvv?: string;
  applePayPaymentInfo?: unknown;
  qrtInstallmentInfoData?: { planCode?: string };
}

async function placeOrder(c: Context<SandboxEnv>) {
  const { world } = c.var;
  const request = await c.req.json<PlaceOrderRequest>();
  const cart = findCart(world, [request.guid, request.cartId], shopperOf(c)?.email);
  // A cart that was not found has no country, so this one test covers both a missing cart and one
  // of another country.
  if (cart?.country !== countryOf(c)) {
    return refuse(c, 400, 'CartError', 'cart.notFound', { reason: 'notFound' });
  }
  // The way named in the request must be the one chosen on the cart, or the shopper could pay
  // differently from what was priced. A cart that already has an order skips this, so a repeated
  // request still reaches checkOut. ZERO_COST is let through because it stands for nothing left to
  // pay, not for a way.
  if (
    !cart.order &&
    request.paymentMode !== 'ZERO_COST' &&
    wayCalled(request.paymentMode) !== chosenWay(cart)
  ) {
    throw new Refusal('not that way to pay');
  }
  const pages = pagesAt(c.req.url);
  // Where the payment page sends the shopper back to, in the cart's country and the language of
  // the request.
  const back = `${pages}/shop/${cart.country}/${languageOf(c)}/payments/parseSubcriptionResponse`;
  try {
    // A plan in the request wins over the one that postBillingSavedCard kept on the tender. The
    // card's token comes from the cart, not from the request.
    const outcome = checkOut(world, cart, {
      buyer: buyerOf(world, cart, 'hybris'),
      token: cart.tenders.find(({ card }) => card)?.card,
      cvv: request.cvv,
      plan: request.qrtInstallmentInfoData?.planCode ?? cart.tenders.find(isOutside)?.plan,
      isSigned: Boolean(request.applePayPaymentInfo),
      back,
    });
    // Has to be handled before placeAnswer, whose type excludes this outcome.
    if (outcome.kind === 'lost') return lostAnswer();
    // Only the page outcome has an attempt to build an address from; the others pass an empty
    // string that placeAnswer does not read.
    const page = outcome.kind === 'page' ? pageOf(banksAt(c.req.url), outcome.attempt, languageOf(c)) : '';
    return c.json(placeAnswer({ world, language: languageOf(c), url: c.req.url }, cart, outcome, page));
  } catch (error) {
    const answer = problemOf(error);
    // Errors without a code for the cart are thrown on, so they are not mistaken for an ordinary
    // checkout problem.
    if (!answer) throw error;
    return c.json(answer);
  }
}

const NOT_THAT_WAY: Text = {
  en: 'This order cannot be paid that way.',
  ar: 'لا يمكن دفع هذا الطلب بهذه الطريقة.',
};

/** Requests for paying and ordering a cart. */
export function paymentRoutes(app: Hono<SandboxEnv>): void {
  // Wraps routes that answer with the whole payment step. The change is awaited because it may
  // read the request body first; if it throws, no record is built.
  const answer = (change: (c: Context<SandboxEnv>, cart: Cart) => unknown) =>
    withCart(async (c, cart) => {
      await change(c, cart);
      return c.json(billingRecord(c, cart));
    });

  app.post(
    `${CART}/paymode`,
    withCart((c, cart) => {
      const { payMode, cardBinNumber, paymentInfoId } = c.req.query();
      const way = wayCalled(payMode);
      // Stands outside the try, so an unknown card is thrown on, while a way that does not suit
      // the cart gives the FAILED answer below.
      const card = cardCalled(c, paymentInfoId);
      try {
        if (!way) throw new Refusal('not that way to pay');
        // The first digits of a known card go before those in the query, which count only while no
        // card was found.
        payBy(c.var.world, cart, way, { token: card?.token, bin: card?.bin ?? cardBinNumber });
      } catch (error) {
        if (!(error instanceof Refusal)) throw error;
        return c.json({ status: 'FAILED', message: NOT_THAT_WAY[languageOf(c)] });
      }
      return c.json({ status: 'SUCCESS', cart: briefCart(c, cart), installmentData: instalments(c, cart) });
    }),
  );
  app.post(
    `${CART}/postBillingSavedCard`,
    answer(async (c, cart) => {
      const { paymentInfoId, cvvNumber, planCode } = await formOf(c);
      const card = cardCalled(c, paymentInfoId);
      if (!card) throw new Refusal('unknown card');
      // Amex codes have 4 digits, others 3. Only the length is tested, and a missing code fails
      // too, as undefined equals neither.
      if (cvvNumber?.length !== (card.network === 'amex' ? 4 : 3)) throw new Refusal('no security code');
      payBy(c.var.world, cart, chosenWay(cart), card);
      // Looked up after payBy, so that the plan lands on the tender as it is now. Without a
      // planCode, any earlier plan is cleared.
      const tender = cart.tenders.find(isOutside);
      if (tender) tender.plan = planCode;
    }),
  );
  app.post(
    `${CART}/selectWallet`,
    answer(async (c, cart) => {
      // A guest has no wallet, so the state is undefined and the request is refused as well.
      if (shopperOf(c)?.wallet.state !== 'active') throw new Refusal('not enough');
      // Form values are text, so only the exact word true switches the wallet on; anything else
      // switches it off.
      payFrom(cart, 'wallet', (await formOf(c)).isSelected === 'true');
    }),
  );
  app.post(
    `${CART}/giftcards`,
    withCart(async (c, cart) => {
      const { cardNumber = '', pin = '' } = await c.req.json<Record<string, string>>();
      applyGiftCard(c.var.world, cart, cardNumber, pin);
      return c.json(repricedRecord(c, cart));
    }),
  );
  app.delete(
    `${CART}/giftcards`,
    withCart(async (c, cart) => {
      const { giftCardPId = '' } = await c.req.json<{ giftCardPId?: string }>();
      removeGiftCard(cart, giftCardPId);
      return c.json(repricedRecord(c, cart));
    }),
  );
  /** Prices the cart for a card that is being typed. */
  app.get(
    `${CART}/cardbinpromotion`,
    withCart((c, cart) => {
      const way = chosenWay(cart);
      // The way is needed to price the cart by the card's first digits. Debit card is kept if
      // chosen; any other choice is priced as card.
      payBy(c.var.world, cart, way === 'debitCard' ? way : 'card', { bin: c.req.query('cardBinNumber') });
      return c.json({ cart: briefCart(c, cart), installmentData: instalments(c, cart) });
    }),
  );
  app.get(
    `${CART}/cardgateway`,
    withCart((c, cart) => {
      const account = shopperOf(c);
      // The session is tied to the shopper's email, if there is one, and to the cart's guid. Its
      // id and signature go to the gateway page with the form fields below.
      const { id, signature } = openCardSession(c.var.world, account?.email, cart.guid);
      const pages = pagesAt(c.req.url);
      return c.json({
        redirect: `${pages}/gateway/card`,
        acceptUrl: `${pages}/shop/${countryOf(c)}/${languageOf(c)}/payments/add-payment`,
        shaSign: signature,
        merchantParam1: id,
        merchantParam2: '',
        merchantParam3: '',
        customerId: account?.id ?? '',
        customerEmail: account?.email ?? '',
        customerPhoneNo: account?.mobile.number ?? '',
      });
    }),
  );

  app.post(`${USER}/loyalty/redeemPoints`, needsToken, async (c) => {
    const { points = '0', cartId } = await formOf(c);
    const cart = findAnyCart(c.var.world, [cartId], shopperOf(c)?.email);
    // A cart that already became an order can no longer take points, and is answered as if it were
    // not there.
    if (!cart || cart.order) return refuse(c, 400, 'CartError', 'cart.notFound', { reason: 'notFound' });
    const worth = Number(points) * pointWorth(cart.country);
    // Sending 0 points, or none, takes them off again. Otherwise their worth is used: 200 points
    // at 0.05 each would pay 10.
    payFrom(cart, 'points', Number(points) > 0, worth);
    return c.json(repricedRecord(c, cart));
  });

  app.get(`${USER}/charitydonation`, needsToken, (c) => {
    const language = languageOf(c);
    return c.json({
      pk: charity.pk,
      name: charity.name[language],
      headLine: charity.headLine[language],
      logo: new URL('/svc/images/offer-partners/Open%20Books', c.req.url).href,
      descriptionLink: `${pagesAt(c.req.url)}/shop/${countryOf(c)}/${language}/open-books`,
      prices: donationsIn(countryOf(c)).map(priceIn(countryOf(c))),
    });
  });
  app.post(`${USER}/charitydonation`, needsToken, async (c) => {
    const {
      partnerPk,
      price = 0,
      isSelected,
      cartId,
    } = await c.req.json<{
      partnerPk?: string;
      price?: number;
      isSelected?: boolean;
      cartId?: string;
    }>();
    // Here a guest's cart is named by its code too.
    const isMeant = ({ code, owner }: Cart) => code === cartId && owner === shopperOf(c)?.email;
    // The owner must match as well as the code, so knowing a code does not open another shopper's
    // cart. For a guest both sides have to be undefined.
    const cart = openCarts(c.var.world).find(isMeant);
    if (!cart) return refuse(c, 400, 'CartError', 'cart.notFound', { reason: 'notFound' });
    // The amount has to be one offered in the cart's own country. This matters only when a
    // donation is selected; removing one works with any price or partner.
    const isOffered = partnerPk === charity.pk && donationsIn(cart.country).includes(price);
    if (isSelected && !isOffered) return refuse(c, 400, 'ValidationError', 'donation.unknown');
    cart.donation = isSelected ? price : 0;
    // The donation is written straight to the cart, so the version is raised by hand here. It goes
    // up even if the amount stays the same.
    cart.version += 1;
    return c.json({ cart: repricedRecord(c, cart) });
  });

  // Works on the cart named in the body and not in the path, so placeOrder finds it itself instead
  // of going through withCart.
  app.post(`${USER}/orders`, needsToken, placeOrder);
}
