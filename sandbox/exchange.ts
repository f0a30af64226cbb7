import type { Hono } from 'hono';
import type { SandboxEnv } from './service';

interface Exchange {
  method: string;
  url: string;
  headers: Record<string, string>;
  body?: string;
}

/**
 * Makes a call for a page and returns its redirect and cookies, which a page can't see in its own calls. Only the
 * sandbox itself can be called.
 */
export function exchangeRoute(app: Hono<SandboxEnv>): void {
  app.post('/svc/exchange', async (c) => {
    const { method, url, headers, body } = await c.req.json<Exchange>();
    const address = new URL(url);
    if (address.origin !== new URL(c.req.url).origin || !address.pathname.startsWith('/svc/')) {
      return c.json({ error: `${address.origin} is not called from here` }, 403);
    }
    const request = new Request(address, { method, headers, body });
    const cookies = [c.req.header('cookie'), headers.Cookie].filter(Boolean);
    request.headers.set('cookie', cookies.join('; '));
    const setCookies: string[] = [];
    const answer = await app.fetch(request, { setCookies });
    return c.json({
      status: answer.status,
      location: answer.headers.get('location') ?? undefined,
      cookies: setCookies,
      body: await answer.text(),
    });
  });
}
