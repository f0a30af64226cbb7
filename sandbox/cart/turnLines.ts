import type { MiddlewareHandler } from 'hono';
import type { SandboxEnv } from '../service';
import { worldState } from '../world';

const LINES = ['entries', 'cartItems'];

const answersWithLines = worldState('answers with lines', () => new Map<string, number>());

/** Lists the lines of a cart in turn from first to last and from last to first: nobody has promised an order. */
export const turnLines: MiddlewareHandler<SandboxEnv> = async (c, next) => {
  await next();
  // An answer that is lost on its way, or that a gateway has given meanwhile, can't be read here either.
  if (!c.res.ok || !c.res.headers.get('content-type')?.includes('json')) return;
  const text = await c.res.clone().text();
  if (!LINES.some((name) => text.includes(`"${name}":`))) return;
  const counts = answersWithLines(c.var.world);
  const [, cart = ''] = /\/carts?\/([^/]+)/.exec(c.req.path) ?? [];
  const count = counts.get(cart) ?? 0;
  counts.set(cart, count + 1);
  if (count % 2 === 0) return;
  const turn = (name: string, value: unknown) =>
    LINES.includes(name) && Array.isArray(value) ? value.reverse() : value;
  c.res = new Response(JSON.stringify(JSON.parse(text, turn)), c.res);
};
