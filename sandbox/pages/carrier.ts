import { html } from 'hono/html';
import { arrivalOf } from '../orders/arrival';
import { allOrders } from '../orders/orders';
import { STEP_NAMES } from '../orders/stepNames';
import { isArrived, isGone, lastStep } from '../orders/worth';
import { page } from '../service';
import { payPage } from './payPage';

const WORDS = {
  en: {
    locale: 'en-GB',
    brand: 'Swift Couriers',
    parcel: 'Parcel',
    due: 'Arriving on',
    unknown: 'We know no such parcel.',
  },
  ar: {
    locale: 'ar-AE',
    brand: 'سويفت للتوصيل',
    parcel: 'الطرد رقم',
    due: 'يصل يوم',
    unknown: 'لا نعرف طردًا بهذا الرقم.',
  },
};

const style = html`<style>
  h1 { margin: 0; font-size: 22px; }
  p { margin: 0; }
  ol { margin: 20px 0 0; padding: 0; list-style: none; }
  li { position: relative; padding: 0 0 20px; padding-inline-start: 28px; }
  li::before { content: ''; position: absolute; inset-inline-start: 0; top: 6px; width: 12px; height: 12px;
    border-radius: 50%; background: #c9ced8; }
  li:first-child::before { background: #7a3e00; }
  li:not(:last-child)::after { content: ''; position: absolute; inset-inline-start: 5px; top: 22px; bottom: -2px;
    width: 2px; background: #e4e7ec; }
  li:last-child { padding-bottom: 0; }
  li:first-child b { color: #7a3e00; }
  small { display: block; }
</style>`;

/** A carrier's page about a parcel. */
export const carrier = page('carrier', 'Carrier', [], (app) => {
  app.get('/', (c) => {
    const number = c.req.query('number') ?? '';
    const language = c.req.query('lang') === 'ar' ? 'ar' : 'en';
    const { locale, brand, parcel: name, due, unknown } = WORDS[language];
    const look = { title: `${name} ${number}`, brand, colour: '#7a3e00', language } as const;
    const [match] = allOrders(c.var.world).flatMap((order) =>
      order.parcels.filter(({ id }) => id.replace('/', '') === number).map((parcel) => ({ order, parcel })),
    );
    if (!match) return c.html(payPage(look, unknown), 404);

    const { order, parcel } = match;
    const day = { weekday: 'long', day: 'numeric', month: 'long' } as const;
    const isComing = !isArrived(parcel) && !isGone(parcel);
    return c.html(
      payPage(
        look,
        html`${style}
          <small>${look.title}</small>
          <h1>${STEP_NAMES[lastStep(parcel)][language]}</h1>
          ${isComing && html`<p>${due} ${new Date(arrivalOf(order, parcel).due).toLocaleDateString(locale, day)}</p>`}
          <ol>${parcel.steps.toReversed().map(
            ({ name: step, at }) =>
              html`<li><b>${STEP_NAMES[step][language]}</b><small>${new Date(at).toLocaleString(locale, {
                ...day,
                hour: 'numeric',
                minute: '2-digit',
                hour12: true,
              })}</small></li>`,
          )}</ol>`,
      ),
    );
  });
});
