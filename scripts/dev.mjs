import { createServer } from 'node:http';
import { installPackages } from './setup.mjs';

const port = Number(process.env.PORT ?? 8080);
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

// The sandbox is loaded through Vite, so that a change of it counts from the next request on.
let program;
let sandbox;
async function currentSandbox() {
  const loaded = await host.ssrLoadModule('/../../sandbox/program.ts');
  if (loaded !== program) {
    program = loaded;
    sandbox = getRequestListener(loaded.createSandbox().fetch);
  }
  return sandbox;
}

server.on('request', async (request, response) => {
  const [, first] = request.url.split(/[/?]/);
  try {
    if (first === 'svc' || first === 'sandbox') (await currentSandbox())(request, response);
    else (roots[first] ?? host).middlewares(request, response);
  } catch (error) {
    console.error(error);
    response.statusCode = 500;
    response.end(String(error));
  }
});
server.listen(port, () => console.log(`ready http://localhost:${port}`));
