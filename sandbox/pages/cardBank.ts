import { html } from 'hono/html';
import { sendApplication } from '../loyalty/coBrandCard';
import { page } from '../service';
import { payPage } from './payPage';

const look = { title: 'Your card application', brand: 'Nordan Bank', colour: '#14365c' };

/** Asks for the camera and reports the answer. */
const camera = `<script>
  document.getElementById('photo').onclick = async () => {
    const result = document.getElementById('result');
    try {
      const stream = await navigator.mediaDevices.getUserMedia({ video: true });
      for (const track of stream.getTracks()) track.stop();
      result.textContent = 'Your photo is taken.';
    } catch (error) {
      result.textContent = 'There is no camera here: ' + error.name;
    }
  };
</script>`;
const photo = html`<button type="button" id="photo">Take the photo</button>
  <p id="result" role="status"></p>`;

/** The bank's application for its card: personal data, a photo, and the end. */
export const cardBank = page('card-bank', 'Card application', [], (app) => {
  app.get('/:id/application-complete', (c) => {
    sendApplication(c.var.world, c.req.param('id'));
    return c.html(payPage(look, 'Thank you. We will be in touch within two days.'));
  });
  /** A foreign page that asks for the camera without permission. */
  app.get('/:id/partner', (c) =>
    c.html(payPage({ ...look, brand: 'Quick ID', colour: '#5c1436' }, photo, camera)),
  );
  app.get('/:id/1', (c) => {
    const next = `/pages/card-bank/${c.req.param('id')}/2`;
    return c.html(
      payPage(
        look,
        html`<p>Please confirm your name and your income.</p>
          <form action="${next}"><button class="main">Continue</button></form>`,
      ),
    );
  });
  app.get('/:id/2', (c) => {
    const pagePath = `/pages/card-bank/${c.req.param('id')}`;
    const elsewhere = `http://elsewhere.localhost:${new URL(c.req.url).port}${pagePath}/partner`;
    const content = html`<p>Please take a photo of your ID.</p>
      ${photo}
      <form action="${pagePath}/application-complete"><button class="main">Send my application</button></form>
      <p><a href="${elsewhere}">Take it with Quick ID instead</a></p>`;
    return c.html(payPage(look, content, camera));
  });
});
