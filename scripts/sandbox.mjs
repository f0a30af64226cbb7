import { installPackages } from './setup.mjs';

const port = Number(process.env.PORT ?? 8090);
await installPackages();
const { serve } = await import('@hono/node-server');
const { runnerImport } = await import('vite');
const { module } = await runnerImport('./sandbox/program.ts');
const sandbox = module.createSandbox();
serve({ fetch: sandbox.services, port });
serve({ fetch: sandbox.pages, port: module.pagesPort(port) });
console.log(`sandbox http://localhost:${port}/sandbox`);
