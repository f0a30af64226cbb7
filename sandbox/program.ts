import { Hono, type HonoRequest, type MiddlewareHandler } from 'hono';
import { getCookie, setCookie } from 'hono/cookie';
import { cors } from 'hono/cors';
import { hasAgreedNamesOnly, withAgreedNames } from './agreedNames';
import { findGaps } from './contract/findGaps';
import { exchangeRoute } from './exchange';
import { answerLate } from './lateReads';
import { lostAnswer } from './lostAnswer';
import { pages } from './pages';
import { withFrameScript } from './pages/frameScript';
import { panel } from './panel/panel';
import { SteeredWorld } from './panel/SteeredWorld';
import { inSecondForm, withOtherTypes } from './secondForms';
import type { SandboxEnv, Service } from './service';
import { services } from './services';
import { leaksToken } from './services/caller';
import { failingSideCall } from './sideCalls';
import { withNulls } from './withNulls';
import { keep, type World, worldOfPayment } from './world';

/** Port of other companies' web pages, for the app's port. */
export const pagesPort = (port: number): number => port + 1000;

const SHARED = 'shared';
const COOKIE = 'sandbox';
const CLIENT_TIMEOUT_MS = 30_000;

const pause = (ms: number) => new Promise((resolve) => setTimeout(resolve, ms));

/** Every outside service behind one fetch function. Two sandboxes share nothing. */
export function createSandbox() {
  const worlds = new Map<string, SteeredWorld>();
  const worldOf = (id: string): SteeredWorld => {
    const world = worlds.get(id);
    if (world) return world;
    const newWorld = new SteeredWorld();
    worlds.set(id, newWorld);
    return newWorld;
  };

  /** An origin. Its callers get the world of their payment, or the one that their cookie names. */
  const origin = () =>
    new Hono<SandboxEnv>().use(async (c, next) => {
      const payment = c.req.query('attempt') ?? c.req.path.split('/').at(-1);
      c.set('world', worldOfPayment(payment) ?? worldOf(getCookie(c, COOKIE) ?? SHARED));
      await next();
    });

  const app = origin();
  app.use(
    cors({
      origin: (caller) => caller,
      credentials: true,
      exposeHeaders: ['x-trace-id'],
    }),
  );

  /** Gives the visitor a world of its own. */
  app.get('/svc/visit', (c) => {
    if (!getCookie(c, COOKIE)) setCookie(c, COOKIE, crypto.randomUUID(), { path: '/', sameSite: 'Lax' });
    return c.body(null, 204);
  });

  exchangeRoute(app);
  for (const service of services) mount(app, '/svc', service);
  app.route('/sandbox', panel());

  const second = origin();
  second.use(tellFrames);
  for (const page of pages) mount(second, '/pages', page);

  return {
    /** The app's own origin: services and panel. */
    services: app.fetch,
    /** The origin of other companies' pages. It shares only the visitor's cookie with the app. */
    pages: second.fetch,
    /** Both origins, for callers without ports. */
    fetch: (request: Request) =>
      new URL(request.url).pathname.startsWith('/pages/') ? second.fetch(request) : app.fetch(request),
    worldOf,
    shared: worldOf(SHARED),
  };
}

export type Sandbox = ReturnType<typeof createSandbox>;

const tellFrames: MiddlewareHandler<SandboxEnv> = async (c, next) => {
  await next();
  if (!c.res.headers.get('content-type')?.startsWith('text/html')) return;
  c.res = new Response(withFrameScript(await c.res.text()), c.res);
};

/** The group's own back ends. Any other service could open the shopper's account with a token of the shop. */
const TRUSTED = ['commerce', 'broadleaf'];

/** Reads the body early, for work that continues after the answer: the server has dropped it by then. */
async function keepBody(request: HonoRequest): Promise<void> {
  const body = await request.raw.arrayBuffer();
  const { url, method, headers } = request.raw;
  request.raw = new Request(url, { method, headers, body: body.byteLength > 0 ? body : undefined });
  // A page's own requests are made without them.
  request.raw.headers.set('cookie', headers.get('cookie') ?? '');
}

async function cutOff(answer: Response): Promise<Response> {
  const text = await answer.text();
  return new Response(text.slice(0, text.length / 2) || null, answer);
}

/** Takes the fault that is set for this call. */
function takeFault(world: World, path: string) {
  const at = world.faults.findIndex((fault) => path.includes(fault.path));
  if (at < 0) return undefined;
  const fault = world.faults[at];
  fault.times -= 1;
  if (fault.times === 0) world.faults.splice(at, 1);
  return fault;
}

function mount(app: Hono<SandboxEnv>, base: string, { name, switches, app: routes }: Service): void {
  const prefix = `${base}/${name}`;

  app.use(`${prefix}/*`, async (c, next) => {
    const { world } = c.var;
    const settings = world.settingsOf(name);
    const setting = (key: string) =>
      settings.switches[key] ?? switches.find((item) => item.key === key)?.options[0] ?? 'off';
    c.set('setting', setting);
    c.set('isOn', (key) => setting(key) === 'on');

    const { delay, failure } =
      takeFault(world, c.req.path) ??
      failingSideCall(world, name, `${c.req.method} ${c.req.path}`) ??
      settings;
    if (delay && failure !== 'proxy') await pause(delay);
    if (failure === 'error') c.res = c.json({ errors: [{ type: 'InternalError', message: '' }] }, 500);
    else if (failure === 'html') c.res = c.html('<!doctype html><title>Sign in to the network</title>');
    else if (failure === 'empty') c.res = c.body('');
    else if (failure === 'null') c.res = c.json(null);
    else if (failure === 'proxy') {
      await keepBody(c.req);
      void pause(delay).then(next);
      c.res = c.html('<!doctype html><title>504 Gateway Time-out</title>', 504);
    } else if (failure === 'timeout') {
      await pause(CLIENT_TIMEOUT_MS);
      c.res = c.body(null, 504);
    } else if (!TRUSTED.includes(name) && leaksToken(c)) {
      c.res = c.json({ error: 'A shopper’s token is not meant for this service' }, 400);
    } else {
      await next();
      if (inSecondForm(world)) c.res = await withOtherTypes(c.req.path, c.res);
    }
    const { status } = c.res;
    const path = c.req.path.slice(prefix.length);
    for (const gap of await findGaps(c.res, name, c.req.method, path)) {
      if (!world.gaps.has(gap)) process.emitWarning(gap);
      world.gaps.add(gap);
    }
    if (hasAgreedNamesOnly(world)) c.res = await withAgreedNames(c.res, name, c.req.method, path);
    if (failure === 'lost') c.res = lostAnswer();
    if (failure === 'nulls') c.res = await withNulls(c.res);
    if (failure === 'cut') c.res = await cutOff(c.res);

    keep(world.requests, {
      at: Date.now(),
      service: name,
      method: c.req.method,
      path,
      status,
      headers: Object.keys(c.req.header()),
    });
  });
  if (TRUSTED.includes(name)) app.use(`${prefix}/*`, answerLate);
  app.route(prefix, routes);
}
