import { html } from 'hono/html';
import { allOrders } from '../orders/orders';
import { page } from '../service';
import { payPage } from './payPage';

/** Where a carrier tells how far a parcel is. */
export const carrier = page('carrier', 'Carrier', [], (app) => {
  app.get('/', (c) => {
    const number = c.req.query('number') ?? '';
    const parcel = allOrders(c.var.world)
      .flatMap(({ parcels }) => parcels)
      .find(({ id }) => id.replace('/', '') === number);
    const steps = parcel?.steps.toReversed() ?? [];
    return c.html(
      payPage(
        { title: `Parcel ${number}`, brand: 'Swift Couriers', colour: '#7a3e00' },
        parcel
          ? html`<ul>${steps.map(({ name, at }) => html`<li>${new Date(at).toUTCString()}: ${name}</li>`)}</ul>`
          : 'We know no such parcel.',
      ),
      parcel ? 200 : 404,
    );
  });
});
