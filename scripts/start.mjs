import { installPackages } from './setup.mjs';

const port = Number(process.env.PORT ?? 8080);

await installPackages();
const { buildWeb } = await import('./build.mjs');
await buildWeb();
const { runnerImport } = await import('vite');
const { module } = await runnerImport('./scripts/serve.ts');
await module.serveBuild(port);
console.log(`ready http://localhost:${port}`);
