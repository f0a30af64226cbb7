import { Hono } from 'hono';
import { messagesOf } from '../messages/messages';
import { accountsOf, wholeMobileOf } from '../people/accounts';
import type { SandboxEnv, Service } from '../service';
import type { Failure, World } from '../world';
import { page } from './page';

/** Too many to read, or shown elsewhere. */
const UNLISTED = ['images', 'events'];

const describe = (services: Service[], world: World) => ({
  services: services.map(({ name, title, switches }) => {
    const { delay, failure, switches: chosen } = world.settingsOf(name);
    return {
      name,
      title,
      delay,
      failure,
      switches: switches.map((item) => ({ ...item, value: chosen[item.key] ?? item.options[0] })),
    };
  }),
  messages: messagesOf(world).slice(-20).reverse(),
  people: accountsOf(world).map((account) => ({
    name: `${account.firstName} ${account.lastName}`,
    email: account.email,
    password: account.signIn === 'password' ? account.password : account.signIn,
    mobile: wholeMobileOf(account) && `+${wholeMobileOf(account)}`,
  })),
  events: world.events.slice(-100).reverse(),
  requests: world.requests
    .filter(({ service }) => !UNLISTED.includes(service))
    .slice(-100)
    .reverse(),
});

interface Change {
  delay?: number;
  failure?: Failure;
  switches?: Record<string, string>;
}

/** The page from which one steers the sandbox, and the same by JSON for journeys. */
export function panel(services: Service[]): Hono<SandboxEnv> {
  const app = new Hono<SandboxEnv>();

  app.get('/', (c) => c.html(page));
  app.get('/state', (c) => c.json(describe(services, c.var.world)));

  app.post('/services/:name', async (c) => {
    const known = services.find(({ name }) => name === c.req.param('name'));
    if (!known) return c.json({ error: 'No such service' }, 404);
    const change = await c.req.json<Change>();
    for (const [key, value] of Object.entries(change.switches ?? {})) {
      if (!known.switches.find((item) => item.key === key)?.options.includes(value)) {
        return c.json({ error: `${known.name} has no setting ${key}=${value}` }, 400);
      }
    }
    const settings = c.var.world.settingsOf(known.name);
    Object.assign(settings, change, { switches: { ...settings.switches, ...change.switches } });
    return c.json(describe(services, c.var.world));
  });

  app.post('/reset', (c) => {
    c.var.world.reset();
    return c.json(describe(services, c.var.world));
  });

  return app;
}
