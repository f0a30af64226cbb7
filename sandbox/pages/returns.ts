import type { Context, Hono } from 'hono';
import { html, raw } from 'hono/html';
import { findAnyCart } from '../cart/carts';
import type { Language } from '../catalogue/types';
import { findOrder } from '../orders/orders';
import { findAttempt } from '../payment/attempts';
import { findCardSession } from '../payment/cardSessions';
import { findCard, saveCard } from '../payment/cards';
import { findTyped, type TypedCard } from '../payment/gateway';
import { chosenWay, payBy } from '../payment/tenders';
import { findAccount } from '../people/accounts';
import { inSecondForm } from '../secondForms';
import type { SandboxEnv } from '../service';
import { cardRecord } from '../services/broadleaf/customersWallet';
import { attemptAnswer as broadleafAnswer } from '../services/broadleaf/orders/placeAnswer';
import { attemptAnswer as hybrisAnswer } from '../services/hybris/orders/placeAnswer';
import { servicesAt } from './address';

type Fields = Partial<Record<string, string>>;

/** Shows an outcome on a page, where the app reads it. In a browser it can't, so the page also posts it as a message. */
const page = (c: Context<SandboxEnv>, outcome: unknown) => {
  const body = String(outcome);
  return c.html(
    html`<!doctype html><html><head><meta charset="utf-8"></head><body>${raw(body)}
      <script>if (parent !== window) parent.postMessage(${raw(JSON.stringify(body))}, '*')</script></body></html>`,
  );
};

const show = (c: Context<SandboxEnv>, answer: unknown) => page(c, html`<pre>${JSON.stringify(answer)}</pre>`);

/** One element for each field, repeated for lists. */
const elements = (fields: object): string =>
  Object.entries(fields)
    .flatMap(([name, value]) => [value ?? []].flat().map((one) => [name, one]))
    .map(([name, value]) => {
      const content = typeof value === 'object' ? elements(value) : html`${String(value)}`;
      return `<${name}>${content}</${name}>`;
    })
    .join('');

/** Some phones see the commerce back end's outcome as elements. */
const showHybris = (c: Context<SandboxEnv>, answer: object) =>
  inSecondForm(c.var.world)
    ? page(c, `<div><qRTCheckout>${elements(answer)}</qRTCheckout></div>`)
    : show(c, answer);

const expiryOf = ({ expires }: TypedCard) => ({
  month: String(expires.getMonth() + 1).padStart(2, '0'),
  year: String(expires.getFullYear()),
});

/** The card that came back from the gateway. It is kept for the next order when the shopper wants that. */
async function typedCard(c: Context<SandboxEnv>, isKept: (fields: Fields) => boolean) {
  const fields = (await c.req.parseBody()) as Fields;
  const session = findCardSession(c.var.world, fields.session);
  const card = session && findTyped(c.var.world, fields.token);
  if (card && session.owner && isKept(fields)) {
    const { holder: _holder, answer: _answer, ...cardToSave } = card;
    saveCard(c.var.world, session.owner, cardToSave);
  }
  return { fields, card, session, cart: findAnyCart(c.var.world, [session?.cart], session?.owner) };
}

const context = (text = ''): Fields => {
  try {
    return JSON.parse(Buffer.from(text, 'base64url').toString());
  } catch {
    return {};
  }
};

const INVALID = 'checkout.card.invalid.details.error';

/** The pages to which gateways and banks send a shopper back. */
export function returnRoutes(app: Hono<SandboxEnv>): void {
  const root = '/:country{[a-z]{2}}/:language{en|ar}';

  const attemptAt = (c: Context<SandboxEnv>) => {
    const { world } = c.var;
    const attempt = findAttempt(world, c.req.query('attempt'));
    const cart = attempt && findAnyCart(world, [attempt.cart], attempt.owner);
    const place = { world, language: c.req.param('language') as Language, url: servicesAt(c.req.url) };
    const order = findOrder(world, cart?.order);
    const isUnpaid = order === attempt?.order && attempt?.state !== 'approved';
    return cart && ([place, cart, attempt, isUnpaid ? undefined : order] as const);
  };

  app.post(`${root}/payments/add-payment`, async (c) => {
    const { card, cart } = await typedCard(c, ({ merchant_param4 }) => merchant_param4 === 'true');
    if (!card) return showHybris(c, { cartValidationResponse: { globalErrors: [{ statusCode: INVALID }] } });
    if (cart && chosenWay(cart) === 'emi') payBy(c.var.world, cart, 'emi', card);
    const { year, month } = expiryOf(card);
    return showHybris(c, {
      cart: {
        paymentInfo: {
          id: card.token,
          accountHolderName: card.holder,
          cardNumber: `${card.bin}******${card.lastDigits}`,
          cardBinNumber: card.bin,
          cardType: { code: card.network },
          expiryMonth: month,
          expiryYear: year,
        },
      },
      cartValidationResponse: { globalErrors: [], cartEntryErrors: [] },
    });
  });
  app.get(`${root}/payments/parseSubcriptionResponse`, (c) => {
    const attempt = attemptAt(c);
    return attempt ? showHybris(c, hybrisAnswer(...attempt)) : c.notFound();
  });

  app.post(`${root}/checkout/parseSubcriptionResponse`, async (c) => {
    const { fields, card, session } = await typedCard(
      c,
      ({ merchant_extra3 }) => String(context(merchant_extra3).saveForFuture) === 'true',
    );
    const { session: _session, token: _token, ...cardFields } = fields;
    if (!card || !session)
      return show(c, {
        ...cardFields,
        response_code: '18063',
        response_message: 'Invalid card',
        status: '00',
      });
    const savedCard = inSecondForm(c.var.world) && findCard(c.var.world, session.owner ?? '', card.token);
    if (savedCard) return show(c, cardRecord(savedCard, findAccount(c.var.world, session.owner!)!));
    session.cardResponse = {
      ...cardFields,
      response_code: '18000',
      response_message: 'Success',
      status: '18',
      token_name: card.token,
      card_number: `${card.bin}******${card.lastDigits}`,
      card_bin: card.bin,
    };
    return show(c, session.cardResponse);
  });
  app.get(`${root}/checkout/parseSubcriptionResponse`, (c) => {
    const attempt = attemptAt(c);
    return attempt ? show(c, broadleafAnswer(...attempt)) : c.notFound();
  });
}
