import type { Server } from 'node:http';
import { relative } from 'node:path';
import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { createSandbox, pagesPort } from '../sandbox/program';
import { ROOTS, webBuild } from './vite/appConfig';

const BUILD = relative(process.cwd(), webBuild);
const A_YEAR = 'public, max-age=31536000, immutable';

/** Serves the built app and the sandbox on one port, and other companies' pages on a second. */
export function serveBuild(port: number): Promise<Server> {
  const sandbox = createSandbox();
  const app = new Hono();

  app.all('/svc/*', (c) => sandbox.services(c.req.raw));
  app.all('/sandbox/*', (c) => sandbox.services(c.req.raw));
  app.all('/sandbox', (c) => sandbox.services(c.req.raw));

  // These never change: names of built files contain a hash of their content, and addresses of pictures a version.
  app.use(async (c, next) => {
    await next();
    if (c.res.ok && (c.req.path.includes('/assets/') || c.req.query('v'))) c.header('cache-control', A_YEAR);
  });
  for (const root of ROOTS) app.use(`/${root}/*`, serveStatic({ root: BUILD, precompressed: true }));
  app.use('/*', serveStatic({ root: `${BUILD}/host`, precompressed: true }));

  const pages = serve({ fetch: sandbox.pages, port: pagesPort(port) });
  return new Promise((resolve) => {
    const server = serve({ fetch: app.fetch, port }, () => resolve(server as Server));
    server.on('close', () => pages.close());
  });
}
