import { Hono } from 'hono';
import { getCookie, setCookie } from 'hono/cookie';
import { cors } from 'hono/cors';
import { exchangeRoute } from './exchange';
import { panel } from './panel/panel';
import { SteeredWorld } from './panel/SteeredWorld';
import type { SandboxEnv, Service } from './service';
import { services } from './services';
import { keep, type World } from './world';

const SHARED = 'shared';
const COOKIE = 'sandbox';
const CLIENT_PATIENCE = 30_000;

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** Every outside service behind one fetch function. Two sandboxes share nothing. */
export function createSandbox() {
  const worlds = new Map<string, SteeredWorld>();
  const worldOf = (id: string): SteeredWorld => {
    const known = worlds.get(id);
    if (known) return known;
    const made = new SteeredWorld();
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
  app.route('/sandbox', panel());

  return { fetch: app.fetch, worldOf, shared: worldOf(SHARED) };
}

export type Sandbox = ReturnType<typeof createSandbox>;

/** What is to go wrong with this call alone. */
function takeFault(world: World, path: string) {
  const at = world.faults.findIndex((fault) => path.includes(fault.path));
  if (at < 0) return undefined;
  const fault = world.faults[at];
  fault.times -= 1;
  if (fault.times === 0) world.faults.splice(at, 1);
  return fault;
}

/** A connection that breaks before its answer is read. */
const broken = (): Response =>
  new Response(
    new ReadableStream({ start: (stream) => stream.error(new TypeError('The connection was lost')) }),
  );

function mount(app: Hono<SandboxEnv>, { name, switches, app: routes }: Service): void {
  const prefix = `/svc/${name}`;

  app.use(`${prefix}/*`, async (c, next) => {
    const { world } = c.var;
    const settings = world.settingsOf(name);
    const setting = (key: string) =>
      settings.switches[key] ?? switches.find((item) => item.key === key)?.options[0] ?? 'off';
    c.set('setting', setting);
    c.set('isOn', (key) => setting(key) === 'on');

    const { delay, failure } = takeFault(world, c.req.path) ?? settings;
    if (delay) await pause(delay);
    if (failure === 'error') c.res = c.json({ errors: [{ type: 'InternalError', message: '' }] }, 500);
    else if (failure === 'html') c.res = c.html('<!doctype html><title>Sign in to the network</title>');
    else if (failure === 'empty') c.res = c.body('');
    else if (failure === 'timeout') {
      await pause(CLIENT_PATIENCE);
      c.res = c.body(null, 504);
    } else await next();
    const { status } = c.res;
    if (failure === 'lost') c.res = broken();

    keep(world.requests, {
      at: Date.now(),
      service: name,
      method: c.req.method,
      path: c.req.path.slice(prefix.length),
      status,
      headers: Object.keys(c.req.header()),
    });
  });
  app.route(prefix, routes);
}
