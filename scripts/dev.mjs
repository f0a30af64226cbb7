import { createServer } from 'node:http';
import { installPackages } from './setup.mjs';
import { checkArguments, freePort } from './tools.mjs';

checkArguments('[PORT=8090] npm run dev');
const port = await freePort(8080);
await installPackages();
const { getRequestListener } = await import('@hono/node-server');
const { createServer: createVite, runnerImport } = await import('vite');

const { module: configs } = await runnerImport('./scripts/vite/appConfig.ts');
const server = createServer();
const vite = (config) =>
  createVite({ ...config, server: { middlewareMode: { server }, ws: { server } }, appType: 'spa' });

const roots = {};
for (const root of configs.ROOTS) roots[root] = await vite(configs.appConfig(root, true));
const host = await vite(configs.hostConfig());

// The sandbox is loaded through Vite, so that a change in it applies to the next request.
let program;
let sandbox;
async function currentSandbox() {
  const loaded = await host.ssrLoadModule('/../../sandbox/program.ts');
  if (loaded !== program) {
    program = loaded;
    const { services, pages } = loaded.createSandbox();
    sandbox = { services: getRequestListener(services), pages: getRequestListener(pages) };
  }
  return sandbox;
}

host.watcher.on('change', (file) => {
  if (!file.includes('/sandbox/')) return;
  for (const { ws } of [host, ...Object.values(roots)]) ws.send({ type: 'full-reload' });
});

const answered = (answer) => async (request, response) => {
  try {
    await answer(request, response);
  } catch (error) {
    console.error(error);
    response.statusCode = 500;
    response.end(String(error));
  }
};

server.on(
  'request',
  answered(async (request, response) => {
    const [, first] = request.url.split(/[/?]/);
    if (first === 'svc' || first === 'sandbox') (await currentSandbox()).services(request, response);
    else (roots[first] ?? host).middlewares(request, response);
  }),
);
await currentSandbox();
createServer(answered(async (request, response) => (await currentSandbox()).pages(request, response))).listen(
  program.pagesPort(port),
);
// Only this machine can connect, because the server exposes the source.
server.listen(port, 'localhost', () => console.log(`ready http://localhost:${port}`));
