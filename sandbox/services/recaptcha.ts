import { proveHuman } from '../people/proofs';
import { choice, service } from '../service';

/** Tells people from programs, by the site key of an app. */
export const recaptcha = service(
  'recaptcha',
  'reCAPTCHA',
  [choice('verdict', 'Takes the shopper for', 'a person', 'a program')],
  (app) => {
    app.post('/clients', async (c) => {
      const { siteKey = '' } = await c.req.json<{ siteKey?: string }>();
      return siteKey.length === 40 ? c.json({ id: siteKey }) : c.json({ error: 'SITE_KEY_INVALID' }, 400);
    });
    app.post('/tokens', async (c) => {
      const { action } = await c.req.json<{ action: string }>();
      const token = crypto.randomUUID();
      if (c.var.setting('verdict') === 'a person') {
        proveHuman(c.var.world, token, action);
      }
      return c.json({ token });
    });
  },
);
