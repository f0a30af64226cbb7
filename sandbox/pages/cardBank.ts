import { html } from 'hono/html';
import { sendApplication } from '../loyalty/coBrandCard';
import { page } from '../service';
import { payPage } from './payPage';

const look = { title: 'Your card application', brand: 'Nordan Bank', colour: '#14365c' };

/** The bank's application for its card: who you are, a photo, and done. */
export const cardBank = page('card-bank', 'Card application', [], (app) => {
  app.get('/:id/application-complete', (c) => {
    sendApplication(c.var.world, c.req.param('id'));
    return c.html(payPage(look, 'Thank you. We will be in touch within two days.'));
  });
  app.get('/:id/:step', (c) => {
    const { id, step } = c.req.param();
    const next = step === '1' ? '2' : 'application-complete';
    const words =
      step === '1' ? 'Please confirm your name and your income.' : 'Please take a photo of your ID.';
    return c.html(
      payPage(
        look,
        html`<p>${words}</p>
          ${step === '2' ? html`<input type="file" accept="image/*" capture />` : ''}
          <form action="/pages/card-bank/${id}/${next}"><button>Continue</button></form>`,
      ),
    );
  });
});
