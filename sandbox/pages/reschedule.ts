import type { Context, Hono } from 'hono';
import { html } from 'hono/html';
import { findArea } from '../catalogue/places';
import type { Language } from '../catalogue/types';
import { daysFor, findSlot, takeSlot } from '../delivery/slots';
import type { Parcel } from '../orders/Order';
import { findOrder } from '../orders/orders';
import { lastStep } from '../orders/worth';
import type { SandboxEnv } from '../service';
import { webPage } from './webPage';

const WORDS = {
  en: {
    title: 'Another day for your furniture',
    save: 'Take this time',
    done: 'We will come then:',
    none: 'The day of this order cannot be changed.',
    gone: 'Somebody was quicker. Please choose another time.',
  },
  ar: {
    title: 'يوم آخر لتوصيل أثاثك',
    save: 'اختيار هذا الموعد',
    done: 'سنأتي في هذا الموعد:',
    none: 'لا يمكن تغيير موعد هذا الطلب.',
    gone: 'سبقك أحد إليه. يرجى اختيار موعد آخر.',
  },
};

/** Still in the warehouse, and booked for a day. */
const mayMove = (parcel: Parcel): boolean =>
  parcel.slot !== undefined && ['placed', 'packed'].includes(lastStep(parcel));

function findBooking(c: Context<SandboxEnv>) {
  const order = findOrder(c.var.world, c.req.query('order'));
  const parcel = order?.parcels.find(mayMove);
  const area = parcel && 'address' in parcel.to ? findArea(parcel.to.address.area) : undefined;
  return parcel && area ? { parcel, area } : undefined;
}

function show(c: Context<SandboxEnv>, content: unknown, status: 200 | 404 | 409 = 200) {
  const language = c.req.param('language') as Language;
  const { title } = WORDS[language];
  return c.html(
    webPage(title, language)`
      <style>
        body { padding: 20px; }
        label { display: flex; gap: 12px; padding: 12px 0; border-top: 1px solid #e4e7ec; }
        button { width: 100%; min-height: 48px; margin-top: 20px; border: 0; border-radius: 8px; background: #1f2430;
          color: #fff; font: inherit; font-weight: 600; }
      </style>
      <h1>${title}</h1>${content}`,
    status,
  );
}

/** The web shop's page for another delivery day of large items. */
export function rescheduleRoutes(app: Hono<SandboxEnv>): void {
  const PATH = '/:country{[a-z]{2}}/:language{en|ar}/reschedule';
  const dayText = (date: string, language: string): string =>
    new Date(date).toLocaleDateString(language === 'ar' ? 'ar-AE' : 'en-GB', {
      weekday: 'long',
      day: 'numeric',
      month: 'long',
      timeZone: 'UTC',
    });

  app.get(PATH, (c) => {
    const language = c.req.param('language') as Language;
    const booking = findBooking(c);
    if (!booking) return show(c, html`<p>${WORDS[language].none}</p>`, 404);
    const slots = daysFor(c.var.world, booking.area).flatMap(({ date, slots: free }) =>
      free.map(({ id, from, to }) => ({ id, text: `${dayText(date, language)}, ${from} – ${to}` })),
    );
    return show(
      c,
      html`<form method="post">
        ${slots.map(
          ({ id, text }) =>
            html`<label><input type="radio" name="slot" value="${id}" required />${text}</label>`,
        )}
        <button>${WORDS[language].save}</button>
      </form>`,
    );
  });

  app.post(PATH, async (c) => {
    const language = c.req.param('language') as Language;
    const booking = findBooking(c);
    if (!booking) return show(c, html`<p>${WORDS[language].none}</p>`, 404);
    const slot = findSlot(c.var.world, booking.area, String((await c.req.formData()).get('slot')));
    if (!slot) return show(c, html`<p>${WORDS[language].gone}</p>`, 409);
    takeSlot(c.var.world, booking.parcel.slot!, -1);
    takeSlot(c.var.world, slot.id);
    booking.parcel.slot = slot.id;
    return show(
      c,
      html`<p>${WORDS[language].done}</p><p><b>${dayText(slot.date, language)}, ${slot.from} – ${slot.to}</b></p>`,
    );
  });
}
