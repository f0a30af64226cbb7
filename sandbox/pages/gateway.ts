import type { Context } from 'hono';
import { cors } from 'hono/cors';
import { html } from 'hono/html';
import { findCardSession } from '../payment/cardSessions';
import { tokenise } from '../payment/gateway';
import { choice, page, type SandboxEnv } from '../service';
import { worldOfPayment } from '../world';
import { payPage } from './payPage';

interface SentCard {
  number?: string;
  name?: string;
  expiry_month?: number;
  expiry_year?: number;
  cvv?: string;
}

type Fields = Partial<Record<string, string>>;

const sendOn = (c: Context<SandboxEnv>, address: string, fields: Fields) =>
  c.html(
    payPage(
      { title: 'Card gateway', brand: 'Secure payment', colour: '#30343f' },
      html`Your card is being checked…
        <form name="back" method="post" action="${address}">
          ${Object.entries(fields).map(([name, value]) => html`<input type="hidden" name="${name}" value="${value}" />`)}
        </form>`,
      '<script>document.back.submit()</script>',
    ),
  );

/** Takes cards straight from the phone, keeps them, and gives the shop a token for each. */
export const gateway = page(
  'gateway',
  'Card gateway',
  [choice('answer', 'It', 'answers', 'never answers', 'says nothing')],
  (app) => {
    const take =
      (read: (fields: Fields) => { session?: string; signature?: string; back?: string; card: Fields }) =>
      async (c: Context<SandboxEnv>) => {
        if (c.var.setting('answer') === 'never answers') return c.html('<title>Please wait</title>');
        const fields = (await c.req.parseBody()) as Fields;
        const { session, signature, back = '', card } = read(fields);
        if (!findCardSession(c.var.world, session, signature ?? '')) return c.text('Wrong signature', 403);
        const { number = '', holder = '', expiry = '', cvv } = card;
        const typedCard = tokenise(c.var.world, { number: number.replace(/\D/g, ''), holder, expiry, cvv });
        if (c.var.setting('answer') === 'says nothing') return sendOn(c, back, { session });
        // The card's number and security code aren't passed on.
        const { card_number: _n, customer_card_no: _no, card_security_code: _code, ...otherFields } = fields;
        return sendOn(c, back, { ...otherFields, session, token: typedCard?.token ?? '' });
      };

    // Phones ask for a token here themselves, without a page.
    app.use('/tokens', cors());
    app.post('/tokens', async (c) => {
      const world = worldOfPayment(c.req.header('authorization'));
      if (!world) return c.json({ error: 'Unknown key' }, 401);
      const card = await c.req.json<SentCard>();
      const two = (part = 0) => String(part % 100).padStart(2, '0');
      const typedCard = tokenise(world, {
        number: card.number ?? '',
        holder: card.name ?? '',
        expiry: two(card.expiry_year) + two(card.expiry_month),
        cvv: card.cvv,
      });
      return typedCard ? c.json({ token: typedCard.token }) : c.json({ error_type: 'card_invalid' }, 422);
    });
    app.post(
      '/card',
      take((fields) => ({
        session: fields.merchant_param1,
        signature: fields.sha_sign,
        back: fields.accept_url,
        card: {
          number: fields.customer_card_no,
          holder: fields.customer_name_on_card,
          expiry: fields.customer_card_expiry,
        },
      })),
    );
    app.post(
      '/token',
      take((fields) => ({
        session: fields.merchant_reference,
        signature: fields.signature,
        back: fields.return_url,
        card: {
          number: fields.card_number,
          holder: fields.card_holder_name,
          expiry: fields.expiry_date,
          cvv: fields.card_security_code,
        },
      })),
    );
  },
);
