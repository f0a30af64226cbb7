import { createServer } from 'node:http';
import { fileURLToPath } from 'node:url';
import { installPackages } from './setup.mjs';
import { checkArguments, freePort } from './tools.mjs';

// Serves the gallery: every control in every state.
const file = (path) => fileURLToPath(new URL(`../${path}`, import.meta.url));
checkArguments('[PORT=8410] npm run gallery');
const port = await freePort(8400);
await installPackages();
const { createServer: createVite, runnerImport } = await import('vite');
const { module: configs } = await runnerImport('./scripts/vite/appConfig.ts');
const server = createServer();

const roots = {};
for (const root of configs.ROOTS) {
  const config = configs.appConfig(root, true);
  roots[root] = await createVite({
    ...config,
    root: file('web/gallery'),
    publicDir: file('src/assets'),
    cacheDir: `${config.cacheDir}-gallery`,
    server: { middlewareMode: { server }, ws: { server } },
    appType: 'spa',
  });
}

server.on('request', (request, response) => {
  const [, first] = request.url.split(/[/?]/);
  (roots[first] ?? roots.hybris).middlewares(request, response);
});
// Only this machine can connect, because the server exposes the source.
server.listen(port, 'localhost', () => console.log(`ready http://localhost:${port}/hybris/`));
