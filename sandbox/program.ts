import { Hono } from 'hono';
import { getCookie, setCookie } from 'hono/cookie';
import { cors } from 'hono/cors';
import { exchangeRoute } from './exchange';
import { panel } from './panel/panel';
import type { SandboxEnv, Service } from './service';
import { services } from './services';
import { keep, World } from './world';

const SHARED = 'shared';
const COOKIE = 'sandbox';
const CLIENT_PATIENCE = 30_000;

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** Every outside service behind one fetch function. Two sandboxes share nothing. */
export function createSandbox() {
  const worlds = new Map<string, World>();
  const worldOf = (id: string): World => {
    const known = worlds.get(id);
    if (known) return known;
    const made = new World();
    worlds.set(id, made);
    return made;
  };

  const app = new Hono<SandboxEnv>();

  app.use(
    cors({
      origin: (origin) => origin,
      credentials: true,
      exposeHeaders: ['x-trace-id'],
    }),
  );
  app.use(async (c, next) => {
    c.set('world', worldOf(getCookie(c, COOKIE) ?? SHARED));
    await next();
  });

  /** Gives the visitor a world of its own. */
  app.get('/svc/visit', (c) => {
    if (!getCookie(c, COOKIE)) setCookie(c, COOKIE, crypto.randomUUID(), { path: '/', sameSite: 'Lax' });
    return c.body(null, 204);
  });

  exchangeRoute(app);
  for (const service of services) mount(app, service);
  app.route('/sandbox', panel(services));

  return { fetch: app.fetch, worldOf, shared: worldOf(SHARED) };
}

export type Sandbox = ReturnType<typeof createSandbox>;

function mount(app: Hono<SandboxEnv>, { name, switches, app: routes }: Service): void {
  const prefix = `/svc/${name}`;

  app.use(`${prefix}/*`, async (c, next) => {
    const { world } = c.var;
    const { delay, failure, switches: chosen } = world.settingsOf(name);
    const setting = (key: string) =>
      chosen[key] ?? switches.find((item) => item.key === key)?.options[0] ?? 'off';
    c.set('setting', setting);
    c.set('isOn', (key) => setting(key) === 'on');

    if (delay) await pause(delay);
    if (failure === 'timeout') await pause(CLIENT_PATIENCE);
    if (failure === 'error') c.res = c.json({ errors: [{ type: 'InternalError', message: '' }] }, 500);
    else if (failure === 'html') c.res = c.html('<!doctype html><title>Sign in to the network</title>');
    else if (failure === 'empty') c.res = c.body('');
    else await next();

    keep(world.requests, {
      at: Date.now(),
      service: name,
      method: c.req.method,
      path: c.req.path.slice(prefix.length),
      status: c.res.status,
      headers: Object.keys(c.req.header()),
    });
  });
  app.route(prefix, routes);
}
