import { choice, service } from '../service';
import { type World, worldState } from '../world';

const LIFE = 2 * 60_000;

interface Proof {
  action: string;
  expiresAt: number;
}

const proofsOf = worldState('proofs of being human', () => new Map<string, Proof>());

/** Each proof counts once, for the action that it was made for. */
export function isHuman(world: World, token = '', action = ''): boolean {
  const proofs = proofsOf(world);
  const proof = proofs.get(token);
  proofs.delete(token);
  return (
    proof !== undefined && proof.expiresAt > Date.now() && proof.action.toLowerCase() === action.toLowerCase()
  );
}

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
        proofsOf(c.var.world).set(token, { action, expiresAt: Date.now() + LIFE });
      }
      return c.json({ token });
    });
  },
);
