import { installPackages } from './setup.mjs';
import { checkArguments, freePort } from './tools.mjs';

checkArguments('[PORT=8100] npm run sandbox');
const port = await freePort(8090);
await installPackages();
const { serve } = await import('@hono/node-server');
const { runnerImport } = await import('vite');
const { module } = await runnerImport('./sandbox/program.ts');
const sandbox = module.createSandbox();
serve({ fetch: sandbox.services, port });
serve({ fetch: sandbox.pages, port: module.pagesPort(port) });
console.log(`sandbox http://localhost:${port}/sandbox`);
